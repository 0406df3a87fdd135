/*
 * Steers from whatever screen is open to a goal by pressing one thing after another. Reach presses
 * only if the screen is the same after half a second. TryNextWay then picks by the number of
 * earlier visits to the same situation, so a screen that comes back gets another press. The counts
 * live as long as the Wayfinder.
 */
#include "drive/Wayfinder.h"

#include "mirel/play/board/Board.h"
#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/scene/Canvas.h"

namespace Drive {

namespace {

constexpr int MostAttempts = 300;

std::string Situation() {
  auto text = Finder::ActiveScene();
  for (auto* control : Finder::Controls()) text += "\n" + control->Path();
  return text;
}

std::vector<Node*> ReachableTiles() {
  std::vector<Node*> tiles;
  for (auto* board : Engine::Current().Tree.Root().FindAllBelow<Mirel::Play::Board>())
    for (auto& piece : board->Content().Children())
      if (piece->Name.starts_with("Tile-") && Finder::ObstacleTo(*piece).empty()) tiles.push_back(piece.get());
  return tiles;
}

}

void Wayfinder::Reach(const std::string& goalName, const std::function<bool()>& isReached, double staysSeconds) {
  for (int attempt = 0; attempt < MostAttempts; attempt++) {
    if (Stays(isReached, staysSeconds)) return;

    auto before = Situation();
    bool arrived = driver_.WaitFor(isReached, /*seconds=*/0.5);
    if (!arrived && !MustWait() && Situation() == before) TryNextWay();
  }
  Fail("There is no way to {}. The scene is {}.", goalName, Finder::ActiveScene());
}

bool Wayfinder::Stays(const std::function<bool()>& condition, double seconds) {
  // The wait is for the opposite, so its success means that the condition broke.
  return !driver_.WaitFor(std::not_fn(condition), seconds);
}

void Wayfinder::TryNextWay() {
  std::vector<Node*> ways;  // null stands for the back button
  for (auto& name : Preferred)
    if (auto* node = Finder::Reachable(name)) ways.push_back(node);
  auto controls = Finder::Controls();
  // Players don't have the developer's tools.
  std::erase_if(controls, [](Node* control) { return control->Path().contains("Debug"); });
  // Controls A and B without a preferred one give back, B, back, A, so visit 3 presses A and visit
  // 5 presses B again.
  for (auto* control : std::views::reverse(controls)) ways.insert(ways.end(), {nullptr, control});

  // With nothing to press, the game is usually loading. Going back could cancel that, so it is tried late.
  constexpr int VisitsBeforeBack = 20;
  int visit = visits_[Situation()]++;
  // Visits 0 to 18 do nothing, and visit 19 goes back.
  if (ways.empty() && visit % VisitsBeforeBack != VisitsBeforeBack - 1) return;

  // A game may be waiting until a tile is chosen, and ignore everything else.
  constexpr int VisitsBeforeTiles = 30;
  // Tiles get the even visits from 30 on, and the other ways keep the odd ones. With 4 tiles,
  // visit 30 taps tile 3 and visit 32 taps tile 0.
  if (visit >= VisitsBeforeTiles && visit % 2 == 0)
    if (auto tiles = ReachableTiles(); !tiles.empty())
      return driver_.TapAt(Finder::PixelOf(*tiles[std::size_t(visit / 2) % tiles.size()]));

  auto* way = ways.empty() ? nullptr : ways[std::size_t(visit) % ways.size()];
  if (way)
    driver_.TapAt(Finder::PixelOf(*way));
  else
    driver_.Back();
}

bool IsUncovered(std::string_view name) {
  auto& engine = Engine::Current();
  auto* scene = engine.Scenes.Active();
  if (!scene || scene->Name != name) return false;

  auto* hit = TopmostAt(engine.ScreenSize * 0.5f);
  auto* canvas = hit ? hit->FindAbove<Canvas>() : nullptr;
  if (!canvas) return true;
  auto own = scene->FindAllBelow<Canvas>();
  // Only a canvas of this scene in the default layer leaves it uncovered. One of its own canvases
  // in a higher layer counts as a cover.
  return canvas->Layer() == SortingLayer::Default && std::ranges::count(own, canvas) > 0;
}

}
