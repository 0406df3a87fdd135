/*
 * Holds the parts of the home page together and reacts to the calendar, the cards and the change
 * of date. The template must fill Parts before OnInit runs, since OnInit passes the scene on to
 * them. The cards always reflect the day selected in the calendar, and the page keeps no copy of
 * that day.
 */
#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Home {

class CalendarController;
class HomeModalChain;
class PuzzleCardHolderController;
class SeasonalMissionNagController;
class SelectModalityController;

class HomeTabPageController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Home; }
  void OnBackClick() override;

  struct {
    Ref<CalendarController> Calendar;
    Ref<PuzzleCardHolderController> Cards;
    Ref<SeasonalMissionNagController> Nag;
    Ref<HomeModalChain> Chain;
    // Contains the picker and the panels of the chain; it is moved in front of the scene's header and bar.
    Ref<Node> Panels;
    Ref<SelectModalityController> Picker;
  } Parts;

protected:
  Task<> OnInit() override;
  void Destroyed() override;

private:
  // Has no end of its own, so it must be run in the background and not awaited.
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
