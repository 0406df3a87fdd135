#pragma once
#include <map>
#include <string>

#include "drive/Drive.h"
#include "platform/net/HttpRequest.h"

namespace Drive {

// Carries the game's requests while it exists. Each goes to the server at once and alone, and its answer arrives in the
// next frame or a set number of game seconds later. So a run doesn't depend on how fast the machine is.
class Network {
public:
  Network();
  ~Network();
  Network(const Network&) = delete;

  // Delays the answers to one call, such as "player/login", or to all. The game's time-outs apply.
  void Delay(const std::string& call, double seconds) { delays_[call] = seconds; }
  void Disconnect() { connected_ = false; }
  // Connects again and lets all delayed answers arrive.
  void Mend();

private:
  Task<FinishedHttpRequest> Send(HttpRequest);
  double DelayOf(const std::string& url) const;

  std::map<std::string, double> delays_;
  bool connected_ = true;
  int timesMended_ = 0;
};

}
