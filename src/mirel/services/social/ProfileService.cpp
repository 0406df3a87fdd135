/*
 * Talks to the server about the player's own profile, other players, follows and avatars, and
 * keeps a local copy of the own profile. SetCurrentFollowers supplies the follower count and the
 * stored history, and GetMyProfile later replaces the count with the profile's own. Creating and
 * updating a profile share UpdateCall. Follow and Unfollow share followCalls_, so a player has at
 * most one such call open. Fetching the followers brings the history level with the profile, which
 * is how HasNewFollowers is turned off again.
 */
#include "mirel/services/social/ProfileService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/social/FollowerCountHistory.h"
#include "pelto/database/SaveLater.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Social {

using Analytics::MirelAnalyticsService;
using Wire::MirelApiEndpoint;

void ProfileService::SetCurrentFollowers(int count) {
  // UpdateFollowerHistory compares against this record, so it has to be loaded before the
  // followers are fetched. Until then HasNewFollowers returns false.
  followerCountHistory_ = FirstOrNewLater<FollowerCountHistory>(Utils.Database);
  currentFollowers_ = count;
}

Task<ServiceResponse<>> ProfileService::GetMyProfile() {
  HttpData data{{"date", DateTimeOffset(WallClock::UtcNow())}};
  auto answer = co_await Api().Post<FullProfile>(MirelApiEndpoint.ProfileMe, data);
  if (answer.Fail()) co_return answer;

  // Reached only after a successful call, so a failed refresh leaves the earlier profile and count
  // in place.
  myProfile_ = *answer.Record;
  currentFollowers_ = myProfile_->Followers;
  // Emitted after both fields are set, so listeners that read the profile or ask HasNewFollowers
  // get the new values.
  OnMyProfileSet.Emit();
  co_return answer;
}

// The answer goes straight to the caller; nothing about other players is kept here.
Task<ServiceResponse<FullOtherProfile>> ProfileService::GetOtherProfile(Guid playerId) {
  HttpData data{{"player", playerId}, {"date", DateTimeOffset(WallClock::UtcNow())}};
  auto answer = co_await Api().Post<FullOtherProfile>(MirelApiEndpoint.ProfileOther, data);
  if (answer.Fail()) co_return Failure(answer);
  co_return Success(*answer.Record, answer);
}

Task<ServiceResponse<ProfileUpdateResponse>> ProfileService::CreateProfile(std::string username, Guid avatar) {
  return UpdateCall(MirelApiEndpoint.ProfileCreate, {{"username", username}, {"avatarId", avatar}});
}

Task<ServiceResponse<ProfileUpdateResponse>> ProfileService::UpdateProfile(std::string username, Guid avatar) {
  return UpdateCall(MirelApiEndpoint.ProfileUpdateV2, {{"username", username}, {"avatarId", avatar}});
}

Task<ServiceResponse<ProfileUpdateResponse>> ProfileService::UpdateWithFacebookAvatar(std::string username) {
  return UpdateCall(MirelApiEndpoint.ProfileUpdateWithFacebookAvatar, {{"username", username}});
}

// Sends any of the three profile changes and brings the local state in line with the answer. What
// happens next depends on whether the own profile was already fetched.
Task<ServiceResponse<ProfileUpdateResponse>> ProfileService::UpdateCall(UriCode call, HttpData data) {
  auto answer = co_await Api().Post<ProfileUpdateResponse>(call, std::move(data));
  if (answer.Fail()) co_return Failure(answer);

  if (myProfile_) {
    // Assigning through the base class copies only the basic part. The fields that the full
    // profile adds keep their values.
    static_cast<BaseProfile&>(*myProfile_) = answer.Record->Profile;
  } else if (answer.Record->ResultCode == Wire::ProfileUsernameUpdateResult::Success) {
    // Set before the fetch below, so HasCreatedProfile is true even if that fetch fails. A refused
    // name comes with another result code and doesn't get here.
    profileExists_ = true;
    // The player now follows the friend who sent an invitation, which is a mission.
    GetService<Missions::MissionsService>().MarkOutOfDate();
    (void)co_await GetMyProfile();  // creating the profile has succeeded even if it can't be fetched now
  }
  co_return Success(*answer.Record, answer);
}

// While a call for this player is open, in either direction, its task is handed out again and no
// second request is sent.
Task<ServiceResponse<>> ProfileService::Follow(Guid otherPlayer, FollowOrigin origin) {
  if (IsChanging(otherPlayer)) return followCalls_.at(otherPlayer);
  // A finished call stays in the map until the next one replaces it. A plain insert would keep
  // that old entry and return its outdated answer.
  return followCalls_.insert_or_assign(otherPlayer, SendFollow(otherPlayer, origin)).first->second;
}

