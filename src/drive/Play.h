#pragma once
#include <iosfwd>

#include "drive/Arguments.h"
#include "drive/Driver.h"
#include "drive/LogWatch.h"
#include "drive/Network.h"
#include "drive/Recorder.h"
#include "pelto/app/BaseApplication.h"
#include "platform/device/Outside.h"

namespace Server {
class PuzzleServer;
}

namespace Drive {

// A game and its own server, played from a script. Without --data it is a new player's first day, and nothing of it
// stays.
class Play : public Driver {
public:
  explicit Play(const Arguments&);
  ~Play();

  // Prints each step and stops at the first that fails, leaving `name`.failed.png and `name`.failed.txt.
  bool Run(std::istream& script, const std::string& name);
  bool Do(const std::string& line);  // prints why it failed

  Mirel::Program& Program() { return *program_; }
  Server::PuzzleServer& Server() { return *server_; }
  // Waits until the game has its services.
  template <class T>
  T& Service() {
    return Application().GetService<T>();
  }

  void Restart();
  // Starts the game again on what is on the disk now. Nothing that it saves or sends on its way out counts.
  void Kill();
  // Ends the game and starts that of another player of the same server. Each name has a data folder of its own.
  void SwitchPlayer(const std::string& name);

  // While it records, the hand takes its time to get to each press.
  void StartRecording(const std::filesystem::path& mp4);
  void PauseRecording(bool paused);
  void StopRecording();

  const unsigned Seed;
  Drive::Network Network;
  std::vector<std::string> Allowed;  // parts of log lines that fail no step

private:
  BaseApplication& Application();
  void StartGame();
  void EndGame();
  void SaveFailure(const std::string& name);

  const bool leavesNothing_;
  ProgramOptions options_;
  std::unique_ptr<FolderLock> folderLock_;
  Outside::Opener desktopOpener_;
  std::unique_ptr<Server::PuzzleServer> server_;
  std::optional<Mirel::Program> program_;
  std::optional<LogWatch> watch_;
  std::optional<Recorder> recorder_;
};

}
