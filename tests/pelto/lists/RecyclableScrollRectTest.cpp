/*
 * Scrolls, resizes and reloads recycled lists of up to 12,000 rows and checks after every frame
 * that the visible part has no hole. Show builds a page with a list and its data source; Frame
 * then advances the engine and probes the window along a line. Rows note which item they hold and
 * how often they were filled, which gives away empty rows and needless refills.
 */
#include "pelto/lists/RecyclableScrollRect.h"

#include "pelto/design/DesignSystemManager.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

namespace {

struct Row : ICell {
  int Item = -1, Filled = 0;
};

const Template<Row> RowTemplate = [](Builder& ui) -> Row& { return ui.Child("Row").Boxed("card").Add<Row>(); };

struct Rows : RecyclableScrollController<Row> {
  int Count = 0;
  int GetItemCount() const override { return Count; }
  void SetCell(Row& row, int item) override {
    row.Item = item;
    row.Filled++;
  }
  using RecyclableScrollController::Init;
};

// A list on a page of 600 × 1080, watched in every frame.
struct LongLists : testing::Test {
  Engine Running;
  DesignSystemManager Design{ASSETS "/design"};
  Node& Canvas = Running.Tree.Root().AddChild("Canvas");
  Rows* Source = nullptr;
  RecyclableScrollRect* List = nullptr;

  LongLists() {
    Running.Tree.Root().AddChild("Camera").Add<Camera>();
    Canvas.Add<Platform::Canvas>();
  }

  // List and Source point into the page built last; each call destroys the former page with them.
  // The source needs its list and count before Init.
  void Show(const CellLayout& layout, int count) {
    Canvas.DestroyChildren();
    Canvas.BuildBelow([&] {
      auto page = Builder(Canvas).Filling("Page");
      page.Add<Column>(Column::Options{.ExpandWidth = true});
      List = &page.List(RowTemplate, layout);
      Source = &page.Add<Rows>();
      Source->RecyclableScrollRect = List;
      Source->Count = count;
    });
    Source->Init();
    Frame();
  }

  // Rows at rest are found as well, so callers ask Working() for those in use.
  std::vector<Row*> Pool() const { return Canvas.FindAllBelow<Row>(); }

  // All along a line across the window there are rows.
  void Frame() {
    Running.Frame(1 / 60.0f);
    Rect window = List->Viewport->Place.WorldArea(), content = List->Content->Place.WorldArea();
    auto pool = Pool();
    // A point between two rows counts as covered, so rows are widened by the spacing plus one
    // unit, scaled as the canvas is.
    float gap = (List->Layout().Spacing + 1) * Canvas.Place.Scale().X;
    for (int i = 0; i <= 20; i++) {
      float way = (float(i) + 0.5f) / 21;
      // The points run along a diagonal, from 0.5 / 21 to 20.5 / 21 of the way, so one probe
      // serves vertical and horizontal lists.
      Vec2 point = window.Min() + window.Size() * Vec2{way, 1 - way};
      if (!content.Contains(point) || Source->Count == 0) continue;
      bool shown = std::ranges::any_of(pool, [&](auto* row) {
        return row->Working() && row->Item >= 0 && row->Item < Source->Count &&
               row->Place().WorldArea().Grown(gap).Contains(point);
      });
      // ASSERT leaves only this method; Run and the longer test ask HasFatalFailure to stop as
      // well.
      ASSERT_TRUE(shown) << "nothing at " << point.X << ", " << point.Y;
    }
  }
  void Run(int frames) {
    while (frames-- > 0 && !HasFatalFailure()) Frame();
  }

  void Fling(Vec2 from, Vec2 to) {
    auto& input = Running.Input;
    input.Press(1, PointerDevice::Touch, from);
    for (int i = 1; i <= 4; i++) {
      input.Move(1, PointerDevice::Touch, Lerp(from, to, float(i) / 4));
      Frame();
    }
    input.Release(1, PointerDevice::Touch, to);
  }
};

}

