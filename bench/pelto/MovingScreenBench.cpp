/*
 * Times frames of screens built with the framework: 300 looping tiles, the same tiles appearing,
 * and a scrolling list. Each benchmark makes a Page, which owns the engine and a hidden window,
 * and builds its content below the root. It then runs frames with a fixed step of 0.016 seconds,
 * so the animations advance equally far in every round, however long a frame takes.
 */
#include <benchmark/benchmark.h>

#include "pelto/animation/Kinorations.h"
#include "pelto/design/DesignSystemManager.h"
#include "pelto/lists/RecyclableScrollRect.h"
#include "pelto/ui/TextController.h"
#include "platform/draw/Screen.h"
#include "platform/files/ProgramFolders.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"

namespace Pelto {

namespace {

// A window that nobody sees; the pictures are made all the same.
struct Page {
  // The order matters: Root refers to the tree inside Running, so the engine has to be constructed
  // first.
  Engine Running{Screen::Open({.Title = "measure", .Width = 600, .Height = 1080, .Hidden = true})};
  DesignSystemManager Design{ProgramFolders::Find("measure").Assets / "design"};
  Node& Root = Running.Tree.Root();

  Page() { Root.AddChild("Camera").Add<Camera>(); }
  void Build(const std::function<void(Builder&)>& author) {
    Root.BuildBelow([&] {
      auto sheet = Builder(Root).Sheet();
      author(sheet);
    });
    // Ten frames, 0.16 seconds of the engine's time, let the new content start and settle before
    // anything is timed.
    for (int i = 0; i < 10; i++) Running.Frame(0.016f);
  }
};

// Tiles with their letters, each with a life of its own.
std::vector<Kinorator*> AddTiles(Builder& ui, int count) {
  std::vector<Kinorator*> tiles;
  auto grid = ui.Filling("Grid").Grid({.CellSize = {28, 28}, .Spacing = {2, 2}});
  for (int i = 0; i < count; i++) {
    auto tile = grid.Child("Tile").Boxed("tile");
    // The letters start again after Z: tile 25 has Z and tile 26 has A.
    tile.Letter("letter", std::string(1, char('A' + i % 26)));
    // Each of the four idle timelines lasts one second, such as 0.4 and 0.6 for the position, so
    // they loop in step.
    tiles.push_back(
        &tile.Animated({.Intro = PopIn(),
                        .Idle = Kinoration{Timeline(DataType::AnchoredPositionY).To(9, 0.4f).To(0, 0.6f),
                                           Timeline(DataType::Scale).To({1.2f, 1.2f}, 0.5f).To({1, 1}, 0.5f),
                                           Timeline(DataType::Rotation).To(20, 0.5f).To(0, 0.5f),
                                           Timeline(DataType::Fade).To(0.5f, 0.5f).To(1, 0.5f)}
                                    .Loop()}));
  }
  return tiles;
}

void AFrameOfAnimatedTiles(benchmark::State& state) {
  Page page;
  std::vector<Kinorator*> tiles;
  page.Build([&](Builder& ui) { tiles = AddTiles(ui, 300); });
  for (auto* tile : tiles) tile->PlayAnimation(KinorationPreset::Idle);
  for (auto _ : state) page.Running.Frame(0.016f);
}
BENCHMARK(AFrameOfAnimatedTiles)->Unit(benchmark::kMillisecond);

// From nothing to the first picture in which all of them are on their way in.
void AnimatedTilesAppear(benchmark::State& state) {
  Page page;
  for (auto _ : state) {
    page.Root.BuildBelow([&] {
      auto sheet = Builder(page.Root).Sheet();
      for (auto* tile : AddTiles(sheet, 300)) tile->PlayOnStart = true;
    });
    page.Running.Frame(0.016f);
    // The sheet just built is the root's last child. Without its removal every round would draw
    // 300 tiles more than the one before. Building and removing are both part of the measured
    // time.
    page.Root.Children().back()->Destroy();
  }
}
BENCHMARK(AnimatedTilesAppear)->Unit(benchmark::kMillisecond);

struct Row : ICell {
  Ref<TextController> Name;
};

// Supplies the list with its number of rows and writes the text of a row when the list asks for an
// index.
class Rows : public RecyclableScrollController<Row> {
public:
  explicit Rows(int count) : Count(count) {}

private:
  int GetItemCount() const override { return Count; }
  void SetCell(Row& row, int index) override { row.Name->SetText(fmt::format("Row {}", index)); }
  void Started() override { Init(); }

  int Count;
};

// Down and up again, a third of a row in every frame.
void AFrameOfAScrollingList(benchmark::State& state) {
  Page page;
  RecyclableScrollRect* list;
  page.Build([&](Builder& ui) {
    ui.Add<Column>(Column::Options{.ExpandWidth = true});
    list = &ui.List(Template<Row>([](Builder& cell) -> Row& {
                      auto box = cell.Row({.Padding = Margins::Of(20, 0)}).Boxed("card");
                      auto& row = box.Add<Row>();
                      row.Name = box.Text("strong", "", {.Grow = 1});
                      box.Icon("star-gold", 30);
                      return row;
                    }),
                    {.CellSize = {0, 70}, .Spacing = 10});
    // The controller gets its list here, while Build is still running the author's function and
    // before its ten frames.
    ui.Add<Rows>(int(state.range(0))).RecyclableScrollRect = *list;
  });
  auto& content = list->Content->Place;
  // A row of 70 and its spacing of 10 make 80 units, of which 27 are a third.
  float step = 27;
  for (auto _ : state) {
    float next = content.AnchoredPosition().Y + step;
    if (next < 0 || next > content.Size().Y - 1080) step = -step;
    content.SetAnchoredPosition({0, std::max(next, 0.0f)});
    page.Running.Frame(0.016f);
  }
}
// Two lengths, 50 and 10,000 rows, show whether the cost of a frame grows with the list.
BENCHMARK(AFrameOfAScrollingList)->Arg(50)->Arg(10'000)->Unit(benchmark::kMillisecond);

}

}
