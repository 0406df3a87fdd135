#include "drive/TextFit.h"

#include "platform/frame/Engine.h"
#include "platform/layout/LinearLayout.h"
#include "platform/text/Letters.h"
#include "platform/ui/Box.h"
#include "platform/ui/Label.h"
#include "platform/ui/Mask.h"
#include "platform/ui/TextField.h"

namespace Drive {

namespace {

constexpr float Tolerance = 2;  // canvas units; a smaller difference isn't visible

// A font's lines are higher than its letters, so a text may exceed the room a little at the top and at the bottom.
bool IsLarger(const TextLayout& text, Vec2 room) {
  Vec2 size = text.Bounds().Size();
  return size.X > room.X + Tolerance || size.Y > room.Y + Tolerance + text.FontSize() / 2;
}

bool TearsAWord(const TextLayout& text) {
  auto characters = text.Characters();
  return std::ranges::any_of(text.Lines() | std::views::drop(1), [&](const TextLine& line) {
    return IsLetter(characters[line.First - 1].Letter) && IsLetter(characters[line.First].Letter);
  });
}

// Returns null if the label is in a list that scrolls, or isn't placed by a row or column.
const Node* BoxBelow(const Node& label) {
  for (const Node* node = &label; node->Parent(); node = node->Parent()) {
    const Node& parent = *node->Parent();
    if (parent.Find<Mask>() || !parent.Find<LinearLayout>()) return nullptr;
    if (parent.Find<Box>()) return &parent;
  }
  return nullptr;
}

const char* FaultOf(const Label& label) {
  const auto& text = label.Lines();
  Vec2 room = label.Owner().Place.Size();
  if (text.Lines().empty() || room.X <= 0 || room.Y <= 0) return nullptr;
  if (!label.Style().Wrap) return nullptr;  // a text field moves its text while the player types
  if (text.Cut()) return "is cut off";
  if (IsLarger(text, room)) return "runs out of its label";
  if (TearsAWord(text)) return "is torn within a word";
  if (auto* box = BoxBelow(label.Owner()); box && IsLarger(text, box->Place.Size())) return "runs out of its box";
  return nullptr;
}

void Gather(const Node& node, std::vector<std::string>& unfit) {
  bool mayBreakAnywhere = node.Name == "DebugOverlay" || node.Find<TextField>();
  if (!node.IsActive() || mayBreakAnywhere) return;
  if (auto* label = node.Find<Label>(); label && label->Working())
    if (auto* fault = FaultOf(*label)) unfit.push_back(fmt::format("{} {}: \"{}\"", node.Path(), fault, label->Text()));
  for (auto& child : node.Children()) Gather(*child, unfit);
}

}

std::vector<std::string> UnfitTexts() {
  std::vector<std::string> unfit;
  Gather(Engine::Current().Tree.Root(), unfit);
  return unfit;
}

void FailUnlessTextsFit() {
  if (auto unfit = UnfitTexts(); !unfit.empty()) Fail("{}", fmt::join(unfit, "\n"));
}

}
