#pragma once
#include <map>
#include <string>

#include "drive/Drive.h"
#include "platform/net/HttpRequest.h"

namespace Drive {

// Answers arrive in the next frame or after a set number of game seconds, so a run doesn't depend on the machine.
class Network {
public:
  Network();
  ~Network();
  Network(const Network&) = delete;

  // Delays the answers to one call, such as "player/login", or to all calls. The game's time-outs apply.
  void Delay(const std::string& call, double seconds) { delays_[call] = seconds; }
  void Disconnect() { connected_ = false; }
  // Restores the connection, and lets all delayed answers arrive.
  void Mend();

private:
  Task<FinishedHttpRequest> Send(HttpRequest);
  double DelayOf(const std::string& url) const;

  std::map<std::string, double> delays_;
  bool connected_ = true;
  int timesMended_ = 0;
};

}
