#include "platform/draw/Painter.h"

namespace Platform {

struct PainterTest : testing::Test {
  // Starting the graphics takes longer than all tests here together.
  static void SetUpTestSuite() {
    Window = Screen::Open({.Width = 200, .Height = 100, .Hidden = true});
    ASSERT_TRUE(Window);
    Brush = std::make_unique<Painter>(*Window);
  }
  static void TearDownTestSuite() {
    Brush.reset();
    Window.reset();
  }

  // Draws on white and tells the colours at places, as people write them.
  Pixels Draw(const std::function<void()>& draw) {
    Surface picture(200, 100);
    Brush->Begin(picture, Color::White);
    draw();
    Brush->End();
    return picture.Read();
  }

  static inline std::unique_ptr<Screen> Window;
  static inline std::unique_ptr<Painter> Brush;
};

const Color Teal = *Color::Parse("0E8F7E"), Dark = *Color::Parse("0A6B5F"), Line = *Color::Parse("E4DCCB");

TEST_F(PainterTest, BoxHasCornersBorderAndLip) {
  auto seen = Draw(
      [] { Brush->Box({}, {20, 20, 100, 60}, {.Radius = 16, .Fill = Teal, .Border = {4, Line}, .Lip = {8, Dark}}); });
  struct {
    int x, y;
    Color color;
    const char* what;
  } places[] = {
      {21, 78, Color::White, "outside the rounded corner"},
      {70, 50, Teal, "the face"},
      {21, 50, Line, "the border"},
      {70, 15, Dark, "the lip"},
      {70, 11, Color::White, "below the lip"},
      {70, 21, Line, "the lower border"},
  };
  for (auto& [x, y, color, what] : places) EXPECT_EQ(seen.ColorAt(x, y).Hex(), color.Hex()) << what;
}

}
