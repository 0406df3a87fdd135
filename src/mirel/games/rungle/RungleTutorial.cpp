#include "mirel/games/rungle/RungleTutorial.h"

#include "mirel/games/rungle/RungleLadder.h"
#include "mirel/games/rungle/RungleTimerController.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::Rungle {

namespace {

constexpr int Changing = 2;  // "cold" becomes "cord"

RungleBoardController& AddBoard(Builder& picture, std::string_view word = "cold") {
  auto& board = RungleBoardController::In(picture.Child("Tiles", {.Height = RungleBoardController::Size.Y}));
  board.Init(int(word.size()));
  board.SetWord(word);
  return board;
}

RungleBoardController& AddClueAndBoard(Builder& picture) {
  AddClue(picture.Child("ClueBox", {.Height = 84})).SetText("Thin rope");
  return AddBoard(picture);
}

void AddClock(Builder& picture, float fill) {
  auto row = picture.Row({.Spacing = 10, .Stretch = false});
  RungleTimerController::Add(row).ShowFill(fill);
}

void ClueAndWord(Builder picture) { AddClueAndBoard(picture); }

void OneLetter(Builder picture) {
  AddBoard(picture, "cord").ShowTile(Changing, "r", ColorState::Correct);
  Tutorial::AddCenteredRow(picture).Icon("arrow-up", 36, "soft");
  AddBoard(picture);
}

void Choosing(Builder picture) {
  AddClueAndBoard(picture).SetSelectedTile(Changing);
  auto keys = Tutorial::AddCenteredRow(picture, 6);
  for (std::string letter : {"W", "E", "R", "T", "Y"}) {
    auto key = keys.Child("Key", {.Width = 52, .Height = 64}).Boxed("key");
    key.Letter("key", letter);
    if (letter == "R") Tutorial::PointAt(picture, key.Here);
  }
}

void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::rungle_mistake_mode_mistakes, /*made=*/1, /*allowed=*/3);
  AddClueAndBoard(picture).ShowTile(0, "g", ColorState::Wrong);
}

void Hint(Builder picture) {
  AddClueAndBoard(picture).HighlightTile(Changing);
  auto row = picture.Row({.Padding = {.Left = 110, .Right = 110, .Bottom = 20}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "bulb", TextKey::rungle_mistake_mode_hint_button).Here);
}

void WholeLadder(Builder picture) {
  Tutorial::AddCenteredRow(picture).Icon("flag", 44, "rungle");
  for (auto& word : {RungleWord{"ward", 0}, {"card", 1}, {"cord", 2}, {"cold"}}) {
    auto row = Tutorial::AddCenteredRow(picture);
    AddWord(row, word);
  }
}

void Clock(Builder picture) {
  AddClock(picture, 0.4f);
  AddClueAndBoard(picture);
}

void LitTile(Builder picture) {
  AddClock(picture, 0.8f);
  AddClueAndBoard(picture).HighlightTile(Changing);
}

}

Tutorial::PuzzleOnboardingConfig RungleTutorials() {
  return {
      .Regular =
          {
              {TextKey::rungle_onboarding_step_0, ClueAndWord},
              {TextKey::rungle_onboarding_step_1, OneLetter},
              {TextKey::rungle_onboarding_step_2, Choosing},
              {TextKey::rungle_onboarding_step_3, Mistake},
              {TextKey::new_rungle_tutorial_step_6, Hint},
              {TextKey::rungle_onboarding_step_4, WholeLadder},
              Tutorial::ReportContentStep(),
          },
      .Hard =
          {
              {TextKey::rungle_onboarding_hard_mode_step_0, Clock},
              {TextKey::rungle_tutorial_step_4, LitTile},
              {TextKey::hard_mode_rungle_tutorial_step_2, WholeLadder},
          },
  };
}

std::vector<Tutorial::TutorialStep> TimedTutorial() {
  return {
      {TextKey::rungle_tutorial_step_0, ClueAndWord},
      {TextKey::rungle_tutorial_step_1, OneLetter},
      {TextKey::rungle_tutorial_step_2, Choosing},
      {TextKey::rungle_tutorial_step_3, Clock},
      {TextKey::rungle_tutorial_step_4, LitTile},
      {TextKey::rungle_tutorial_step_5, WholeLadder},
      Tutorial::ReportContentStep(),
  };
}

}
