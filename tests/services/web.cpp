/*
 * Runs the web services against a small server in the same process. A test gives the server its
 * pages, writes the server's address into the game's settings with begin, makes its calls, and
 * steps the game with wait until no request is left. After that it compares the paths the server
 * was asked for with what the callbacks received. The server answers on a thread of its own, so
 * the record of paths is kept behind a mutex.
 */
#include <netinet/in.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

#include <mutex>
#include <thread>

#include "add_ons.h"
#include "services/network.h"
#include "services/score.h"
#include "services/social.h"
#include "services/world_time.h"

using namespace services;

namespace {

// A little web server on this machine. It knows a few paths, and writes down what it is asked.
class Server {
  public:
    explicit Server(std::map<std::string, std::string> pages) : pages(std::move(pages)) {
        // The port is left at 0, which lets the system pick a free one; getsockname then tells
        // which it was.
        sockaddr_in address{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
        socklen_t size = sizeof address;
        auto* general = reinterpret_cast<sockaddr*>(&address);
        // The three calls must succeed in this order, and each gives 0 when it does, so the first
        // failure ends the chain.
        if (bind(listener, general, size) || listen(listener, 8) || getsockname(listener, general, &size))
            throw std::runtime_error("no server");
        url = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port));
        // Started last, when the listener, the pages and the mutex are all ready for it.
        thread = std::jthread([this](std::stop_token stop) { run(stop); });
    }
    ~Server() {
        // Assigning an empty thread asks the old one to stop and waits for it. The listener may be
        // closed only after that, since the thread still polls it.
        thread = {};
        close(listener);
    }
    std::string heard() {
        const std::lock_guard lock(mutex);
        return std::exchange(asked, {});
    }
    std::string url;

  private:
    void run(std::stop_token stop) {
        while (!stop.stop_requested()) {
            pollfd waiting{listener, POLLIN, 0};
            // Waits 10 ms at most, so that a request to stop is noticed even when no client comes.
            if (poll(&waiting, 1, 10) <= 0) continue;
            const int client = accept(listener, nullptr, nullptr);
            answer(client);
            close(client);
        }
    }
    void answer(int client) {
        std::string request;
        char bytes[1024];
        // A request may arrive in pieces; its headers end at the first empty line.
        while (request.find("\r\n\r\n") == request.npos) {
            const auto count = recv(client, bytes, sizeof bytes, 0);
            if (count <= 0) return;  // it only looked whether somebody is here
            request.append(bytes, count);
        }
        // Skips the four characters of "GET " and takes all up to the next space: in "GET /bob/
        // HTTP/1.1" that space is at 9, which leaves five characters, /bob/.
        const std::string path = request.substr(4, request.find(' ', 4) - 4);
        const auto page = pages.find(path);
        // A page is sent without its length, so the closing of the connection marks its end.
        const std::string reply = page == pages.end()
                                      ? "HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n"
                                      : "HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n" + page->second;
        // Without this flag, a client that has already gone would end the whole test program with
        // a signal.
        send(client, reply.data(), reply.size(), MSG_NOSIGNAL);
        const std::lock_guard lock(mutex);
        asked += path + "\n";
    }
    const std::map<std::string, std::string> pages;
    const int listener = socket(AF_INET, SOCK_STREAM, 0);
    std::mutex mutex;
    std::string asked;
    std::jthread thread;
};

class Web : public Services {
  protected:
    // The game goes on until no request is left.
    void wait() {
        for (auto* network = core->find<Network>(); network->isBusy();) {
            machine->step(16ms);
            std::this_thread::sleep_for(1ms);
        }
    }
    // The addresses are written first, because the game is to find them when start builds it.
    void begin(const json& addresses) {
        write("pendrel.cfg", json({{"services", addresses}}).dump());
        start({});
    }
};

}  // namespace

TEST_F(Web, NothingIsAskedWithoutAnAddress) {
    begin({});
    auto& scores = *core->find<Score>();
    scores.addScoreboard("best", "private", "public");
    scores.clearScores("best");
    core->find<WorldTime>()->get(*core, {});
    core->find<Instagram>()->getFeed(*core, "a", {});
    // Without an address the calls must not even begin a request, so there is nothing to wait for.
    EXPECT_FALSE(core->find<Network>()->isBusy());
}

