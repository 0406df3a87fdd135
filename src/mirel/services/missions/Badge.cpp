/*
 * Turns the server's records into badges, either from a badge the player already owns or from the
 * reward of a fixed or seasonal mission. Both mission overloads first work out the badge type and
 * leave the rest to OfReward, which takes the description from the mission and the other texts
 * from the reward's badge.
 */
#include "mirel/services/missions/Badge.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"

namespace Mirel::Missions {

namespace {

std::string AddressOf(const Wire::ImageModel& image, const Guid& id, std::string_view internalName,
                      std::string_view name) {
  // A missing address also becomes an empty string, but without this log line.
  if (image.Url == "") Log::Error("Badge sem url id: {} identificador: {} nome:{}", id, internalName, name);
  return image.Url.value_or("");
}

std::optional<Badge> OfReward(const Wire::RewardModel& reward, const std::string& description, BadgeType type) {
  const auto& badge = reward.Badge;
  if (!badge) return {};
  auto address = AddressOf(badge->Image, badge->Id, badge->Identificador, badge->Name);
  // No acquisition date is set here. BadgesService::AddToBadges fills it in when the badge is
  // added.
  return Badge{badge->Id, badge->Name, badge->Identificador, description, address, type};
}

BadgeType GetBadgeTypeByMission(Wire::SeasonalMissionType type) {
  switch (type) {
    case Wire::SeasonalMissionType::Special: return BadgeType::SeasonalSpecialMission;
    case Wire::SeasonalMissionType::Influencer: return BadgeType::SeasonalInfluencerMission;
    // A type that isn't named above counts as a common mission.
    default: return BadgeType::SeasonalCommonMission;
  }
}

}

Badge Badge::From(const Wire::PlayerBadgeModel& owned) {
  return {.Id = owned.Badge,
          .Name = owned.Name,
          .InternalName = owned.Identificador,
          .Description = owned.Description,
          .ImageUrl = AddressOf(owned.Image, owned.Badge, owned.Identificador, owned.Name),
          .Type = BadgeType::FixedMission,
          .AquisitionDate = owned.DataAquisicao};
}

std::optional<Badge> Badge::Of(const Wire::PlayerFixedMissionModel& mission) {
  auto type = mission.Hidden ? BadgeType::HiddenFixedMission : BadgeType::FixedMission;
  return OfReward(mission.CurrentGoal.Reward, mission.CurrentGoal.Description, type);
}

std::optional<Badge> Badge::Of(const Wire::PlayerMissionModel& mission) {
  return OfReward(mission.Reward, mission.Description, GetBadgeTypeByMission(mission.Type));
}

Analytics::ReportedBadge Badge::Reported() const { return {Type, Id, InternalName}; }

}
