#pragma once
#include "drive/Arguments.h"
#include "drive/Driver.h"
#include "server/PuzzleServer.h"

namespace Drive {

// A game and its own server, played from a script. Where no folder is named for the player's things, it is a new
// player's first day, and nothing of it stays.
class Play {
public:
  explicit Play(const Arguments&);
  ~Play();

  bool Run(std::istream& script) { return Hand->Play(script); }
  bool Do(const std::string& line) { return Hand->Do(line); }
  Mirel::Program& Program() { return *Game; }

private:
  // "on", "off", or what it does wrong from now on, with one call or with all: "fail player/login", "slow".
  bool SetServer(const std::string& how, const std::string& call);

  const bool LeavesNothing;
  Mirel::ProgramOptions Options;
  Server::PuzzleServer Server;
  std::optional<Mirel::Program> Game;
  std::optional<Driver> Hand;
};

}