Task<ServiceResponse<>> ProfileService::Unfollow(Guid otherPlayer) {
  if (IsChanging(otherPlayer)) return followCalls_.at(otherPlayer);
  return followCalls_.insert_or_assign(otherPlayer, SendUnfollow(otherPlayer)).first->second;
}

// False both for a player without an entry and for one whose latest call is finished.
bool ProfileService::IsChanging(Guid otherPlayer) const {
  auto latest = followCalls_.find(otherPlayer);
  return latest != followCalls_.end() && !latest->second.Done();
}

Task<ServiceResponse<>> ProfileService::SendFollow(Guid otherPlayer, FollowOrigin origin) {
  HttpData data{{"otherPlayer", otherPlayer}};
  auto answer = co_await Api().Post(MirelApiEndpoint.Follow, data);
  // Even if the call failed, the server may have carried it out.
  GetService<Missions::MissionsService>().MarkOutOfDate();
  if (answer.Fail()) co_return answer;

  // Runs only after the server has confirmed, so a failed call changes no count and sends no
  // signal.
  FollowStatusChanged(otherPlayer, /*followed=*/true);
  GetService<MirelAnalyticsService>().follow_friend(origin, otherPlayer);
  co_return answer;
}

Task<ServiceResponse<>> ProfileService::SendUnfollow(Guid otherPlayer) {
  HttpData data{{"otherPlayer", otherPlayer}};
  auto answer = co_await Api().Post(MirelApiEndpoint.Unfollow, data);
  if (answer.Fail()) co_return answer;

  FollowStatusChanged(otherPlayer, /*followed=*/false);
  GetService<MirelAnalyticsService>().unfollow_friend(otherPlayer);
  co_return answer;
}

void ProfileService::FollowStatusChanged(Guid otherPlayer, bool followed) {
  // Adjusts the count without fetching the profile again: 7 followees become 8 after a follow and
  // 7 again after an unfollow. Without a fetched profile there is no count to adjust, but the
  // signal is still sent.
  if (myProfile_) myProfile_->Followees += followed ? 1 : -1;
  OnFollowStatusChange.Emit(otherPlayer, followed);
}

Task<ServiceResponse<ProfileList>> ProfileService::GetFollowers() {
  auto followers = co_await GetPlayerList(&Api(), MirelApiEndpoint.GetFollowers);
  // If the list couldn't be loaded, the history stays as it was and new followers still count as
  // unseen.
  if (followers.Ok()) UpdateFollowerHistory();
  co_return followers;
}

Task<ServiceResponse<ProfileList>> ProfileService::GetFollowees() {
  return GetPlayerList(&Api(), MirelApiEndpoint.GetFollowees);
}

bool ProfileService::HasNewFollowers() const {
  // Only a rise counts as new. With 10 in the history, a current count of 12 gives true, while 10
  // or 9 gives false.
  return followerCountHistory_ && followerCountHistory_->LastFollowerCount < currentFollowers_;
}

void ProfileService::UpdateFollowerHistory() {
  // Needs the fetched profile, since its count is the one stored. An equal count is skipped, which
  // avoids a needless save and signal.
  if (!myProfile_ || followerCountHistory_->LastFollowerCount == myProfile_->Followers) return;
  // The history also follows a fall. If it goes from 12 down to 9, a later count of 10 is new
  // again.
  followerCountHistory_->LastFollowerCount = myProfile_->Followers;
  SaveLater(Utils.Database, followerCountHistory_);
  OnFollowerCountHistoryChange.Emit();
}

Task<ServiceResponse<std::vector<AvatarProduct>>> ProfileService::GetAvatars() {
  auto answer = co_await Api().Post<Wire::AvatarProductListModel>(MirelApiEndpoint.AvatarProducts);
  if (answer.Fail()) co_return Failure(answer);
  co_return Success(answer.Record->List, answer);
}

Task<ServiceResponse<>> ProfileService::PurchaseAvatar(Guid id) {
  HttpData data{{"avatarId", id}};
  auto answer = co_await Api().Post<Wire::WalletModel>(MirelApiEndpoint.PurchaseAvatar, data);
  // The server answers with the wallet as it is after the purchase, so the price isn't subtracted
  // here. A failed purchase leaves the wallet alone.
  if (answer.Ok()) GetService<Coins::WalletService>().UpdateWallet(*answer.Record, /*playOnChange=*/true);
  co_return answer;
}

// Takes the ApiCaller as a parameter, so code outside ProfileService can fetch a player list from
// another endpoint.
Task<ServiceResponse<ProfileList>> GetPlayerList(ApiCaller* api, UriCode call, HttpData data) {
  auto answer = co_await api->Post<Wire::OtherBasicProfileListModel>(call, std::move(data));
  if (answer.Fail()) co_return Failure(answer);
  co_return Success(answer.Record->Profiles, answer);
}

}
