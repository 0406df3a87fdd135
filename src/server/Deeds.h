#pragma once
#include <variant>

#include "server/api/Call.h"
#include "server/calendar/Day.h"
#include "server/puzzles/Slot.h"
#include "server/store/Player.h"
#include "wire/Prizes.h"

// What players do that other subjects need to know. A subject announces each deed once, after storing it.
namespace Server::Deeds {

struct PuzzleEnded {
  Server::Slot Slot;
  bool Won = false;
  Day Today = 0;  // the date on the player's clock
};
struct XpEarned {
  int Xp = 0;
};
struct LevelReached {
  int Level = 0;
};
struct StreakGrew {
  int Days = 0;
};
struct DayTargetMet {
  Wire::PrizeType Target{};  // the prize for the day's goal or for its star
};
struct BadgeWon {
  Wire::PlayerBadgeModel Badge;
};
struct ResultShared {};
struct ProgressSaved {};  // the player has linked the account to a network
struct Followed {
  int Following = 0;  // how many others the player follows now
};
struct PostLiked {};
struct FriendJoined {};  // a friend has accepted the player's invitation

}

namespace Server {

using Deed = std::variant<Deeds::PuzzleEnded, Deeds::XpEarned, Deeds::LevelReached, Deeds::StreakGrew,
                          Deeds::DayTargetMet, Deeds::BadgeWon, Deeds::ResultShared, Deeds::ProgressSaved,
                          Deeds::Followed, Deeds::PostLiked, Deeds::FriendJoined>;

// Tells the listeners in `Subjects.cpp`, within the call's transaction.
void Announce(const Call&, const Player&, const Deed&);

}
