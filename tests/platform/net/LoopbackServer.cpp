/*
 * Runs a small HTTP server on a free loopback port: one thread accepts connections, and each
 * connection gets a thread of its own that reads a request, records it and sends back the bytes
 * set for its path. Guard covers Answers and Requests, which the test shares with those threads.
 * Connections and Threads belong to the accepting thread until the destructor has joined it.
 */
#include "tests/platform/net/LoopbackServer.h"

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

namespace Platform {

namespace {

// Head and body, or nothing when the other side has hung up.
std::string Receive(int connection) {
  std::string request;
  // The largest size_t keeps the loop reading until the end of the head turns up and gives the
  // real length.
  size_t whole = std::string::npos;
  char bytes[4096];
  while (request.size() < whole) {
    auto got = ::recv(connection, bytes, sizeof bytes, 0);
    if (got <= 0) return "";
    request.append(bytes, got);
    if (auto end = request.find("\r\n\r\n"); end != request.npos && whole == request.npos) {
      auto length = request.find("Content-Length: ");
      // A head ending at 100 with a Content-Length of 20 makes 100 + 4 + 20 = 124 bytes; 16 is the
      // length of the searched text.
      whole = end + 4 + (length == request.npos ? 0 : std::stoul(request.substr(length + 16)));
    }
  }
  return request;
}

}

LoopbackServer::LoopbackServer() : Door(::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0)) {
  // The port stays zero, so bind takes a free one and getsockname reads it back for Url.
  sockaddr_in address{};
  address.sin_family = AF_INET;
  address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
  socklen_t size = sizeof address;
  ::bind(Door, reinterpret_cast<sockaddr*>(&address), size);
  ::getsockname(Door, reinterpret_cast<sockaddr*>(&address), &size);
  Port = ntohs(address.sin_port);
  ::listen(Door, 1024);
  Porter = std::jthread([this] { Accept(); });
}

LoopbackServer::~LoopbackServer() {
  ::shutdown(Door, SHUT_RDWR);
  Porter.join();  // nobody new comes in
  for (int connection : Connections) ::shutdown(connection, SHUT_RDWR);
  // Clearing joins the threads, which the shutdowns have woken from recv. The descriptors close
  // only after that, or a thread could use a number already given to something else.
  Threads.clear();
  for (int connection : Connections) ::close(connection);
  ::close(Door);
}

void LoopbackServer::On(const std::string& path, Answer answer) {
  std::lock_guard lock(Guard);
  Answers[path] = std::move(answer);
}

std::string LoopbackServer::Url(const std::string& path) const {
  return fmt::format("http://127.0.0.1:{}{}", Port, path);
}

std::vector<std::string> LoopbackServer::Heard() {
  std::lock_guard lock(Guard);
  return Requests;
}

void LoopbackServer::Accept() {
  for (int connection; (connection = ::accept4(Door, nullptr, nullptr, SOCK_CLOEXEC)) >= 0;) {
    Connections.push_back(connection);
    Threads.emplace_back([this, connection] { Serve(connection); });
  }
}

void LoopbackServer::Serve(int connection) {
  for (std::string request; !(request = Receive(connection)).empty();) {
    std::unique_lock lock(Guard);
    Requests.push_back(request);
    auto path = request.substr(request.find(' ') + 1);
    // A copy, so that sending needs no lock. A path without an answer gets an empty one here: no
    // bytes, and the connection ends.
    auto answer = Answers[path.substr(0, path.find(' '))];
    lock.unlock();

    ::send(connection, answer.Bytes.data(), answer.Bytes.size(), MSG_NOSIGNAL);
    if (!answer.StayOpen) break;
  }
  ::shutdown(connection, SHUT_RDWR);
}

}
