#pragma once
#include "mirel/services/social/Profiles.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/api/ApiCaller.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Social {

using Analytics::FollowOrigin;
struct FollowerCountHistory;

class ProfileService : public BaseService {
public:
  using BaseService::BaseService;

  // Called with the number from the login.
  void SetCurrentFollowers(int count);
  void SetBootedWithProfile(bool has) { profileExists_ = has; }

  bool HasCreatedProfile() const { return myProfile_ || profileExists_; }
  const std::optional<FullProfile>& MyProfile() const { return myProfile_; }  // empty until the profile was fetched
  Task<ServiceResponse<>> GetMyProfile();
  Task<ServiceResponse<FullOtherProfile>> GetOtherProfile(Guid playerId);

  // If the server refuses the name, the response is a success, and its result code says why.
  Task<ServiceResponse<ProfileUpdateResponse>> CreateProfile(std::string username, Guid avatar);
  Task<ServiceResponse<ProfileUpdateResponse>> UpdateProfile(std::string username, Guid avatar);
  Task<ServiceResponse<ProfileUpdateResponse>> UpdateWithFacebookAvatar(std::string username);

  // If two buttons for the same player are pressed, the second gets the answer of the first one's call.
  Task<ServiceResponse<>> Follow(Guid otherPlayer, FollowOrigin);
  Task<ServiceResponse<>> Unfollow(Guid otherPlayer);
  Task<ServiceResponse<ProfileList>> GetFollowers();  // all followers then count as seen
  Task<ServiceResponse<ProfileList>> GetFollowees();
  bool HasNewFollowers() const;

  Task<ServiceResponse<std::vector<AvatarProduct>>> GetAvatars();
  Task<ServiceResponse<>> PurchaseAvatar(Guid id);  // the profile keeps its present avatar

  Signal<> OnMyProfileSet, OnFollowerCountHistoryChange;
  Signal<Guid /*player*/, bool /*followed*/> OnFollowStatusChange;

private:
  Task<ServiceResponse<ProfileUpdateResponse>> UpdateCall(UriCode, HttpData);
  bool IsChanging(Guid otherPlayer) const;  // a call to follow or unfollow this player isn't finished
  Task<ServiceResponse<>> SendFollow(Guid otherPlayer, FollowOrigin);
  Task<ServiceResponse<>> SendUnfollow(Guid otherPlayer);
  void FollowStatusChanged(Guid otherPlayer, bool followed);
  void UpdateFollowerHistory();

  std::optional<FullProfile> myProfile_;
  std::map<Guid, Task<ServiceResponse<>>> followCalls_;  // the latest call for each player
  std::shared_ptr<FollowerCountHistory> followerCountHistory_;
  int currentFollowers_ = 0;
  bool profileExists_ = false;  // on the server, even if it wasn't fetched yet
};

Task<ServiceResponse<ProfileList>> GetPlayerList(ApiCaller*, UriCode, HttpData = {});

}
