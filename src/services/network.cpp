/*
 * Runs HTTP requests through curl's multi interface. send() puts a Request into the list of
 * Traffic and hands its curl handle to the multi handle; update() moves the transfers on, takes
 * out those that have ended and calls done if the owner still lives. Nothing advances between
 * calls of update().
 */
#include "services/network.h"

#include <curl/curl.h>

#include <algorithm>
#include <iostream>
#include <list>

namespace services {

constexpr std::size_t longestReply = 16 << 20;

struct Network::Request {
    std::unique_ptr<CURL, decltype(&curl_easy_cleanup)> handle{curl_easy_init(), curl_easy_cleanup};
    stage::Ref<Owner> owner;
    Done done;
    std::string text;

    template <class Value>
    void set(CURLoption option, Value value) {
        curl_easy_setopt(handle.get(), option, value);
    }
    static std::size_t receive(const char* bytes, std::size_t, std::size_t count, Request* request) {
        // A count other than the one received makes curl end the transfer with a write error. A
        // reply beyond 16 << 20 = 16,777,216 bytes therefore reaches its owner as an error, not
        // cut short.
        if (request->text.size() + count > longestReply) return 0;  // ends it
        request->text.append(bytes, count);
        return count;
    }
};

struct Network::Traffic {
    std::unique_ptr<CURLM, decltype(&curl_multi_cleanup)> handle{curl_multi_init(), curl_multi_cleanup};
    // A list, since curl holds a pointer to each Request (CURLOPT_WRITEDATA) and list nodes stay
    // put while others come and go.
    std::list<Request> requests;

    // Takes it out, for its owner to be told.
    Request finish(CURL* finished) {
        const auto found =
            std::ranges::find(requests, finished, [](const auto& r) { return r.handle.get(); });
        // Detached before the move, so that curl has no more use for the Request's old address.
        curl_multi_remove_handle(handle.get(), finished);
        Request request = std::move(*found);
        requests.erase(found);
        return request;
    }
    ~Traffic() {
        while (!requests.empty()) finish(requests.front().handle.get());
    }
};

Network::Network(const Setup& setup) : Service(setup), traffic(std::make_unique<Traffic>()) {}
Network::~Network() = default;

std::string Network::address(const std::string& service) const {
    const auto* value = pendrel.config.get("services", service);
    return value && value->is_string() ? value->get<std::string>() : "";
}

void Network::send(Owner& owner, const std::string& url, Done done, bool onlyConnects) {
    Request& request = traffic->requests.emplace_back();
    request.owner = owner;
    request.done = std::move(done);
    request.set(CURLOPT_URL, url.c_str());
    request.set(CURLOPT_PROTOCOLS_STR, "http,https");
    request.set(CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
    request.set(CURLOPT_FOLLOWLOCATION, 1L);
    request.set(CURLOPT_FAILONERROR, 1L);
    request.set(CURLOPT_PATH_AS_IS, 1L);  // a player may be called ".."
    request.set(CURLOPT_CONNECT_ONLY, long(onlyConnects));
    request.set(CURLOPT_TIMEOUT_MS, onlyConnects ? 1'000L : 30'000L);
    request.set(CURLOPT_QUICK_EXIT, 1L);  // the end of the game does not wait for a name server
    request.set(CURLOPT_WRITEFUNCTION, &Request::receive);
    request.set(CURLOPT_WRITEDATA, &request);
    curl_multi_add_handle(traffic->handle.get(), request.handle.get());
}

bool Network::isBusy() const { return !traffic->requests.empty(); }

void Network::update(double) {
    if (!isBusy()) return;
    int left = 0;
    curl_multi_perform(traffic->handle.get(), &left);
    while (const CURLMsg* message = curl_multi_info_read(traffic->handle.get(), &left)) {
        // Copied first: the message does not outlive the removal of its handle in finish().
        const CURLcode result = message->data.result;
        // Out of the list before done runs, so done may send another request.
        const Request request = traffic->finish(message->easy_handle);
        if (request.owner)
            request.done({result != CURLE_OK, result ? curl_easy_strerror(result) : request.text});
    }
}

void Network::get(Owner& owner, const std::string& url, std::function<void(const std::string&)> done) {
    request(owner, url, [done = std::move(done)](const Reply& reply) {
        if (reply.isError)
            std::cout << "Network error: \t" << reply.text << std::endl;
        else
            done(reply.text);
    });
}

void Network::checkForConnection(Owner& owner, std::function<void(bool)> done) {
    constexpr bool onlyConnects = true;
    const auto tell = [done = std::move(done)](const Reply& reply) { done(!reply.isError); };
    // Without an address for "network" the URL is empty, curl fails it, and done hears false.
    send(owner, address("network"), tell, onlyConnects);
}

std::string Network::escape(const std::string& text) {
    // "a/b" becomes "a%2Fb" and so stays one part of a path, while dots are left alone. The result
    // is curl's memory, which curl_free must release.
    const std::unique_ptr<char, decltype(&curl_free)> escaped(
        curl_easy_escape(nullptr, text.c_str(), int(text.size())), curl_free);
    return escaped ? escaped.get() : "";
}

}  // namespace services
