/*
 * Fills the list of fixed missions and the seasonal cards in its head. UpdateData copies the fixed
 * missions, updates or adds a card for each seasonal mission, and calls Refresh last, when the
 * head has its new contents.
 */
#include "mirel/screens/missions/MissionsScrollController.h"

#include "mirel/screens/missions/ListEnds.h"

namespace Mirel::Missions {

MissionsScrollController& MissionsScrollController::Add(Builder& column) {
  auto& list = column.List(FixedMissionTemplate, {.CellSize = {0, FixedMissionController::Height}, .Spacing = 12});
  auto& controller = column.Add<MissionsScrollController>();
  controller.RecyclableScrollRect = list;
  controller.Head = AddListEnd(list, ListEnd::Head).Here;
  controller.Foot = AddListEnd(list, ListEnd::Foot).Here;
  return controller;
}

void MissionsScrollController::UpdateData(const PlayerMissions& missions) {
  missionCards_ = missions.FixedMissions();
  for (const auto& mission : missions.SeasonalMissions()) UpdateSeasonalCard(mission);
  Refresh();
}

void MissionsScrollController::Refresh() {
  FitListEnds(*RecyclableScrollRect);
  RecyclableScrollRect->Content->Find<RecyclingSystem>()->Show(*this);
}

void MissionsScrollController::SetCell(FixedMissionController& cell, int index) {
  const auto& mission = missionCards_[index];
  // The handler keeps its own copy of the mission, because the next UpdateData replaces
  // missionCards_ while the click is still to come.
  cell.Init(mission, [this, mission] { OnCollect(mission); });
}

// Hides the card if the mission has ended. Otherwise the next update would show it again.
void MissionsScrollController::UpdateSeasonalCard(const SeasonalMission& mission) {
  for (auto& card : seasonalCards_)
    if (card->MissionId == mission.MissionId) return card->UpdateData(mission);

  auto& card = SeasonalMissionTemplate.Under(*Head);
  // The new card takes the place of the one added last and pushes it down. After A, B and C the
  // order is C, B, A.
  if (!seasonalCards_.empty()) card.Owner().SetSiblingIndex(seasonalCards_.back()->Owner().SiblingIndex());
  seasonalCards_.emplace_back(card);
  card.Init(mission, [this, &card] {
    card.Owner().SetActive(false);
    Refresh();
  });
}

}
