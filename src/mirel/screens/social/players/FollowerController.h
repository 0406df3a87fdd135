/*
 * Declares a row for one player and the recycling list that shows many of them. The list holds the
 * profiles and one shared RowActions, and hands both to a row when SetCell binds it to an index.
 */
#pragma once
#include "mirel/screens/social/players/FollowButtonController.h"
#include "mirel/screens/social/players/ProfileMainInfo.h"
#include "pelto/lists/RecyclableScrollRect.h"

namespace Mirel::Social {

struct RowActions {
  Ref<ProfileService> Profiles;  // null in a preview
  FollowOrigin Origin{};
  std::function<void(const OtherBaseProfile&)> OpenProfile;
};

class FollowerController : public ICell {
public:
  // The row template and the cell size of the list both use this value, so the two can't differ.
  static constexpr float Height = 88;

  void Init(const OtherBaseProfile&, const RowActions&);

  ProfileMainInfo MainInfo;
  Ref<ButtonController> OpenButton;
  Ref<FollowButtonController> FollowButton;
};

extern const Template<FollowerController> FollowerTemplate;

class FollowerListController : public RecyclableScrollController<FollowerController> {
public:
  static FollowerListController& Add(Builder& column);

  void Init(RowActions);
  void Show(ProfileList);

private:
  int GetItemCount() const override { return int(profiles_.size()); }
  void SetCell(FollowerController& row, int index) override { row.Init(profiles_[std::size_t(index)], actions_); }

  ProfileList profiles_;
  RowActions actions_;
};

}
