/*
 * Builds the nodes of the home page and stores them in the controller's refs. The calendar, the
 * cards and the mission nag stand in a column, while the picker, the flame dialog and the tutorial
 * share a separate node that the controller later moves as a whole. Nothing is initialised here;
 * that is left to OnInit.
 */
#include "mirel/screens/home/HomeModalChain.h"
#include "mirel/screens/home/HomeTabPageController.h"
#include "mirel/screens/home/HomeTutorialController.h"
#include "mirel/screens/home/SeasonalMissionNagController.h"
#include "mirel/screens/home/calendar/CalendarController.h"
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"
#include "mirel/screens/home/picker/SelectModalityController.h"
#include "mirel/widgets/flame/UpdateFlameModalController.h"

namespace Mirel::Home {

const Template<HomeTabPageController> HomeTabPageTemplate = [](Builder& ui) -> HomeTabPageController& {
  auto page = ui.Filling("Home");
  page.Add<Column>(Column::Options{.ExpandWidth = true});
  auto& home = page.Add<HomeTabPageController>();
  auto& parts = home.Parts;
  parts.Calendar = CalendarController::Add(page);
  parts.Cards = PuzzleCardHolderController::Add(page);
  parts.Nag = SeasonalMissionNagController::Add(page);

  auto panels = page.Filling("Panels");
  parts.Panels = panels.Here;
  parts.Picker = panels.Add(SelectModalityTemplate);
  // The chain itself sits on the page, but its two panels belong in the movable node. It must
  // exist before their refs can be set.
  parts.Chain = page.Add<HomeModalChain>();
  parts.Chain->UpdateFlameModal = panels.Add(Flame::UpdateFlameModalTemplate);
  parts.Chain->HomeTutorial = panels.Add<HomeTutorialController>();
  return home;
};

}
