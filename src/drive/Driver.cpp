#include "drive/Driver.h"

#include <iostream>

#include "platform/draw/Painter.h"
#include "platform/draw/Screen.h"
#include "platform/input/HitTest.h"

namespace Drive {

namespace {

constexpr float Frame = 1.0f / 30;
// The game's clock runs as fast as it can, so something that never comes is known soon. What comes over the network or
// from the disk takes its own time, and gets it.
constexpr double GameLimit = 30;
constexpr auto RealLimit = std::chrono::seconds(10);

// Words, and "texts with blanks in them".
std::vector<std::string> Words(const std::string& line) {
  std::vector<std::string> words;
  std::istringstream stream(line);
  while (stream >> std::ws && stream.peek() != EOF) {
    std::string word;
    if (stream.peek() == '"')
      stream >> std::quoted(word);
    else
      stream >> word;
    words.push_back(word);
  }
  return words;
}

}

Driver::Driver(Mirel::Program& game) : Game(game) {
  auto word = [](auto& words, size_t i) { return i < words.size() ? words[i] : std::string(); };
  Actions = {
      {"wait", [=, this](auto& w) { return Wait(word(w, 0)); }},
      {"tap", [=, this](auto& w) { return Tap(word(w, 0), 0.05f); }},
      {"hold", [=, this](auto& w) { return Tap(word(w, 0), 1); }},
      {"drag", [=, this](auto& w) { return Drag(word(w, 0), word(w, 1)); }},
      {"type", [=, this](auto& w) { return Type(word(w, 0)); }},
      {"back", [this](auto&) { return Back(); }},
      {"see", [=, this](auto& w) { return See(word(w, 0)); }},
      {"gone", [=, this](auto& w) { return Gone(word(w, 0)); }},
      {"pause", [this](auto&) { return Pause(true); }},
      {"resume", [this](auto&) { return Pause(false); }},
      {"restart", [this](auto&) { return Restart(); }},
      {"expect", [=, this](auto& w) { return word(w, 1) == "=" && Expect(word(w, 0), word(w, 2)); }},
      {"shot", [=, this](auto& w) { return Shoot(word(w, 0)); }},
      {"tree", [](auto&) { return bool(std::cout << Finder::Tree()); }},
      {"frames", [=, this](auto& w) { return Frames(std::atoi(word(w, 0).c_str())), true; }},
  };
}

void Driver::Add(std::string name, Action action) { Actions[std::move(name)] = std::move(action); }

bool Driver::Play(std::istream& script) {
  std::string line;
  while (std::getline(script, line)) {
    if (line.empty() || line[0] == '#') continue;
    bool done = Do(line);
    std::cout << (done ? "  ok    " : "  FAILED  ") << line << std::endl;
    if (done) continue;

    Shoot(Failures / "failed.png");
    std::ofstream(Failures / "failed.txt") << Finder::Tree();
    std::cout << "The screen is in " << (Failures / "failed.png").string() << " and failed.txt beside it." << std::endl;
    return false;
  }
  return true;
}

bool Driver::Do(const std::string& line) {
  auto words = Words(line);
  auto action = words.empty() ? Actions.end() : Actions.find(words[0]);
  if (action == Actions.end()) {
    std::cout << "There is no such command." << std::endl;
    return false;
  }
  words.erase(words.begin());
  return action->second(words);
}

void Driver::Frames(int count) {
  while (count-- > 0) Game.Running.Frame(Frame);
}

bool Driver::WaitFor(const std::function<bool()>& condition) {
  auto& engine = Game.Running;
  double game = engine.Time.RealTime();
  auto real = std::chrono::steady_clock::now();
  while (!condition()) {
    bool late = std::chrono::steady_clock::now() - real > RealLimit;
    if (late && (engine.IsPaused() || engine.Time.RealTime() - game > GameLimit)) return false;
    if (engine.Idle() != 0) std::this_thread::sleep_for(std::chrono::milliseconds(1));
    Frames(1);
  }
  return true;
}

bool Driver::Wait(const std::string& scene) {
  return WaitFor([&] {
    auto* active = Game.Running.Scenes.Active();
    return active && active->Name == scene;
  });
}

// Something that moves or lies under something else can't be tapped yet.
bool Driver::Tap(const std::string& what, float seconds) {
  Vec2 last{-1, -1};
  auto ready = [&] {
    auto* target = Finder::First(what);
    if (!target) return false;
    Vec2 at = Finder::PixelOf(*target);
    bool still = std::exchange(last, at) == at;
    for (auto* hit = TopmostAt(at); hit; hit = hit->Parent())
      if (hit == target || target->Parent() == hit || hit->Parent() == target->Parent()) return still;
    return false;
  };
  if (!WaitFor(ready)) return false;

  auto& input = Game.Running.Input;
  input.Press(1, PointerDevice::Touch, last);
  Frames(std::max(1, int(seconds / Frame)));
  input.Release(1, PointerDevice::Touch, last);
  Frames(1);
  return true;
}

bool Driver::Drag(const std::string& from, const std::string& to) {
  if (!WaitFor([&] { return Finder::First(from) && Finder::First(to); })) return false;

  constexpr int Steps = 12;
  Vec2 start = Finder::PixelOf(*Finder::First(from)), end = Finder::PixelOf(*Finder::First(to));
  auto& input = Game.Running.Input;
  input.Press(1, PointerDevice::Touch, start);
  for (int step = 1; step <= Steps; step++) {
    Frames(1);
    input.Move(1, PointerDevice::Touch, Lerp(start, end, float(step) / Steps));
  }
  Frames(2);
  input.Release(1, PointerDevice::Touch, end);
  Frames(1);
  return true;
}

bool Driver::Type(const std::string& text) {
  auto& input = Game.Running.Input;
  if (!WaitFor([&] { return bool(input.Focus()); })) return false;
  input.Type(text);
  Frames(1);
  return true;
}

bool Driver::Back() {
  Game.Running.Input.KeyDown({Key::Escape});
  Frames(1);
  Game.Running.Input.KeyUp(Key::Escape);
  Frames(1);
  return true;
}

bool Driver::See(const std::string& text) {
  return WaitFor([&] { return Finder::First(text) != nullptr; });
}

bool Driver::Gone(const std::string& text) {
  return WaitFor([&] { return Finder::First(text) == nullptr; });
}

bool Driver::Pause(bool paused) {
  Game.Running.SetPaused(paused);
  Frames(1);
  return true;
}

bool Driver::Restart() {
  Game.Restart();
  Frames(1);
  return true;
}

bool Driver::Expect(const std::string& name, const std::string& value) {
  auto found = Values.find(name);
  if (found == Values.end()) return false;
  if (WaitFor([&] { return found->second() == value; })) return true;
  std::cout << name << " is " << found->second() << std::endl;
  return false;
}

bool Driver::Shoot(const std::filesystem::path& file) {
  auto& engine = Game.Running;
  Stage::Redraw();
  Frames(1);
  while (engine.Pen->Unsettled()) Frames(1);
  return engine.Screen->Read().Save(file);
}

}
