#pragma once
#include <functional>
#include <memory>
#include <thread>

#include "server/http/HttpAnswer.h"

namespace Server {

// Answers HTTP requests from this machine only.
class HttpListener {
public:
  using Responder = std::function<HttpAnswer(const HttpQuestion&)>;  // is called on several threads at once

  explicit HttpListener(Responder);
  ~HttpListener();

  std::optional<int> Bind(int port);  // takes any free port for 0; returns nothing if the port is taken
  void Listen();
  bool IsOpen() const { return http_ != nullptr; }
  void Close();  // returns when all answers that were begun have been sent

private:
  class Library;

  Responder respond_;
  std::unique_ptr<Library> http_;
  std::jthread thread_;
};

}
