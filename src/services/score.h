// Scoreboards on the web: "scores" among the services of pendrel.cfg says where. Each has a public code,
// which reads it, and a private one, which changes it.
#pragma once

#include "services/service.h"

namespace services {

class Score : public Service {
  public:
    using Service::Service;
    void addScoreboard(const std::string& name, const std::string& privateCode,
                       const std::string& publicCode) {
        boards[name] = {privateCode, publicCode};
    }

    struct Order {
        bool ascending = false, bySeconds = false, byDate = false;
        std::optional<int> start = {}, count = {};
    };
    // The list as the web has it.
    void getScores(Owner& owner, const std::string& board, std::function<void(const json&)> done,
                   Order order);

    struct ScoreRecord {
        std::string player, score, seconds, text, date, position;
    };
    void getPlayerScore(Owner& owner, const std::string& board, std::function<void(const ScoreRecord&)> done,
                        const std::string& player);

    void newScore(const std::string& board, const std::string& player, int score,
                  std::optional<int> seconds = {}, const std::string& text = {});
    void deleteScore(const std::string& board, const std::string& player);
    void clearScores(const std::string& board);

  private:
    struct Board {
        std::string privateCode, publicCode;
    };
    void ask(Owner& owner, const std::string& board, std::string Board::*code, const std::string& path,
             std::function<void(const std::string&)> done);
    void change(const std::string& board, const std::string& path, const std::string& message);
    std::map<std::string, Board> boards;
};

}  // namespace services
