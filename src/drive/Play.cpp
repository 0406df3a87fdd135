/*
 * Runs scripted steps against a game and its server, which both belong to one Play. The
 * constructor fixes the clock, the random numbers and the device first, then starts the server,
 * and last the game, which needs the server's address. Run passes each step to Do, which turns an
 * exception into a failed step, while AfterFrame feeds the recorder and checks the log. Restart
 * keeps the program object, but Kill and SwitchPlayer end it and build another from options_, and
 * the server runs on.
 */
#include "drive/Play.h"

#include <iostream>

#include "drive/Commands.h"
#include "mirel/debug/DeveloperTools.h"
#include "pelto/settings/ResponseKey.h"
#include "pelto/util/Lists.h"
#include "platform/device/Clipboard.h"
#include "platform/device/StandIn.h"
#include "platform/files/ProgramFolders.h"
#include "platform/files/RequireWritable.h"
#include "platform/net/HttpLine.h"
#include "platform/time/WallClock.h"
#include "server/PuzzleServer.h"
#include "server/debug/Debug.h"

namespace Drive {

namespace {

namespace fs = std::filesystem;

fs::path NewFolder() {
  auto name = (fs::temp_directory_path() / "mirel-play-XXXXXX").string();
  if (!::mkdtemp(name.data())) throw std::system_error(errno, std::generic_category(), name);
  return name;
}

// The first day of a new player is the same in every run, so that the puzzles are the same.
DateTime StartTime(const Arguments& arguments) {
  if (arguments.Has("--data") && !arguments.Has("--date")) return WallClock::UtcNow();
  auto start = arguments.Date().value_or(DateTime(2026, 12, 16));
  // A day without a time begins at noon: 2026-12-16 becomes 2026-12-16 12:00, so a shift to UTC of
  // less than twelve hours stays on that day. An explicit midnight is moved as well.
  if (start == start.Date()) start = start + TimeSpan::FromHours(12);
  return start.ToUtc();
}

// The desktop is hidden from the game, so that the game can't follow its dark mode.
void SetUpDevice(const std::string& language) {
  ::setenv("LC_ALL", language.c_str(), /*overwrite=*/true);
  ::setenv("DBUS_SESSION_BUS_ADDRESS", "disabled:", /*overwrite=*/true);
}

Server::ServerSettings SettingsFor(const ProgramOptions& options, const Arguments& arguments) {
  auto key = LoadResponseKey(ResponseKeyFile(options.Data), "http://127.0.0.1");
  return {.Folder = options.Data / "server",
          .Assets = options.Assets,
          .Content = arguments.Value("--content", options.Assets),
          .CipherKey = key,
          .DeveloperCalls = options.DeveloperTools ? Server::RegisterDebug : nullptr};
}

bool IsGameFile(const fs::directory_entry& entry) {
  return entry.path().filename() != "server" && entry.path().filename() != "players";
}

// The folders of the server and of other players are neither deleted nor copied.
void ReplaceGameFiles(const fs::path& from, const fs::path& to) {
  // The entries are listed before the first is deleted, because it is unspecified what a directory
  // iterator shows of a folder that changes under it.
  for (auto& entry : std::vector(fs::directory_iterator(to), {}))
    if (IsGameFile(entry)) fs::remove_all(entry);
  for (auto& entry : fs::directory_iterator(from))
    if (IsGameFile(entry)) fs::copy(entry, to / entry.path().filename(), fs::copy_options::recursive);
}

// Throws instead of crashing, because a real crash would end the script as well.
void ActCrash() { throw std::runtime_error("[QA] The game would have crashed."); }

bool IsStep(const std::string& line) {
  auto first = line.find_first_not_of(" \t\r");
  return first != line.npos && line[first] != '#' && !line.starts_with("--");
}

}

Play::Play(const Arguments& arguments)
    : Seed(unsigned(NumberOf(arguments.Value("--seed", "1")))),
      leavesNothing_(!arguments.Has("--data")),
      options_(arguments.GameOptions("540x960")) {
  WallClock::StopAt(StartTime(arguments));
  Rng().seed(Seed);
  SetUpDevice(arguments.Value("--lang", "en"));
  desktopOpener_ = Outside::OpenWith([](auto&) { return true; });
  if (arguments.Has("--dev")) options_.DeveloperTools = Debug::DeveloperTools{.Crash = ActCrash};
  if (leavesNothing_) options_.Data = NewFolder();
  // The script itself goes on as the other player: `player ben`, `link shared`.
  options_.OpenWindow = [](auto&, const std::string& link) {
    Clipboard::Copy(link);
    return true;
  };
  RequireWritable(options_.Data);

  auto settings = SettingsFor(options_, arguments);
  // The lock is held until the destructor has deleted the folder, because members are destroyed
  // after its body, and folderLock_ after server_ and program_.
  folderLock_ = RequireUnused(options_.Data);
  server_ = std::make_unique<Server::PuzzleServer>(settings);
  if (!server_->Start()) throw std::runtime_error("The server can't start.");
  options_.ServerUrl = server_->Url();
  StartGame();

  AfterFrame = [this] {
    // The picture comes first, so a frame whose log fails the step is still in the video. watch_
    // is used without a check, so no frame may run between EndGame and StartGame.
    if (recorder_) recorder_->AddFrame();
    watch_->FailUnlessAllowed(Allowed);
  };
}

Play::~Play() {
  EndGame();
  server_.reset();
  Outside::OpenWith(desktopOpener_);
  StandIn::ResetAll();
  WallClock::FollowSystem();
  if (leavesNothing_) fs::remove_all(options_.Data);
}

void Play::StartGame() {
  program_.emplace(options_);
  watch_.emplace();
}

void Play::EndGame() {
  watch_.reset();
  program_.reset();
}

bool Play::Run(std::istream& script, const std::string& name) {
  for (std::string line; std::getline(script, line);) {
    if (!IsStep(line)) continue;
    bool done = Do(line);
    std::cout << (done ? "  ok    " : "  FAILED  ") << line << std::endl;
    if (done) continue;

    SaveFailure(name + ".failed");
    return false;
  }
  // A recording that is still on is finished as a step of its own, so that an incomplete video
  // fails the run.
  return !recorder_ || Do("record off");
}

bool Play::Do(const std::string& line) {
  try {
    RunCommand(*this, SplitLine(line));
    // Catches what was logged after the last frame, or by a command that ran no frame.
    watch_->FailUnlessAllowed(Allowed);
    return true;
  } catch (const std::exception& error) {
    std::cout << error.what() << std::endl;
    return false;
  }
}

void Play::SaveFailure(const std::string& name) {
  std::ofstream(name + ".txt") << Finder::Tree();
  Shoot(name + ".png");
  std::cout << fmt::format("The screen is in {0}.png and {0}.txt.", name) << std::endl;
}

BaseApplication& Play::Application() {
  auto find = [] { return Engine::Current().Tree.Root().FindBelow<BaseApplication>(); };
  if (!WaitFor(find)) Fail("The game doesn't run.");
  return *find();
}

void Play::Restart() {
  program_->Restart();
  Frames(1);
}

void Play::Kill() {
  // Background work is finished first, so that the copy doesn't miss what it was still writing.
  program_->Running.Background.Finish();
  auto copy = NewFolder(), own = PlayerFolder(options_.Data, options_.Player);
  ReplaceGameFiles(own, copy);

  // These requests wait for a completion that nobody completes, so nothing the ending game sends
  // reaches the server. The former sender must be back before StartGame.
  auto connection = HttpLine::SendWith([](HttpRequest) { return Completion<FinishedHttpRequest>().Wait(); });
  EndGame();
  HttpLine::SendWith(connection);

  // Undoes what the game saved while it ended: a file that went from 5 points to 6 has 5 again,
  // and a new file is gone.
  ReplaceGameFiles(copy, own);
  fs::remove_all(copy);
  StartGame();
}

void Play::SwitchPlayer(const std::string& name) {
  fs::create_directories(PlayerFolder(options_.Data, name));
  EndGame();
  options_.Player = name;
  StartGame();
}

void Play::StartRecording(const fs::path& mp4) {
  StopRecording();
  recorder_.emplace(mp4, FramesPerSecond);
  // Stays set after the recording, hence the check of recorder_. Seconds lets the game run on
  // while the hand moves.
  BeforePress = [this](Vec2 pixel) {
    if (!recorder_ || recorder_->Paused) return;
    Seconds(recorder_->Hand.Approach(pixel));
  };
  PauseRecording(false);
}

void Play::PauseRecording(bool paused) {
  if (!recorder_) Fail("Nothing is being recorded.");
  recorder_->Paused = paused;
  DrawsEveryFrame = !paused;
  Stage::Redraw();
}

void Play::StopRecording() {
  DrawsEveryFrame = false;
  if (recorder_) recorder_->Finish();
  recorder_.reset();
}

}
