/*
 * Draws one FeedEntry into a row of the feed. Describe sets everything that depends on the entry,
 * because the same row shows different posts in turn and would otherwise keep parts of the last
 * one. The type of the post selects the icon and the colour behind it.
 */
#include "mirel/screens/social/feed/ProgressPostController.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "platform/time/WallClock.h"

namespace Mirel::Social {

namespace {

using enum Wire::FeedMessageActionType;

struct PostLook {
  std::string_view Icon, Wash;
};

PostLook LookOf(Wire::FeedMessageActionType type) {
  switch (type) {
    case ConquistaBadge: return {"badge-star", "brand-wash"};
    case MetaDiaria: return {"goal", "ok-wash"};
    case EstrelaDiaria: return {"star-gold", "coin-wash"};
    case MarcoChama: return {"flame-strong", "flame-wash"};
    // Any type without a case of its own gets the level-up look, so a new type still has a
    // picture.
    default: return {"level-up", "xp-wash"};
  }
}

}

// An age of 26 hours gives 1 day, and 90 minutes give 1 hour. If the device's clock is behind the
// post's date, the age is negative and 0 minutes are shown.
Words CalculatePostTime(TimeSpan age) {
  if (age.TotalDays() >= 1) return Filled(TextKey::day_abbreviation, age.Days());
  if (age.TotalHours() >= 1) return Filled(TextKey::hour_abbreviation, age.Hours());
  return Filled(TextKey::minutes_abbreviation, std::max(int(age.TotalMinutes()), 0));
}

void ProgressPostController::Describe(const FeedEntry& entry) {
  auto& post = entry.Post;
  Author.SetProfileInfo(post.Player);
  Time->SetText(CalculatePostTime(WallClock::UtcNow() - post.DateCreated));
  Message->SetText(post.Text);

  auto look = LookOf(post.Type);
  Patch->SetColor(DsColorComponent(look.Wash));
  Picture->Show(look.Icon, post.Type == ConquistaBadge ? post.Image : Wire::ImageModel());

  NumberOfLikes->SetText(std::to_string(post.Likes));
  NumberOfLikesGiven->SetText(std::to_string(post.Likes));
  // During UnderWay the button stays visible but can't be pressed; once the like is Given, Liked
  // takes its place.
  LikeButton->SetActive(entry.Like != FeedEntry::LikeState::Given);
  LikeButton->SetInteractable(entry.Like == FeedEntry::LikeState::Possible);
  Liked->SetActive(entry.Like == FeedEntry::LikeState::Given);

  // OffersFollow is fixed when the feed is built, so the button doesn't vanish as soon as the
  // player follows the author.
  FollowButton->SetActive(entry.OffersFollow);
  FollowButton->SetProfile(post.Player);
}

}
