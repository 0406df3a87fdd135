/*
 * Draws the tutorial pictures of Rungle with the game's own controls and sample words, and pairs
 * them with their texts. A picture function fills the Builder it is given, and the step lists at
 * the end put these functions in order for the regular, hard and timed tutorials. The words come
 * from the "Ladder" samples, where rung 0 is the bottom one. The letter to mark is worked out by
 * comparing neighbouring rungs, so the pictures follow the samples when their words change.
 */
#include "mirel/games/rungle/RungleGame.h"

#include "mirel/games/rungle/RungleLadder.h"
#include "mirel/games/rungle/RungleTimerController.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/Keyboard.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Rungle {

namespace {

Tutorial::Samples Samples() { return Tutorial::Samples("Ladder"); }

Letters Rung(int number) { return Samples().List("Words").at(number); }

// Returns the index of the letter in which a rung differs from the one below it.
int Changing(int rung = 1) {
  // `word` must be a named variable, because the iterator that mismatch returns points into it.
  // With CORD below and COLD above, the result is 2. `rung` must be at least 1, and two equal
  // words would give the word's length, which is no valid index.
  Letters word = Rung(rung);
  return int(std::ranges::mismatch(word, Rung(rung - 1)).in1 - word.begin());
}

std::string NewLetter() { return ToUtf8(Rung(1)[Changing()]); }

RungleBoardController& AddBoard(Builder& picture, int rung = 0) {
  // The board gets a fixed height, while the number of tiles comes from the rung itself.
  auto& board = RungleBoardController::In(picture.Child("Tiles", {.Height = RungleBoardController::Size.Y}));
  board.Init(Rung(rung).Count());
  board.SetWord(Rung(rung).ToString());
  return board;
}

RungleBoardController& AddClueAndBoard(Builder& picture) {
  AddClue(picture.Child("ClueBox", {.Height = 84})).SetText(Samples().Text("Clue"));
  return AddBoard(picture);
}

void AddClock(Builder& picture, float fill) {
  auto row = picture.Row({.Spacing = 10, .Stretch = false});
  // SetupGameplayData isn't called here, so the bar shows this fixed fill and follows no running
  // timer.
  RungleTimerController::Add(row).ShowFill(fill);
}

void ClueAndWord(Builder picture) { AddClueAndBoard(picture); }

void OneLetter(Builder picture) {
  // The upper board is rung 1 and the lower one rung 0, with the arrow between them, because the
  // ladder is climbed from the bottom.
  AddBoard(picture, /*rung=*/1).ShowTile(Changing(), NewLetter(), ColorState::Correct);
  Tutorial::AddCenteredRow(picture).Icon("arrow-up", 36, "soft");
  AddBoard(picture);
}

std::vector<std::string> KeysAround(const std::string& key) {
  constexpr int Shown = 5;
  auto all = Play::Keyboard(Samples().Language, "", Play::KeyboardType::Rungle).Alphabet();
  int place = int(std::ranges::find(all, key) - all.begin());
  // Centres the window on the key and moves it inward at the edges. With 26 keys, place 12 shows
  // 10 to 14, place 0 shows 0 to 4 and place 25 shows 21 to 25. An unknown key gives the last
  // five. The alphabet needs at least `Shown` keys, since clamp requires a lower bound that isn't
  // above the upper one.
  auto first = all.begin() + std::clamp(place - Shown / 2, 0, int(all.size()) - Shown);
  return {first, first + Shown};
}

void Choosing(Builder picture) {
  AddClueAndBoard(picture).SetSelectedTile(Changing());
  auto keys = Tutorial::AddCenteredRow(picture, 6);
  // The keys are compared as strings, so the letter has to be in the same case as they are, by the
  // rules of the sample's language. If no key matched, nothing would be pointed at.
  auto wanted = Culture::Of(Samples().Language, "").Upper(NewLetter());
  for (auto& letter : KeysAround(wanted)) {
    auto key = keys.Child("Key", {.Width = 52, .Height = 64}).Boxed("key");
    key.Letter("key", letter);
    if (letter == wanted) Tutorial::PointAt(picture, key.Here);
  }
}

void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::rungle_mistake_mode_mistakes, /*made=*/1, /*allowed=*/3);
  // The wrong letter is the first one of the "Detour" sample, so that sample must make sense as a
  // guess for the first tile.
  AddClueAndBoard(picture).ShowTile(0, ToUtf8(Letters(Samples().Text("Detour"))[0]), ColorState::Wrong);
}

void Hint(Builder picture) {
  AddClueAndBoard(picture).HighlightTile(Changing());
  auto row = picture.Row({.Padding = {.Left = 110, .Right = 110, .Bottom = 20}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "bulb", TextKey::rungle_mistake_mode_hint_button).Here);
}

void WholeLadder(Builder picture) {
  Tutorial::AddCenteredRow(picture).Icon("flag", 44, "rungle");
  // Counts down because rows are added from top to bottom: the flag comes first and the starting
  // word last. The samples need at least four words.
  for (int rung = 3; rung >= 0; rung--) {
    auto row = Tutorial::AddCenteredRow(picture);
    auto word = Rung(rung).ToString();
    // Rung 0 has no rung below it to compare with, so it is added without a changed letter.
    AddWord(row, rung > 0 ? RungleWord{word, Changing(rung)} : RungleWord{word});
  }
}

void Clock(Builder picture) {
  AddClock(picture, 0.4f);
  AddClueAndBoard(picture);
}

void LitTile(Builder picture) {
  // The bar is fuller than in Clock, which goes with a tile that lights up only after a phase has
  // taken long.
  AddClock(picture, 0.8f);
  AddClueAndBoard(picture).HighlightTile(Changing());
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
