// Texts that only their key opens. `openssl enc -aes-256-cbc -pbkdf2 -base64 -A` writes and reads the same.
#pragma once

#include <optional>

#include "services/service.h"

namespace services {

class Encryption : public Service {
  public:
    using Service::Service;
    void setCipherSuite(const std::string& name) { suite = name; }
    const std::string& getCipherSuite() const { return suite; }

    // Nothing without a key, without such a cipher, or with another key than before. A table becomes JSON.
    std::optional<std::string> encrypt(const json& data, const std::string& key) const;
    std::optional<std::string> decrypt(const std::string& text, const std::string& key) const;

  private:
    std::string suite = "aes-256-cbc";
};

}  // namespace services
