/*
 * Checks the keyboard at two levels: the layout as data, by language, country and game, and the
 * live widget under touches. KeyboardOnStage puts a keyboard at the bottom of a page and collects
 * what its keys send. TypedBy turns step strings into finger events and returns the letters typed
 * since its last call, while fingers stay down until a step lifts them.
 */
#include "mirel/play/keyboard/KeyboardController.h"
#include "mirel/services/locale/PlayerLocale.h"
#include "platform/text/Culture.h"
#include "platform/text/Spelling.h"
#include "platform/text/Utf.h"
#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel::Play {

TEST(Keyboard, Layouts) {
  using enum KeyboardType;
  struct {
    const char *Language, *Country;
    KeyboardType Type;
    const char* Keys;
  } cases[] = {
      {"en", "us", Crosswords, "QWERTYUIOPASDFGHJKLZXCVBNM\b\t"},
      {"fr", "fr", Password, "AZERTYUIOPQSDFGHJKLMWXCVBN\b"},
      {"fr", "ca", Rungle, "QWERTYUIOPASDFGHJKLZXCVBNM"},
      {"es", "es", Cryptogram, "QWERTYUIOPASDFGHJKLÑZXCVBNM"},
      {"ru", "ru", Crosswords, "ЙЦУКЕНГШЩЗХФЫВАПРОЛДЖЭЯЧСМИТЬБЮ\b\t"},
  };
  for (auto [language, country, type, expected] : cases) {
    std::string keys;
    std::array<float, Keyboard::RowCount> covered{};
    for (auto& key : Keyboard(language, country, type).Keys) {
      keys += key.Char;
      // Adds up the touch widths of each row as parts of the whole width. Row 1 has to fill it;
      // row 2 may leave room but not go beyond.
      covered[key.Row] += key.Touch.Right - key.Touch.Left;
    }
    EXPECT_EQ(keys, expected);
    EXPECT_NEAR(covered[1], 1, 0.001f) << language;
    EXPECT_LT(covered[2], 1.001f) << "keys overlap in " << language;
  }
  EXPECT_THROW(Keyboard("ES", "es", Password), std::invalid_argument);
  EXPECT_THROW(Keyboard("en", "us", Unknown), std::logic_error);
}

TEST(Keyboard, HasJustTheKeysThatAnswersAreSpelledWith) {
  for (auto language : Locale::LocalLanguages) {
    Spelling spelling(language);
    auto keys = Keyboard(std::string(language), "", KeyboardType::Rungle).Alphabet();
    // The range spans Latin and Cyrillic letters. Each one that answers need is struck from the
    // keys exactly once, so a missing key, a double one or one left over fails.
    for (char32_t letter = U'a'; letter <= U'ё'; letter++) {
      if (!spelling.HasKey(letter)) continue;
      auto capital = spelling.Culture.Upper(ToUtf8(letter));
      EXPECT_EQ(std::erase(keys, capital), 1u) << language << " lacks " << capital;
    }
    EXPECT_EQ(keys, std::vector<std::string>()) << language;
  }
}

struct KeyboardOnStage : WidgetStage {
  KeyboardOnStage() {
    Page.Add<Column>(Column::Options{.ChildAlignment = Align::Bottom, .ExpandWidth = true});
    Keys = KeyboardController::Add(Page);
    Keys->Setup({"en", "us", KeyboardType::Password});
    Keys->KeyPressed.Subscribe(*Keys, [this](const Keycap& key) { Typed += key.Char; });
    Frames(2);
  }

  Vec2 PixelOf(char key) {
    if (key == '^') return Running.ScreenSize * 0.5f;
    return Camera::Main()->ToScreen(Keys->GetControllerForKey(std::string(1, key)).Place().Position());
  }

  // Steps of three signs: the finger, what it does (v down, > slides, ^ up), and where: on a key, or ^ above them all.
  std::string TypedBy(std::string_view steps) {
    for (std::size_t i = 0; i < steps.size(); i += 4) {
      int finger = steps[i] - '0';
      Vec2 pixel = PixelOf(steps[i + 2]);
      if (steps[i + 1] == 'v') Running.Input.Press(finger, PointerDevice::Touch, pixel);
      if (steps[i + 1] == '>') Running.Input.Move(finger, PointerDevice::Touch, pixel);
      if (steps[i + 1] == '^') Running.Input.Release(finger, PointerDevice::Touch, pixel);
    }
    // Empties Typed, so that the next steps start from nothing.
    return std::exchange(Typed, "");
  }

  Ref<KeyboardController> Keys;
  std::string Typed;
};

TEST_F(KeyboardOnStage, TypesWhatTheFingersLeave) {
  // A key types when its finger lifts, and the place of lifting decides. With two fingers down,
  // the first one's key comes out before the second slides or lifts, so 2>O already types the Q.
  // The fifth row lifts the fingers that the fourth left down, so the rows must stay in order.
  struct {
    const char *Steps, *Typed;
  } cases[] = {
      {"1vA 1^A", "A"}, {"1vA 1>S 1^S", "S"},      {"1vA 1>^ 1^^", ""},           {"1vQ 2vP 2>O", "Q"},
      {"1^Q 2^O", "O"}, {"1vQ 2vP 2^P 1^Q", "QP"}, {"1vQ 2vP 1>W 1^W 2^P", "WP"},
  };
  for (auto [steps, typed] : cases) EXPECT_EQ(TypedBy(steps), typed) << steps;
}

TEST_F(KeyboardOnStage, OnlyEnabledKeysType) {
  Keys->DisableKeyboard();
  Keys->EnableKey("a");
  Keys->Tap("b");
  Keys->Tap("a");
  Keys->Tap("ß");
  // One A comes from the tap and one from the touch. The disabled b types nothing, nor does a tap
  // on a letter without a key.
  EXPECT_EQ(TypedBy("1vB 1^B 1vA 1^A"), "AA");
  EXPECT_THROW(Keys->EnableKey("ß"), std::logic_error);
}

}
