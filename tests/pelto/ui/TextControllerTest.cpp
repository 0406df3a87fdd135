/*
 * Checks that a TextController translates its key anew when its page becomes active, unless
 * another text was set in between.
 */
#include "pelto/ui/TextController.h"

#include "pelto/design/DesignSystemManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/frame/Engine.h"

namespace Pelto {

TEST(TextController, SaysItsKeyAgain) {
  Engine running;
  DesignSystemManager design{ASSETS "/design"};
  // Translate is shared by the whole program, so the old one is put back at the end.
  auto before = std::exchange(Words::Translate, [](TextKey key) { return NameOf(key) + " {0}"; });
  auto& page = running.Tree.Root().AddChild("Page");
  page.SetActive(false);
  auto& asKey = page.AddChild("Key").Add<TextController>("plain", TextKey::level_name);
  auto& asText = page.AddChild("Text").Add<TextController>("plain", TextKey::level_name);
  auto& asOther = page.AddChild("Other").Add<TextController>();
  // Sets the text the way code does that only knows the Label.
  Label& unaware = asText;
  unaware.SetText("Mirel");
  asOther.SetTextKey(TextKey::ok_label);
  asOther.SetVariables(7);

  Words::Translate = [](TextKey key) { return "Das ist " + NameOf(key) + " {0}"; };
  page.SetActive(true);
  running.Frame(0);
  EXPECT_EQ(asKey.Text(), "Das ist level_name {0}");
  EXPECT_EQ(asText.Text(), "Mirel");
  EXPECT_EQ(asOther.Text(), "Das ist ok_label 7");

  asText.SetVariables("three", 4);
  // SetVariables returns to the key, and the 4 has no place in the text.
  EXPECT_EQ(asText.Text(), "Das ist level_name three");
  Words::Translate = before;
}

}
