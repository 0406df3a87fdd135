/*
 * Runs the program on a virtual X display, sends it keys and clicks through xdotool, and judges it
 * by its output files and by the pixels that the display keeps in a file. The display has to start
 * first, because its number goes into the program's environment. Waiting goes through one loop,
 * which asks a condition until it holds, a process has ended or time is up. Clicks and presses use
 * the same loop and are sent again until their effect shows, so their condition must describe that
 * effect.
 */
#include "tests/program/Game.h"

#include <X11/Xlib.h>
#include <signal.h>

#include <chrono>
#include <fstream>
#include <iterator>
#include <sstream>
#include <thread>

namespace Outside {

namespace {

constexpr int ScreenWidth = 800, ScreenHeight = 1200;
// Half of what the window leaves free: (800 - 600) / 2 = 100 and (1200 - 1080) / 2 = 60. Change it
// together with the size of the screen or the window.
constexpr Spot Corner{100, 60};  // of the window, which opens in the middle

// A file that doesn't exist yet reads as an empty text, so a wait may begin before anything has
// been written.
std::string Read(const std::filesystem::path& file) {
  std::stringstream text;
  text << std::ifstream(file).rdbuf();
  return text.str();
}

// Words of the shell, in case MIREL names a program with an option.
Process::Words CommandFor(const std::string& program, const Process::Words& arguments) {
  // With MIREL set to "runner game" and the argument --log, the command is runner, game, --log.
  auto* named = std::getenv("MIREL");
  std::istringstream words(named ? named : program);
  Process::Words command(std::istream_iterator<std::string>(words), {});
  command.insert(command.end(), arguments.begin(), arguments.end());
  return command;
}

// Nothing of the player who runs the tests is seen or changed.
std::map<std::string, std::string> EnvironmentFor(const std::filesystem::path& home, const std::string& display) {
  return {{"DISPLAY", display},
          {"HOME", home},
          {"XDG_DATA_HOME", home / "share"},
          {"XDG_CONFIG_HOME", home / "config"},
          {"XDG_CACHE_HOME", home / "cache"},
          {"XDG_RUNTIME_DIR", home},
          {"DBUS_SESSION_BUS_ADDRESS", "disabled:"},
          {"SDL_VIDEODRIVER", "x11"},
          {"SDL_AUDIODRIVER", "dummy"},
          {"LC_ALL", "C.UTF-8"},
          {"LIBGL_ALWAYS_SOFTWARE", "1"}};
}

}

Game::Game(const TemporaryFolder& home, Process::Words arguments, const std::string& program) {
  StartDisplay();
  // The output goes to this game's own folder, not to home. Games that share a home keep their
  // texts apart, and a test can check that home has stayed empty.
  program_.emplace(CommandFor(program, arguments), folder_ / "output", folder_ / "errors",
                   EnvironmentFor(home.Path, display_));
}

void Game::StartDisplay() {
  auto size = std::to_string(ScreenWidth) + "x" + std::to_string(ScreenHeight) + "x24";
  // With -displayfd the server picks a free number and writes it to its output, so several games
  // can have displays at once. With -fbdir it keeps its screen in the file that Look reads.
  screen_.emplace(Process::Words{"Xvfb", "-displayfd", "1", "-nolisten", "tcp", "-screen", "0", size, "-fbdir",
                                 folder_.Path.string()},
                  folder_ / "display", folder_ / "display-errors");
  // The line break tells that the number is complete; without it, 12 might be read as 1.
  WaitFor("a display", [&] { return Read(folder_ / "display").ends_with('\n'); });
  std::istringstream(Read(folder_ / "display")) >> display_;
  display_ = ":" + display_;
}

void Game::WaitFor(const std::string& what, const std::function<bool()>& condition) {
  using namespace std::chrono;
  constexpr auto Patience = minutes(5);
  for (auto start = steady_clock::now();; std::this_thread::sleep_for(milliseconds(20))) {
    // Asked before the condition, so that the condition still sees what a process wrote just
    // before it ended. The other way round, a last message could be missed and reported as a
    // failure.
    bool ended = screen_->ExitCode() || (program_ && program_->ExitCode());
    if (condition()) return;
    if (ended) Fail("ended while the test waited for " + what);
    if (steady_clock::now() - start > Patience) Fail("has never come to " + what);
  }
}

void Game::Fail(const std::string& what) const {
  auto picture = std::filesystem::temp_directory_path() / "mirel-failed.xwd";
  // The game's own folder is temporary, so the picture is copied out of it. The next failure
  // overwrites it.
  std::filesystem::copy_file(folder_ / "Xvfb_screen0", picture, std::filesystem::copy_options::overwrite_existing);
  throw std::runtime_error("The game " + what + ". Its display is in " + picture.string() + ".\n" + Output() +
                           Errors());
}

void Game::WaitForScreen(const std::string& name) {
  WaitFor("the screen " + name, [&] { return HasLoaded(name); });
}

int Game::WaitForEnd() {
  std::optional<int> code;
  // The end is itself the condition here, and it is tested before the loop would call an ended
  // program a failure.
  WaitFor("its end", [&] { return (code = program_->ExitCode()).has_value(); });
  return *code;
}

int Game::WaitForRefusal(const std::string& why) {
  constexpr Spot Middle{300, 540};
  WaitFor(why, [&] { return Errors().contains(why); });
  // The middle of the window is black, which is 0, until something is drawn there. Escape would be
  // too early before that.
  WaitFor("a window that says so", [&] { return !Shows(Middle, 0); });
  Press("Escape", "its end", [&] { return program_->ExitCode().has_value(); });
  return WaitForEnd();
}

void Game::Repeat(const std::string& xdotool, const std::string& what, const Condition& until) {
  constexpr int LooksBetween = 500;
  WaitFor(what, [&, looks = 0]() mutable {
    if (until()) return true;
    // Sends at the first look and then at each 500th. Looks are at least 20 ms apart, so a press
    // is repeated after 10 seconds at the earliest. If the condition holds from the start, nothing
    // is sent.
    if (looks++ % LooksBetween == 0) Do(xdotool);
    return false;
  });
}

void Game::Click(Spot spot, const std::string& what, const Condition& until) {
  // Spots count from the corner of the window, xdotool from that of the display: {180, 1005}
  // becomes 280 1065.
  auto place = std::to_string(Corner.X + spot.X) + " " + std::to_string(Corner.Y + spot.Y);
  Repeat("mousemove " + place + " click 1", what, until);
}

void Game::Press(const std::string& key, const std::string& what, const Condition& until) {
  Repeat("key " + key, what, until);
}

// The display takes each further press of a key that is down for a repetition.
void Game::Hold(const std::string& key) {
  // The first keydown is the press, the other three are its repetitions.
  Do("keydown " + key + " keydown " + key + " keydown " + key + " keydown " + key + " keyup " + key);
}

void Game::Type(const std::string& text) {
  std::string keys;
  // Turns "a\nb" into " a Return b". This suits letters and digits, whose key names are the signs
  // themselves. Unlike a press, typing is sent once, so the game must already be listening.
  for (char sign : text) keys += sign == '\n' ? " Return" : std::string{' ', sign};
  Do("key --delay 30" + keys);
}

void Game::Do(const std::string& xdotool) const {
  auto command = "DISPLAY=" + display_ + " xdotool " + xdotool;
  if (std::system(command.c_str())) Fail("can't be reached by " + command);
}

void Game::CloseWindow() {
  // Sends the message by which a window manager asks a window to close, to each window directly
  // below the root. The program can then end in its own way, with an exit code of its own. Closing
  // the connection also sends what is still queued.
  auto* display = ::XOpenDisplay(display_.c_str());
  ::Window root, parent, *windows = nullptr;
  unsigned count = 0;
  ::XQueryTree(display, ::XDefaultRootWindow(display), &root, &parent, &windows, &count);
  for (unsigned i = 0; i < count; i++) {
    ::XEvent event{.xclient = {.type = ClientMessage, .window = windows[i], .format = 32}};
    event.xclient.message_type = ::XInternAtom(display, "WM_PROTOCOLS", False);
    event.xclient.data.l[0] = long(::XInternAtom(display, "WM_DELETE_WINDOW", False));
    ::XSendEvent(display, windows[i], False, NoEventMask, &event);
  }
  ::XFree(windows);
  ::XCloseDisplay(display);
}

void Game::Kill() {
  program_->Signal(SIGKILL);
  // Once this returns the process is gone, and another game can be started on the same folder.
  WaitForEnd();
}

bool Game::HasLoaded(const std::string& screen) const {
  // The output is kept from the start, so this stays true after the screen has been left.
  return Output().contains("Scene " + screen + " Load Durations");
}

bool Game::Shows(Spot spot, unsigned color) const { return Look().At({Corner.X + spot.X, Corner.Y + spot.Y}) == color; }

int Game::CountShapes(Spot from, Spot to, unsigned color) const {
  return Look().CountShapes({Corner.X + from.X, Corner.Y + from.Y}, {Corner.X + to.X, Corner.Y + to.Y}, color);
}

Picture Game::Look() const { return Picture(folder_ / "Xvfb_screen0"); }
std::string Game::Output() const { return Read(folder_ / "output"); }
std::string Game::Errors() const { return Read(folder_ / "errors"); }

}
