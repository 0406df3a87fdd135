#pragma once
#include <functional>
#include <memory>
#include <thread>

#include "server/http/HttpAnswer.h"

namespace Server {

// Answers HTTP on this machine, and to no other.
class HttpListener {
public:
  using Responder = std::function<HttpAnswer(const HttpQuestion&)>;  // called on several threads at once

  explicit HttpListener(Responder);
  ~HttpListener();

  std::optional<int> Bind(int port);  // 0 is any free one; nothing if it is taken
  void Listen();
  bool IsOpen() const { return http_ != nullptr; }
  void Close();  // returns when the answers under way have been sent

private:
  class Library;

  Responder respond_;
  std::unique_ptr<Library> http_;
  std::jthread thread_;
};

}