TEST_F(LongLists, NeverShowAnEmptyRow) {
  CellLayout layouts[] = {{.CellSize = {0, 80}},
                          {.CellSize = {100, 120}, .Segments = 3},
                          {.CellSize = {90, 0}, .Direction = DirectionType::Horizontal},
                          {.CellSize = {80, 80}, .Segments = 4, .Direction = DirectionType::Horizontal}};
  for (auto& layout : layouts) {
    Show(layout, 12'000);
    bool down = layout.Direction == DirectionType::Vertical;
    // Dragging from start to end moves on through the items: y from 100 to 1000, or x from 580 to
    // 20.
    Vec2 end = down ? Vec2{300, 1000} : Vec2{20, 500}, start = down ? Vec2{300, 100} : Vec2{580, 500};
    for (int i = 0; i < 5; i++) Fling(start, end), Run(10);
    Run(60);
    EXPECT_GT((List->Content->Place.AnchoredPosition()).Length(), 2000);
    for (int i = 0; i < 8; i++) Fling(end, start), Run(10);  // beyond its beginning, and back
    Run(200);
    for (int index : {11'999, 0, 5'000, 5'003, 70}) {
      List->SnapToIndex(index);
      Frame();
      EXPECT_TRUE(List->IsIndexVisible(index));
    }
    // Unlike SnapToIndex, which is checked after a single frame, this gets 30 frames to arrive.
    List->ScrollToIndex(9'000);
    Run(30);
    EXPECT_TRUE(List->IsIndexVisible(9'000));

    auto before = Pool().size();
    for (Vec2 size : {Vec2{1200, 1080}, {600, 2000}, {500, 700}, {600, 1080}}) {
      Running.Resize(size);
      Frame();
    }
    EXPECT_LT(before, 100);
    if (HasFatalFailure()) return;
  }
}

TEST_F(LongLists, BuildNoMoreThanCanBeSeen) {
  // A row takes 90 + 10 units, so a page of 1080 can touch 12 rows at most; 13 leaves room for one
  // more.
  struct {
    int count;
    size_t most;
  } cases[] = {{0, 0}, {3, 3}, {50, 13}, {10'000, 13}};
  for (auto& [count, most] : cases) {
    Show({.CellSize = {0, 90}, .Spacing = 10, .ContentStartMargin = 10, .ContentEndMargin = 20}, count);
    Run(3);
    EXPECT_LE(Pool().size(), most) << count;
    // Three rows need 3 × 90 + 2 × 10 + 10 + 20 = 320; an empty list keeps its two margins, 10 +
    // 20.
    EXPECT_NEAR(List->Content->Place.Size().Y, count ? float(count) * 100 + 20 : 30, 1);
    if (count) EXPECT_NEAR(Pool()[0]->Place().AnchoredPosition().Y, -55, 0.01f);
  }

  int filled = 0;
  for (auto* row : Pool()) filled += row->Filled;
  Run(10);
  for (auto* row : Pool()) filled -= row->Filled;
  EXPECT_EQ(filled, 0);  // an idle list asks for nothing
}

TEST_F(LongLists, FollowTheirData) {
  Show({.CellSize = {0, 100}}, 500);
  List->SnapToIndex(400);
  Frame();
  // The count changes first, then ReloadData. The list stands at item 400, which no longer exists,
  // and must return to the top.
  Source->Count = 2;
  List->ReloadData();
  Frame();
  EXPECT_EQ(List->Content->Place.AnchoredPosition(), Vec2());
  EXPECT_EQ(std::ranges::count_if(Pool(), [](auto* row) { return row->Working(); }), 2);

  Source->Count = 0;
  List->ReloadData();
  Frame();
  EXPECT_EQ(std::ranges::count_if(Pool(), [](auto* row) { return row->Working(); }), 0);
}

TEST_F(LongLists, ReportTheirCellsToThoseWhoSubscribeAfterTheCall) {
  Show({.CellSize = {0, 80}}, 30);
  int reports = 0;
  // The report must come in a later frame, not within ReloadData, or this subscriber would miss
  // it.
  List->ReloadData();
  List->OnInitialized.Subscribe([&] { reports++; });
  Run(3);
  EXPECT_EQ(reports, 1);
}

}
