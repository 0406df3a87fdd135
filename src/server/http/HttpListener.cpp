#include "server/http/HttpListener.h"

#include <httplib.h>

namespace Server {

namespace {

constexpr const char* ThisMachine = "127.0.0.1";
constexpr std::size_t Threads = 16;

// A port is taken if another program listens on it. A port that was closed a moment ago is free.
void SetOptions(socket_t socket) {
  int on = 1;
  ::setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &on, sizeof on);
}

// Refuses requests that a web page makes through the player's browser. Browsers add the page's address to them.
httplib::Server::HandlerResponse RefusePages(const httplib::Request& request, httplib::Response& response) {
  if (!request.has_header("Origin")) return httplib::Server::HandlerResponse::Unhandled;
  response.status = 403;
  return httplib::Server::HandlerResponse::Handled;
}

void SendHalf(HttpAnswer answer, httplib::Response& response) {
  auto length = answer.Body.size();
  auto half = [body = std::move(answer.Body)](std::size_t, std::size_t, httplib::DataSink& sink) {
    sink.write(body.data(), body.size() / 2);
    return false;
  };
  response.set_content_provider(length, answer.Type, half);
}

void Send(HttpAnswer answer, httplib::Response& response) {
  // Without this the library sets the status: 206 for a part of a file.
  if (answer.Status != 200) response.status = answer.Status;
  response.set_header("Accept-Ranges", "bytes");
  if (!answer.Encoding.empty()) response.set_header("tavo-response", answer.Encoding);
  if (answer.Cut) return SendHalf(std::move(answer), response);
  if (answer.Status != 204) response.set_content(answer.Body, answer.Type);
}

}

class HttpListener::Library : public httplib::Server {
public:
  explicit Library(const Responder& respond) {
    auto answer = [&respond](const httplib::Request& request, httplib::Response& response) {
      Send(respond({request.method, request.path, request.body}), response);
    };
    set_pre_routing_handler(RefusePages);
    Get(".*", answer);
    Post(".*", answer);

    new_task_queue = [] { return new httplib::ThreadPool(Threads); };
    set_socket_options(SetOptions);
    set_tcp_nodelay(true);
    set_keep_alive_max_count(1);  // an idle connection would keep a thread busy, and the program from ending
    set_payload_max_length(16 << 20);
  }

  int Bind(int port) {
    int bound = port == 0 ? bind_to_any_port(ThisMachine) : bind_to_port(ThisMachine, port) ? port : -1;
    if (bound > 0) ::listen(svr_sock_, SOMAXCONN);  // the library lets only five callers wait
    return bound;
  }

  void Listen() {
    listen_after_bind();
    ended_ = true;
  }

  void Stop() {
    while (!is_running() && !ended_) std::this_thread::yield();  // stopping has no effect before the server runs
    stop();
  }

private:
  std::atomic<bool> ended_ = false;
};

HttpListener::HttpListener(Responder respond) : respond_(std::move(respond)) {}
HttpListener::~HttpListener() { Close(); }

std::optional<int> HttpListener::Bind(int port) {
  Close();
  http_ = std::make_unique<Library>(respond_);
  int bound = http_->Bind(port);
  if (bound > 0) return bound;
  http_.reset();
  return {};
}

void HttpListener::Listen() {
  thread_ = std::jthread([this] { http_->Listen(); });
}

void HttpListener::Close() {
  if (!http_) return;
  if (thread_.joinable()) {
    http_->Stop();
    thread_.join();
  }
  http_.reset();
}

}
