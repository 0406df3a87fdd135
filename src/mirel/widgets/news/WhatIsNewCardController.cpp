/*
 * Fills a news card from one message: image, title, category tag and an action button. Two helpers
 * work out the look of the tag and the link, and the button passes the link to the caller's
 * callback instead of opening it itself.
 */
#include "mirel/widgets/news/WhatIsNewCardController.h"

#include "mirel/widgets/controls/Verbatim.h"
#include "mirel/widgets/images/LazyImageController.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/text/Text.h"
#include "wire/Content.h"

namespace Mirel::News {

namespace {

struct TagLook {
  TextKey Text;
  const char* Color;
};

TagLook LookOf(Wire::NewsTag tag) {
  using enum Wire::NewsTag;
  switch (tag) {
    case Updates: return {TextKey::whatsnew_tag_updates, "brand-wash"};
    case TechnicalIssues: return {TextKey::whatsnew_tag_technicalissues, "bad-wash"};
    case Events: return {TextKey::whatsnew_tag_events, "coin-wash"};
    case Community: return {TextKey::whatsnew_tag_community, "hard-wash"};
    case General: return {TextKey::whatsnew_tag_general, "xp-wash"};
    // A tag value that has no case gets its own label but the colour of General.
    default: return {TextKey::whatsnew_tag_unknown, "xp-wash"};
  }
}

std::string LinkOf(const Wire::NewsMessageModel& item) {
  bool hasLink =
      item.Action == Wire::NewsActionType::ExternalUrl && item.ActionParameters && !item.ActionParameters->empty();
  // Takes the first parameter's value, whatever its key is. An empty result means no link, and
  // Init then hides the button.
  return hasLink ? item.ActionParameters->begin()->second : "";
}

}

void WhatIsNewCardController::Init(const Wire::NewsMessageModel& item,
                                   std::function<void(const std::string&)> onAction) {
  Image->Init(item.Image.Url.value_or(""), /*selfDestruct=*/false);
  Image->Owner().Parent()->SetActive(item.Image.Url.has_value());
  Title->SetText(Verbatim(item.Title));

  auto look = LookOf(item.Category);
  TagText->SetTextKey(look.Text);
  Tag->SetColor(DsColorComponent(look.Color));

  auto url = LinkOf(item);
  ActionButton->SetActive(!IsBlank(url));
  // url is copied, since item is only a reference and may be gone when the player clicks.
  ActionButton->SetClick([onAction, url] { onAction(url); });
}

}
