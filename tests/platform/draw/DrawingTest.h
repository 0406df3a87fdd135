/*
 * Shares one hidden window and its painter among the tests of a suite. Draw paints into a new
 * surface of 200 by 100 and returns its pixels, and Expect compares single ones by color, with y
 * growing upwards.
 */
#pragma once
#include "platform/draw/Painter.h"
#include "platform/log/Log.h"

namespace Platform {

// Draws into a picture on white and looks at its pixels.
struct DrawingTest : testing::Test {
  static void SetUpTestSuite() {
    Window = Screen::Open({.Width = 200, .Height = 100, .Hidden = true});
    ASSERT_TRUE(Window);
    Brush = std::make_unique<Painter>(*Window);
  }
  static void TearDownTestSuite() {
    // The painter was built on the window and has to go before it.
    Brush.reset();
    Window.reset();
  }

  Pixels Draw(const std::function<void()>& draw) {
    Surface picture(200, 100);
    Brush->Begin(picture, Color::White);
    draw();
    Brush->End();
    return picture.Read();
  }

  struct Place {
    int X, Y;
    Color Paint;
    const char* What;
  };
  void Expect(const Pixels& seen, std::initializer_list<Place> places) {
    for (auto& [x, y, paint, what] : places) {
      Color found = seen.ColorAt(x, y);
      // The differences of the three channels are added up and may reach about 15 of 255; alpha
      // isn't compared.
      bool same = std::abs(found.R - paint.R) + std::abs(found.G - paint.G) + std::abs(found.B - paint.B) < 0.06f;
      EXPECT_TRUE(same) << what << ": " << found.Hex() << " in place of " << paint.Hex();
    }
  }

  // The log, as long as a test runs.
  std::vector<std::string> Said;
  Log::Listener Before = Log::ListenWith([this](LogType, std::string_view text) { Said.emplace_back(text); });
  // The listener points to this object, so it must not outlive it.
  ~DrawingTest() override { Log::ListenWith(Before); }

  static inline std::unique_ptr<Screen> Window;
  static inline std::unique_ptr<Painter> Brush;
  static constexpr Color Teal{0, 0.5f, 0.5f}, Dark{0, 0.25f, 0.25f}, Sand{0.9f, 0.8f, 0.7f}, Red{1, 0, 0};
};

}
