#pragma once
#include "mirel/services/social/Profiles.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/api/ApiCaller.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Social {

using Analytics::FollowOrigin;
struct FollowerCountHistory;

// The player's public profile and those of others, who follows whom, and the avatars.
class ProfileService : public BaseService {
public:
  using BaseService::BaseService;

  // From the login.
  void SetCurrentFollowers(int count);
  void SetBootedWithProfile(bool has) { profileExists_ = has; }

  bool HasCreatedProfile() const { return myProfile_ || profileExists_; }
  const std::optional<FullProfile>& MyProfile() const { return myProfile_; }  // none until it was fetched
  Task<ServiceResponse<>> GetMyProfile();
  Task<ServiceResponse<FullOtherProfile>> GetOtherProfile(Guid playerId);

  // The server judges the name: one that it refuses is a successful response, whose result code says why.
  Task<ServiceResponse<ProfileUpdateResponse>> CreateProfile(std::string username, Guid avatar);
  Task<ServiceResponse<ProfileUpdateResponse>> UpdateProfile(std::string username, Guid avatar);
  Task<ServiceResponse<ProfileUpdateResponse>> UpdateWithFacebookAvatar(std::string username);

  // Two buttons can stand for one player. While the call of one is under way, the other gets the same answer.
  Task<ServiceResponse<>> Follow(Guid otherPlayer, FollowOrigin);
  Task<ServiceResponse<>> Unfollow(Guid otherPlayer);
  Task<ServiceResponse<ProfileList>> GetFollowers();  // they count as seen then
  Task<ServiceResponse<ProfileList>> GetFollowees();
  bool HasNewFollowers() const;

  Task<ServiceResponse<std::vector<AvatarProduct>>> GetAvatars();
  Task<ServiceResponse<>> PurchaseAvatar(Guid id);  // it isn't worn yet

  Signal<> OnMyProfileSet, OnFollowerCountHistoryChange;
  Signal<Guid /*player*/, bool /*followed*/> OnFollowStatusChange;

private:
  Task<ServiceResponse<ProfileUpdateResponse>> UpdateCall(UriCode, HttpData);
  bool IsChanging(Guid otherPlayer) const;  // a call that follows or unfollows is under way
  Task<ServiceResponse<>> SendFollow(Guid otherPlayer, FollowOrigin);
  Task<ServiceResponse<>> SendUnfollow(Guid otherPlayer);
  void FollowStatusChanged(Guid otherPlayer, bool followed);
  void UpdateFollowerHistory();

  std::optional<FullProfile> myProfile_;
  std::map<Guid, Task<ServiceResponse<>>> followCalls_;  // the latest for each player
  std::shared_ptr<FollowerCountHistory> followerCountHistory_;
  int currentFollowers_ = 0;
  bool profileExists_ = false;  // on the server, fetched or not
};

// Makes one of the calls that answer with players.
Task<ServiceResponse<ProfileList>> GetPlayerList(ApiCaller*, UriCode, HttpData = {});

}
