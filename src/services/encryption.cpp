/*
 * Encrypts and decrypts texts with a key derived from a passphrase and a random salt. Both
 * directions run through convert; encrypt puts the mark and the salt before the result and encodes
 * it all as Base64, and decrypt takes that apart again. Any failure gives an empty optional.
 */
#include "services/encryption.h"

#include <openssl/evp.h>
#include <openssl/rand.h>

namespace services {

using pendrel::Utils;

constexpr std::string_view mark = "Salted__";
constexpr std::size_t saltSize = 8;

static auto* bytes(auto& text) { return reinterpret_cast<unsigned char*>(text.data()); }

// The same way back and forth.
static std::optional<std::string> convert(const std::string& suite, const std::string& key, std::string salt,
                                          std::string text, bool encrypts) {
    const EVP_CIPHER* cipher = EVP_get_cipherbyname(suite.c_str());
    // A cipher that seals what it hides would want its seal kept beside it.
    if (key.empty() || !cipher || EVP_CIPHER_get_flags(cipher) & EVP_CIPH_FLAG_AEAD_CIPHER) return {};

    // Part of the format: `openssl enc -pbkdf2` uses the same count unless told otherwise, and
    // another one would leave older texts unreadable.
    constexpr int rounds = 10'000;
    const int keySize = EVP_CIPHER_get_key_length(cipher);
    // Holds the key and, right behind it, the starting vector: 32 + 16 = 48 bytes for aes-256-cbc.
    std::string secret(keySize + EVP_CIPHER_get_iv_length(cipher), '\0');
    // Padding can make the result longer than the text, so there is room for one more block.
    std::string result(text.size() + EVP_MAX_BLOCK_LENGTH, '\0');
    int size = 0, rest = 0;
    const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> context(EVP_CIPHER_CTX_new(),
                                                                                  EVP_CIPHER_CTX_free);
    if (!PKCS5_PBKDF2_HMAC(key.data(), int(key.size()), bytes(salt), int(salt.size()), rounds, EVP_sha256(),
                           int(secret.size()), bytes(secret)) ||
        !EVP_CipherInit_ex(context.get(), cipher, nullptr, bytes(secret), bytes(secret) + keySize,
                           encrypts) ||
        !EVP_CipherUpdate(context.get(), bytes(result), &size, bytes(text), int(text.size())) ||
        !EVP_CipherFinal_ex(context.get(), bytes(result) + size, &rest))
        return {};
    // Cuts off the spare room: 5 bytes under aes-256-cbc give size 0 and rest 16, so 16 stay.
    result.resize(size + rest);
    return result;
}

std::optional<std::string> Encryption::encrypt(const json& data, const std::string& key) const {
    std::string salt(saltSize, '\0');
    // A fresh salt each time, so the same text and key give a different result at every call.
    if (RAND_bytes(bytes(salt), int(saltSize)) != 1) return {};
    // A string goes in without quotes, so decrypt returns the same text for the string "5" and the
    // number 5.
    const std::string text = data.is_string() ? data.get<std::string>() : Utils::jsonEncode(data);
    const auto hidden = convert(suite, key, salt, text, true);
    if (!hidden) return {};
    return Utils::b64Encode(std::string(mark) + salt + *hidden);
}

std::optional<std::string> Encryption::decrypt(const std::string& text, const std::string& key) const {
    const std::string all = Utils::b64Decode(text);
    if (!all.starts_with(mark) || all.size() < mark.size() + saltSize) return {};
    // Bytes 0 to 7 are the mark, 8 to 15 the salt, and the rest is the hidden text.
    return convert(suite, key, all.substr(mark.size(), saltSize), all.substr(mark.size() + saltSize), false);
}

}  // namespace services
