#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/Missions.h"

namespace Server {

class Registry;

void RegisterBadges(Registry&);

struct Badge {
  // Returns nothing if the badge can no longer be won.
  static std::optional<Badge> Find(const Call&, std::string_view identifier);

  Wire::BadgeModel Describe(const Call&) const;

  std::string Identifier, Name, Description;
  std::string Picture;  // the path that `Pages::GetBadge` takes
};

class Badges : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  Wire::PlayerBadgeModel Award(const Call&, const Badge&);     // a badge that the player already has keeps its date
  std::vector<Wire::PlayerBadgeModel> All(const Call&) const;  // oldest first
};

}
