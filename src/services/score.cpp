/*
 * Reads and changes web scoreboards by building paths and fetching them through Network. Both
 * directions meet in ask(), which joins the service's address, one of the board's two codes and
 * the path. Reading uses the public code and parses the reply for the caller; changing goes
 * through change(), which uses the private code and only prints a message.
 */
#include "services/score.h"

#include <iostream>

#include "services/network.h"

namespace services {

void Score::ask(Owner& owner, const std::string& board, std::string Board::*code, const std::string& path,
                std::function<void(const std::string&)> done) {
    auto& network = *pendrel.find<Network>();
    const auto found = boards.find(board);
    const std::string base = network.address("scores");
    // The parts are joined as they are, so the address must bring its own final slash. For an
    // unknown board or an empty address nothing is sent and done is never called.
    if (found != boards.end() && !base.empty())
        network.get(owner, base + found->second.*code + path, std::move(done));
}

// --- Reading

void Score::getScores(Owner& owner, const std::string& board, std::function<void(const json&)> done,
                      Order order) {
    std::string path = "/json";
    if (order.bySeconds) path += "-seconds";
    if (order.byDate) path += "-date";
    if (order.ascending) path += "-asc";
    // Numbers that are not set add nothing. With bySeconds, ascending, start 0 and count 10 the
    // path is "/json-seconds-asc/0/10".
    for (const auto& number : {order.start, order.count})
        if (number) path += "/" + std::to_string(*number);
    ask(owner, board, &Board::publicCode, path, [done = std::move(done)](const std::string& reply) {
        const auto entries = "/dreamlo/leaderboard/entry"_json_pointer;
        const json list = pendrel::Utils::jsonDecode(reply);
        if (done && list.contains(entries)) done(list.at(entries));
    });
}

void Score::getPlayerScore(Owner& owner, const std::string& board,
                           std::function<void(const ScoreRecord&)> done, const std::string& player) {
    const std::string path = "/pipe-get/" + Network::escape(player);
    ask(owner, board, &Board::publicCode, path, [done = std::move(done)](const std::string& reply) {
        std::istringstream line(reply);
        ScoreRecord record;
        // The order of the fields is that of the reply: "ann|120|35" gives player "ann", score
        // "120" and seconds "35", and leaves the rest empty. An empty reply still calls done, with
        // an empty record.
        for (auto* field :
             {&record.player, &record.score, &record.seconds, &record.text, &record.date, &record.position})
            std::getline(line, *field, '|');  // some may be empty
        if (done) done(record);
    });
}

// --- Changing

void Score::change(const std::string& board, const std::string& path, const std::string& message) {
    // The service itself is the owner, so no caller has to outlive the request.
    ask(*this, board, &Board::privateCode, path,
        [message](const std::string&) { std::cout << message << std::endl; });
}

void Score::newScore(const std::string& board, const std::string& player, int score,
                     std::optional<int> seconds, const std::string& text) {
    const std::string points = std::to_string(score);
    // Player "ann b" with 120 points, no seconds and no text gives "/add/ann%20b/120/0/-"; the "-"
    // keeps the last part of the path from being empty.
    change(board,
           "/add/" + Network::escape(player) + "/" + points + "/" + std::to_string(seconds.value_or(0)) +
               "/" + (text.empty() ? "-" : Network::escape(text)),
           "Score of " + points + " in " + (seconds ? std::to_string(*seconds) : "NIL") +
               " seconds with the text '" + text + "' added for '" + player + "' on '" + board + "'");
}

void Score::deleteScore(const std::string& board, const std::string& player) {
    change(board, "/delete/" + Network::escape(player),
           "Scores deleted for '" + player + "' on '" + board + "'");
}

void Score::clearScores(const std::string& board) {
    change(board, "/clear", "Scores cleared for '" + board + "'");
}

}  // namespace services
