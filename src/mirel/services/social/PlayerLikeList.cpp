/*
 * Looks up, removes and expires entries in the player's list of likes. The methods change only the
 * list in memory, so saving is left to the caller.
 */
#include "mirel/services/social/PlayerLikeList.h"

#include "platform/time/WallClock.h"

namespace Mirel::Social {

bool PlayerLikeList::Contains(const Guid& post) const {
  return std::ranges::count(LikeList, post, &PlayerLike::PostId) > 0;
}

void PlayerLikeList::Remove(const Guid& post) {
  // Takes out the first entry for the post; a post that isn't listed changes nothing.
  auto like = std::ranges::find(LikeList, post, &PlayerLike::PostId);
  if (like != LikeList.end()) LikeList.erase(like);
}

bool PlayerLikeList::ClearOldPosts() {
  // The time is read once, so all entries are judged against the same moment. A like exactly 14
  // days old stays, and one of 15 days goes.
  auto isOld = [now = WallClock::Now()](const PlayerLike& like) { return (now - like.Date).Days() > DaysRemembered; };
  return std::erase_if(LikeList, isOld) > 0;
}

}
