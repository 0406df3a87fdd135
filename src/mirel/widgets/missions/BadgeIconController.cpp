#include "mirel/widgets/missions/BadgeIconController.h"

#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/images/RemotePicture.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Missions {

namespace {

struct Tag {
  BadgeType Type;
  std::string_view Icon, Color;
  TextKey Label;
};

constexpr Tag Tags[] = {
    {BadgeType::HiddenFixedMission, "eye-off", "secret", TextKey::sticker_label_hidden},
    {BadgeType::SeasonalCommonMission, "clock", "xp", TextKey::sticker_label_common},
    {BadgeType::SeasonalSpecialMission, "sparkle", "hard", TextKey::sticker_label_special},
    {BadgeType::SeasonalInfluencerMission, "sparkle", "hard", TextKey::sticker_label_special},
};

// Returns null both for no badge and for a type that has no entry in Tags, so callers need one
// check. The pointer leads into the static table and stays valid.
const Tag* TagOf(const std::optional<Badge>& badge) {
  if (!badge) return nullptr;
  const auto* tag = std::ranges::find(Tags, badge->Type, &Tag::Type);
  return tag == std::end(Tags) ? nullptr : tag;
}

struct Look {
  std::string StandIn = "badge-star", Color = "xp";
};

// The look depends on the first word of the badge's identifier, such as "sudoku-2".
Look LookOf(const Badge& badge) {
  static const std::map<std::string, Look> others{
      {"flame", {"badge-flame", "flame"}},     {"calendar", {"badge-calendar", "hard"}},
      {"friends", {"badge-friends", "brand"}}, {"group", {"badge-friends", "brand"}},
      {"invite", {"badge-friends", "ok"}},     {"likes", {"badge-friends", "connected"}},
      {"hard", {"badge-star", "hard"}},
  };
  // Without a hyphen, find returns npos and substr keeps the whole identifier.
  auto family = badge.InternalName.substr(0, badge.InternalName.find('-'));
  // A game's name comes first: if "sudoku" is among the game facts, "sudoku-2" gives the picture
  // "badge-sudoku" and the colour "sudoku".
  if (std::ranges::count(AllGameFacts(), family, &GameFacts::Name)) return {"badge-" + family, family};
  if (others.contains(family)) return others.at(family);
  return badge.Type == BadgeType::HiddenFixedMission ? Look{.StandIn = "badge-hidden"} : Look{};
}

}

std::string ColorOf(const std::optional<Badge>& badge) {
  // The tag's colour wins over the identifier's: a hidden mission's "flame-3" is "secret", not
  // "flame".
  if (const auto* tag = TagOf(badge)) return std::string(tag->Color);
  return badge ? LookOf(*badge).Color : Look().Color;
}

BadgeIconController& BadgeIconController::Add(Builder& ui, float size) {
  auto place = ui.Child("Badge", {size, size});
  auto& icon = place.Add<BadgeIconController>();
  icon.picture_ = RemotePicture::Add(place, size);
  icon.picture_->Place().Fill();
  return icon;
}

void BadgeIconController::Init(const std::optional<Badge>& badge) {
  picture_->Owner().SetActive(badge.has_value());
  if (badge) picture_->Show(LookOf(*badge).StandIn, {badge->ImageUrl});
}

BadgeTagController& BadgeTagController::Add(Builder& ui, bool withText) {
  auto row = ui.Row({.Height = 28, .Spacing = 5, .Padding = Margins::Of(withText ? 10 : 6, 0), .Stretch = false});
  auto& tag = row.Named("Tag").Boxed("tag").Add<BadgeTagController>();
  tag.icon_ = row.Icon("clock", 16, "card");
  if (withText) tag.text_ = row.Text("tag", "", {.Color = "card"});
  return tag;
}

void BadgeTagController::SetLayout(const std::optional<Badge>& badge) {
  const auto* tag = TagOf(badge);
  Owner().SetActive(tag != nullptr);
  if (!tag) return;

  Find<DsImageSolid>()->SetColor(DsColorComponent(tag->Color));
  icon_->SetSprite(DsImageComponent(tag->Icon));
  icon_->SetColor("card");
  // text_ is null when the tag was added without text.
  if (text_) text_->SetTextKey(tag->Label);
}

}
