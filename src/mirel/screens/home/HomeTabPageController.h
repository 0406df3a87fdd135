#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Home {

class CalendarController;
class HomeModalChain;
class PuzzleCardHolderController;
class SeasonalMissionNagController;
class SelectModalityController;

// The page that players see every day: the calendar, and a card for each game of the chosen day.
class HomeTabPageController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Home; }
  void OnBackClick() override;

  struct {
    Ref<CalendarController> Calendar;
    Ref<PuzzleCardHolderController> Cards;
    Ref<SeasonalMissionNagController> Nag;
    Ref<HomeModalChain> Chain;
    Ref<Node> Panels;  // holds the picker and the chain's panels; it moves above the scene's header and bar
    Ref<SelectModalityController> Picker;
  } Parts;

protected:
  Task<> OnInit() override;
  void Destroyed() override;

private:
  Task<> FollowTheDate();
  Task<> StartNewDay();
  bool IsAtRest() const;

  void ShowWhatWaits();
  void ShowCards();
  void CoverCards(bool covered);
  void OnPuzzleCardClick(PuzzleType);
};

extern const Template<HomeTabPageController> HomeTabPageTemplate;

}
