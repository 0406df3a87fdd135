// What a player feels in each game. The aim stands above each measurement.
#include "Measuring.h"
#include "drive/Wayfinder.h"
#include "platform/ui/Label.h"

namespace Drive {

namespace {

void Open(Player& player, const GamePlayer& game) { player.Must(fmt::format("open {}", game.Name)); }

// No frame above 8 ms and no wait for the disk, from the first move to the last.
void SlowestFrame(benchmark::State& state, const GamePlayer& game) {
  for (auto _ : state) {
    Player player;
    Open(player, game);
    FrameTimes frames(player);
    player.Must("solve");
    frames.Report(state);
  }
}
const ForEachGame SlowestFrames("SlowestFrame", SlowestFrame);

// The frames that build the board, the result and home again. They lie under a fade.
void SlowestFrameBetweenScreens(benchmark::State& state, const GamePlayer& game) {
  for (auto _ : state) {
    Player player;
    FrameTimes frames(player);
    Open(player, game);
    for (auto* step : {"solve", "wait PuzzleComplete", "home"}) player.Must(step);
    frames.Report(state);
  }
}
const ForEachGame SlowestFramesBetweenScreens("SlowestFrameBetweenScreens", SlowestFrameBetweenScreens);

// No frame above 16 ms for the first visit to each tab.
void SlowestFrameBetweenTabs(benchmark::State& state) {
  for (auto _ : state) {
    Player player;
    FrameTimes frames(player);
    for (auto* tab : {"ShopTab", "HomeTab", "MissionsTab"}) {
      player.Tap(tab);
      player.Seconds(1);
    }
    frames.Report(state);
  }
}
BENCHMARK(SlowestFrameBetweenTabs)->Apply(Once);

// No frame above 8 ms for the list of games, dragged down and up.
void SlowestFrameOfScrollingHome(benchmark::State& state) {
  for (auto _ : state) {
    Player player;
    FrameTimes frames(player);
    for (auto* step : {"drag 50%,85% 50%,20%", "drag 50%,85% 50%,20%", "drag 50%,20% 50%,85%", "drag 50%,20% 50%,85%"})
      player.Must(step);
    frames.Report(state);
  }
}
BENCHMARK(SlowestFrameOfScrollingHome)->Apply(Once);

// Under 100 ms of work from the tap on a mode until the board is built. It is the game's first puzzle: the server has
// yet to make it, and no dictionary is loaded.
void TapToBoard(benchmark::State& state, const GamePlayer& game) {
  for (auto _ : state) {
    Player player;
    player.Tap(std::string(game.Name));
    Vec2 button = player.Aim("Regular");

    double process = ProcessMilliseconds(), thread = ThreadMilliseconds();
    player.TapAt(button);
    player.WaitForScene(std::string(game.Scene));
    player.Frames(2);
    state.SetIterationTime((ProcessMilliseconds() - process) / 1e3);
    state.counters["main_thread_ms"] = ThreadMilliseconds() - thread;
  }
}
const ForEachGame TapsToBoard("TapToBoard", TapToBoard);

int TimesShown(char sign) {
  int times = 0;
  for (auto* label : Engine::Current().Scenes.Active()->FindAllBelow<Label>()) {
    bool isClock = label->Text().contains(':');
    if (!isClock && label->Owner().IsActive()) times += int(std::ranges::count(label->Text(), sign));
  }
  return times;
}

// None if the game doesn't take this sign.
std::optional<int> FramesUntilShown(Player& player, char sign) {
  constexpr int MostFrames = 15;
  int before = TimesShown(sign);
  Engine::Current().Input.Type(std::string(1, sign));
  for (int frames = 1; frames <= MostFrames; frames++) {
    player.Frames(1);
    if (TimesShown(sign) > before) return frames;
  }
  return {};
}

const std::map<std::string_view, std::string> TileToTypeOn = {
    {"sudoku", "Tile-1-0"}, {"rungle", "Tile-1-0"}, {"tangle", "Tile-1"}};

// One frame.
void KeyToLetter(benchmark::State& state, const GamePlayer& game) {
  for (auto _ : state) {
    Player player;
    Open(player, game);
    if (auto tile = TileToTypeOn.find(game.Name); tile != TileToTypeOn.end()) player.Tap(tile->second);

    FrameTimes times(player);
    std::optional<int> frames;
    for (char sign : std::string_view("EAIOU2"))
      if (!frames) frames = FramesUntilShown(player, sign);
    times.Report(state);
    state.counters = {{"frames", frames.value_or(0)}};
    if (!frames) state.SetLabel("is played without keys");
  }
}
const ForEachGame KeysToLetter("KeyToLetter", KeyToLetter);

// No picture, and no work.
void TenIdleSeconds(benchmark::State& state, const GamePlayer& game) {
  for (auto _ : state) {
    Player player;
    Open(player, game);
    player.Seconds(5);
    FrameTimes times(player);
    int before = Engine::Current().PicturesDrawn;
    player.Seconds(10);
    times.Report(state);
    state.counters = {{"pictures", Engine::Current().PicturesDrawn - before}};
  }
}
const ForEachGame IdleSeconds("TenIdleSeconds", TenIdleSeconds);

}

}