TEST_F(Web, Scoreboards) {
    Server server({{"/lb/public/json-seconds-asc", R"({"dreamlo": {"leaderboard": {"entry": [1, 2]}}})"},
                   {"/lb/public/json/25", "no JSON"},
                   {"/lb/public/pipe-get/nobody", ""},
                   {"/lb/public/pipe-get/A%2FB%20c", "A/B c|10||hello|today|1"},
                   {"/lb/private/add/A%2FB%20c/10/0/-", "OK"}});
    begin({{"scores", server.url + "/lb/"}});
    auto& scores = *core->find<Score>();
    scores.addScoreboard("best", "private", "public");
    int lists = 0;
    const auto count = [&](const json& list) {
        ++lists;
        EXPECT_EQ(list, json({1, 2}));
    };
    struct Case {
        std::function<void()> ask;
        std::string path, printed;
    };
    // The options build the path: ascending and bySeconds give json-seconds-asc, and byDate with
    // start 0 and count 10 gives json-date/0/10. An unknown board asks nothing. A new score
    // without seconds or text sends 0 and -, and the player's name is encoded so that its slash
    // does not split the path.
    for (const auto& [ask, path, printed] : {
             Case{[&] { scores.getScores(*core, "best", count, {.ascending = true, .bySeconds = true}); },
                  "/lb/public/json-seconds-asc\n", ""},
             {[&] { scores.getScores(*core, "best", count, {.count = 25}); }, "/lb/public/json/25\n", ""},
             {[&] { scores.getScores(*core, "best", count, {.byDate = true, .start = 0, .count = 10}); },
              "/lb/public/json-date/0/10\n", "Network error: \tHTTP response code said error\n"},
             {[&] { scores.getScores(*core, "unknown", count, {}); }, "", ""},
             {[&] { scores.newScore("best", "A/B c", 10); }, "/lb/private/add/A%2FB%20c/10/0/-\n",
              "Score of 10 in NIL seconds with the text '' added for 'A/B c' on 'best'\n"},
         }) {
        // Taken up before the call and read after the wait, since an error is printed when the
        // answer comes in.
        testing::internal::CaptureStdout();
        ask();
        wait();
        EXPECT_EQ(testing::internal::GetCapturedStdout(), printed);
        EXPECT_EQ(server.heard(), path);
    }
    // Of the four lists asked for, one came. Text that is no JSON, a 404 and an unknown board do
    // not call back.
    EXPECT_EQ(lists, 1);

    Score::ScoreRecord found;
    const auto keep = [&](const Score::ScoreRecord& record) { found = record; };
    scores.getPlayerScore(*core, "best", keep, "A/B c");
    wait();
    // The answer is split at its bars, and an empty field keeps its place: nothing stands between
    // 10 and hello, so seconds is empty and the text is still hello.
    EXPECT_EQ(
        found.player + "," + found.score + "," + found.seconds + "," + found.text + "," + found.position,
        "A/B c,10,,hello,1");

    scores.getPlayerScore(*core, "best", keep, "nobody");
    wait();
    // The record still held A/B c from before, so an empty player proves that the callback was
    // called.
    EXPECT_EQ(found.player, "") << "an answer all the same";

    stage::Owner gone(machine->clock);
    scores.getPlayerScore(
        gone, "best", [](const auto&) { FAIL() << "nobody is there to hear it"; }, "A/B c");
    // Ended while the request is under way. The wait below lets the answer arrive, and the
    // callback must stay silent.
    gone.end();
    wait();
}

TEST_F(Web, TheTimeOfTheWorld) {
    Server server({{"/api/json/utc/now", R"({"currentFileTime": 133500000000000000, "zone": "UTC"})"},
                   {"/api/json/cet/now", "[]"}});
    for (const bool isConnected : {true, false}) {
        // When the network address cannot be reached, the worldtime server is not asked either,
        // although it is running.
        begin({{"network", isConnected ? server.url : "http://127.0.0.1:1"}, {"worldtime", server.url}});
        json time = json::object();
        for (const char* zone : {"utc", "cet"})
            core->find<WorldTime>()->now(
                *core, [&](const json& now) { time = now; }, zone);
        wait();
        EXPECT_EQ(server.heard().empty(), !isConnected);
        // The file time counts steps of 100 ns from the year 1601: 133500000000000000 is
        // 13350000000 seconds, and less the 11644473600 up to 1970 that is 1705526400. The list
        // sent for cet must not take its place, as value would throw on a list.
        EXPECT_EQ(time.value("unix", ""), isConnected ? "1705526400" : "");
    }
}

TEST_F(Web, ProfilesAreFoundInTheirPages) {
    const std::string head = R"(<html><script type="text/javascript">window._sharedData = )";
    Server server({{"/ann/", head + R"({"entry_data": {"ProfilePage": [{"graphql": {"name": "Ann"}}]}};
                                        more = {"a": 1};</script>)"},
                   {"/bob/", head + R"({"entry_data": {}};</script>)"},
                   {"/cut/", head + R"({"entry_data")"},
                   {"/..%2Fdan/", "nothing"}});
    begin({{"instagram", server.url}});
    json found = json::array();
    // Ann's page has more script after the profile, so the last brace is not the profile's end.
    // Bob has no profile, cut breaks off in the middle, ../dan is encoded to stay within one part
    // of the path and finds no data, and nobody gets a 404.
    for (const char* user : {"ann", "bob", "cut", "../dan", "nobody"})
        core->find<Instagram>()->getFeed(*core, user, [&](const json& profile) { found.push_back(profile); });
    wait();
    // One entry means that the four failures did not call back at all, not even with null.
    EXPECT_EQ(found, json::parse(R"([{"name": "Ann"}])"));
}
