/*
 * Describes the stored list of likes, where each entry ties a post to the time of the like.
 */
#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Social {

struct PlayerLike {
  Guid Id;
  DateTime Date;
  Guid PostId;
};
BOOST_DESCRIBE_STRUCT(PlayerLike, (), (Id, Date, PostId))

// The posts that the player has liked in the last two weeks.
struct PlayerLikeList {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Social.PlayerLikeList";
  // Age is checked only when ClearOldPosts runs, so older entries can stay in the list until then.
  static constexpr int DaysRemembered = 14;

  // Appends without looking for an earlier entry for the same post.
  void Add(const Guid& post, DateTime date) { LikeList.push_back({.Date = date, .PostId = post}); }
  bool Contains(const Guid& post) const;
  void Remove(const Guid& post);
  // Returns true if an entry was dropped, which tells the caller that the list needs saving.
  bool ClearOldPosts();

  Guid Id;
  std::vector<PlayerLike> LikeList;
};
BOOST_DESCRIBE_STRUCT(PlayerLikeList, (), (Id, LikeList))

}
