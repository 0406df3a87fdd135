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

// Plays a game with its own server. Without --data a new player begins, and all files are deleted at the end.
class Play : public Driver {
public:
  explicit Play(const Arguments&);
  ~Play();

  // Stops at the first step that fails, and saves `name`.failed.png and `name`.failed.txt.
  bool Run(std::istream& script, const std::string& name);
  bool Do(const std::string& line);  // prints the reason if the command fails

  Mirel::Program& Program() { return *program_; }
  Server::PuzzleServer& Server() { return *server_; }
  // Waits until the game has started its services, and returns one of them.
  template <class T>
  T& Service() {
    return Application().GetService<T>();
  }

  void Restart();
  // Starts the game again with the files that are on the disk now. What it saves or sends while it ends is discarded.
  void Kill();
  void SwitchPlayer(const std::string& name);

  // During a recording, the hand takes time to move to each press.
  void StartRecording(const std::filesystem::path& mp4);
  void PauseRecording(bool paused);
  void StopRecording();

  const unsigned Seed;
  Drive::Network Network;
  std::vector<std::string> Allowed;  // a log line that contains one of these texts fails no step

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
