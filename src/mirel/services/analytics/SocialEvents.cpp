/*
 * Reports social actions, such as opening the social tab, liking a post, following and sharing, as
 * analytics events. Each method passes an event name equal to its own name to Track, along with
 * the event's fields if it has any. Enum values become text through MemberName or ToEventName on
 * the way, and the Facebook group's origin becomes a number.
 */
#include "mirel/services/analytics/EventWords.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/values/MemberName.h"
#include "pelto/analytics/AnalyticsEvent.h"
#include "platform/text/Culture.h"

namespace Mirel::Analytics {

namespace {

// Case doesn't matter: "Home" gives 0 and "Puzzle_Complete" gives 1. Other text, the empty one
// included, throws, so a new origin needs its own branch here before a caller may pass it.
int GroupInvitationOrigin(std::string_view origin) {
  auto place = Culture::Invariant().Lower(origin);
  if (place == "home") return 0;
  if (place == "puzzle_complete") return 1;
  throw std::logic_error(std::string(origin) + " não implementada");
}

}

void MirelAnalyticsService::tab_social_open(TabPageIdentifier origin, TabPageIdentifier subtab) {
  Track("tab_social_open", {{"origin_tab", MemberName(origin)}, {"subtab", MemberName(subtab)}});
}

void MirelAnalyticsService::post_liked(DateTime when, bool verified, Guid ownerId, Wire::FeedMessageActionType type,
                                       int piggyBankCoins) {
  // "achievement_id" carries the event name of the action type.
  Track("post_liked", {{"post_date", when.ToString("G")},
                       {"post_verified", verified},
                       {"post_owner", ownerId},
                       {"achievement_id", ToEventName(type)},
                       {"pig_coins", piggyBankCoins}});
}

void MirelAnalyticsService::follow_friend(FollowOrigin origin, Guid followedId) {
  Track("follow_friend", {{"follow_origin", ToEventName(origin)}, {"followed_id", followedId}});
}

void MirelAnalyticsService::unfollow_friend(Guid followedId) {
  Track("unfollow_friend", {{"followed_id", followedId}});
}

void MirelAnalyticsService::suggested_friend(Text names) { Track("suggested_friend", {{"suggested_friends", names}}); }

void MirelAnalyticsService::modal_edit_profile_confirmed(bool nicknameEdited, bool avatarEdited) {
  Track("modal_edit_profile_confirmed", {{"edit_nickname", nicknameEdited}, {"edit_avatar", avatarEdited}});
}

void MirelAnalyticsService::modal_social_onboarding_clicked() { Track("modal_social_onboarding_clicked"); }

void MirelAnalyticsService::share_button_click(ShareOrigin origin) {
  Track("share_button_click", {{"origin", MemberName(origin)}});
}

void MirelAnalyticsService::modal_facebook_group_appeared(bool accepted, Text origin) {
  // The fields are built before Track is called, so an origin that throws sends no event at all.
  Track("modal_facebook_group_appeared",
        {{"feedback_push", accepted ? "accepted" : "closed"}, {"origin", GroupInvitationOrigin(origin)}});
}

}
