/*
 * Draws the ladder of a Rungle game: the phases ahead at the top, the clue and the letter board in
 * the middle, and the words already climbed at the bottom. In() builds the fixed parts once.
 * Show() draws the rungs, the badge and the clue anew from the puzzle, so no progress is kept
 * here. Climb() calls Show() and then moves the new content into place, while Feedback() and
 * ShowCountdown() change only the area of the clue.
 */
#include "mirel/games/rungle/RungleLadder.h"

#include <numbers>

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "pelto/util/Lists.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Rungle {

namespace {

// Positions are relative to the middle of the top edge. Depths are distances below it.
constexpr Vec2 Size{544, 572};
constexpr float RailTop = 25, RailBottom = 552, RailWidth = 15, RungWidth = 11;
constexpr float ClueTop = 186, ClueHeight = 112, BoardDepth = 368;
constexpr std::array AheadDepths{140.f, 95.f, 47.f};  // the next rung first
constexpr std::array ClimbedDepths{468.f, 525.f};

// The distance of a rail from the middle. The ladder gets wider downwards, from 95 at the depth 25
// to about 200 at the depth 552.
float RailAt(float depth) { return 90 + 0.2f * depth; }

// Depth grows downwards but Y grows upwards, hence the minus. With the pivot in the centre, x and
// depth give the middle of the piece and not its edge.
Builder At(Builder& parent, std::string name, float x, float depth, Vec2 size) {
  auto piece = parent.Pinned(std::move(name), Anchors::At(0.5f, 1), size, {x, -depth});
  piece.Here.Place.SetPivot({0.5f, 0.5f});
  return piece;
}

void AddRails(Builder& picture, float from, float to, std::string_view color) {
  Vec2 way{RailAt(to) - RailAt(from), to - from};
  // X comes first in atan2 because the rail is drawn upright and the angle is measured from the
  // vertical. The slope of 0.2 in RailAt() gives about 11.3 degrees.
  float middle = (from + to) / 2, degrees = std::atan2(way.X, way.Y) * 180 / std::numbers::pi_v<float>;
  for (float side : {-1.f, 1.f}) {
    // The additional RailWidth makes the two parts of a rail overlap at the depth where they meet.
    auto rail = At(picture, "Rail", side * RailAt(middle), middle, {RailWidth, way.Length() + RailWidth});
    rail.Boxed("dot", color).Here.Place.SetRotation(side * degrees);
  }
}

void AddRung(Builder& picture, float depth, std::string_view color) {
  // The width reaches from rail to rail: at the depth 140 it is 2 * 118 = 236.
  At(picture, "Rung", 0, depth, {2 * RailAt(depth), RungWidth}).Boxed("dot", color);
}

void AddCloud(Builder& picture, float x, float depth) {
  At(picture, "Cloud", x, depth, {96, 26}).Boxed("dot", "rungle-cloud");
  At(picture, "Cloud", x - 3, depth - 14, {50, 26}).Boxed("dot", "rungle-cloud");
}

void AddFlag(Builder& disc) { disc.Filling("Flag", 9).Add<DsImage>("flag").SetColor("on-brand"); }

}

TextController& AddClue(Builder box) {
  auto words = box.Boxed("rungle-clue").Filling("Clue", 14);
  auto& clue = words.Add<TextController>("heading");
  clue.SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::Middle});
  return clue;
}

void AddWord(Builder& row, const RungleWord& word) {
  auto pill = row.Row({.Height = RungleWordHeight, .Spacing = 3, .Padding = Margins::Of(20, 0), .Stretch = false});
  pill.Named("Word").Boxed("rungle-clue");
  for (int i = 0; char32_t letter : Letters(ToCultureUpper(word.Word))) {
    // The index counts letters and not bytes. A value of -1 matches none, so a word without a
    // change has no marked square.
    bool changed = i++ == word.Changed;
    auto square = pill.Child("Square", {.Width = 33, .Height = 33}).Boxed(changed ? "rungle-changed" : "clear");
    square.Filling("Text", -4).Letter("letter", ToUtf8(letter)).SetColor(changed ? "rungle-text" : "soft");
  }
  if (word.Ticked) pill.Icon("check", 22, "rungle-text");
}

RungleLadder& RungleLadder::In(Builder area) {
  auto& ladder = area.Boxed("rungle-sky").Add<RungleLadder>();
  auto& fitted = Play::Board::In(area.Filling("Ladder"));
  fitted.SetSize(Size, 1.2f);
  Builder picture(fitted.Content());
  AddCloud(picture, -202, 82);
  AddCloud(picture, 200, 130);
  // The rails change their colour at the depth of the board. The rungs use the same two colours
  // for the phases ahead and the climbed ones.
  AddRails(picture, RailTop, BoardDepth, "rungle-mid");
  AddRails(picture, BoardDepth, RailBottom, "rungle");
  // The rungs have a parent of their own, so Show() can remove them without touching the fixed
  // parts, and Climb() can move them together.
  ladder.rungs_ = picture.Filling("Rungs").Here;

  auto clueBox = At(picture, "ClueBox", 0, ClueTop + ClueHeight / 2, {484, ClueHeight});
  ladder.clueBox_ = clueBox.Here;
  ladder.clue_ = AddClue(clueBox);
  // The badge and the verdict are both centred on ClueTop, so they lie half over the upper edge of
  // the clue box.
  ladder.badge_ = At(picture, "Phase", 0, ClueTop, {40, 40}).Boxed("dot", "rungle-frame").Here;
  auto feedback = At(picture, "Verdict", 0, ClueTop, {160, 40}).Boxed("dot");
  ladder.feedback_ = feedback.Here;
  ladder.feedbackText_ = feedback.Filling("Text", 4).Add<TextController>("pill");
  ladder.feedbackText_->SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::Middle});
  ladder.feedbackText_->SetColor("on-brand");
  ladder.feedback_->SetActive(false);

  ladder.Board = RungleBoardController::In(At(picture, "Tiles", 0, BoardDepth, RungleBoardController::Size));
  return ladder;
}

void RungleLadder::Show(const RunglePuzzle& puzzle) {
  rungs_->DestroyChildren();
  DrawRungsAhead(puzzle);
  DrawRungsClimbed(puzzle);

  badge_->DestroyChildren();
  Builder badge(*badge_);
  if (puzzle.PhaseNumber() == puzzle.PhaseCount())
    AddFlag(badge);
  else
    badge.Letter("letter", std::to_string(puzzle.PhaseNumber())).SetColor("on-brand");

  // ShowCountdown() leaves a larger preset behind, which has to be replaced before a clue is
  // shown.
  clue_->SetTextPreset("heading");
  // Before the start the text stays as it is, so the first clue does not appear too early.
  if (puzzle.PuzzleStarted)
    clue_->SetText(puzzle.Vitoria() ? Words(TextKey::rungle_congrats) : Words(puzzle.FaseAtual().Dica));
}

// The highest rung always has the flag of the last phase, even if there are more phases than rungs.
void RungleLadder::DrawRungsAhead(const RunglePuzzle& puzzle) {
  Builder rungs(*rungs_);
  // In phase 2 of 8 this is 3: the rungs get 3, 4 and the flag. In phase 7 of 8 it is 1, so the
  // nearest rung has the flag and the others are bare. In the last phase it is 0 and all of them
  // are bare.
  int shown = std::min(int(AheadDepths.size()), puzzle.PhaseCount() - puzzle.PhaseNumber());
  for (int i = 0; i < std::ssize(AheadDepths); i++) {
    float depth = AheadDepths[i];
    AddRung(rungs, depth, "rungle-mid");
    if (i == shown - 1) {
      auto goal = At(rungs, "Goal", 0, depth, {43, 43}).Boxed("dot", "rungle");
      AddFlag(goal);
    } else if (i < shown) {
      auto number = At(rungs, "Ahead", 0, depth, {35, 35}).Boxed("rungle-ahead").Filling("Number", 2);
      number.Letter("letter", std::to_string(puzzle.PhaseNumber() + i + 1)).SetColor("rungle-text");
    }
  }
}

void RungleLadder::DrawRungsClimbed(const RunglePuzzle& puzzle) {
  Builder rungs(*rungs_);
  int phases = puzzle.WordsCompleted;
  for (float depth : ClimbedDepths) {
    AddRung(rungs, depth, "rungle");
    // The current word is on the board, so the rungs begin one word earlier. After 3 words they
    // show the words after phases 2 and 1. After 1 word the upper rung shows the word from before
    // the first phase, without a tick or a changed letter, and the lower one stays bare.
    if (--phases < 0) continue;
    auto row = At(rungs, "Climbed", 0, depth, {Size.X, RungleWordHeight});
    row.Add<Row>(Row::Options{.ChildAlignment = Align::Center});
    // The change that led to this word belongs to the phase before, because the list counts from
    // 0.
    int changed = phases > 0 ? puzzle.Fases[phases - 1].LetraTrocadaIndice : -1;
    AddWord(row, {.Word = puzzle.WordAfter(phases), .Changed = changed, .Ticked = phases > 0});
  }
}

void RungleLadder::Climb(const RunglePuzzle& puzzle) {
  // A motion that is still running would go on changing the positions and sizes that are set
  // below.
  climb_.Complete();
  Show(puzzle);
  // Show() has drawn the new rungs at their final place. They start 28 higher and sink back, which
  // looks like a step up the ladder.
  rungs_->Place.SetAnchoredPosition({0, 28});
  clue_->Place().SetScale(0.85f);
  climb_ = Sequence(*this)
               .Append(Animate(rungs_).AnchoredY(0, 0.35f).With(Ease::OutBack))
               .Join(Animate(clue_).Scale(1, 0.25f).With(Ease::OutBack));
}

void RungleLadder::Feedback(bool correct) {
  using enum TextKey;
  static const std::vector correctKeys{rungle_correct, rungle_correct_2, rungle_correct_3, rungle_correct_4};
  static const std::vector wrongKeys{rungle_wrong, rungle_wrong_2, rungle_wrong_3};
  auto& keys = correct ? correctKeys : wrongKeys;
  DsColorComponent color(correct ? "ok" : "bad");

  // The old sequence is dropped and not completed, because everything that its last call would
  // reset is set anew here.
  flash_.Kill();
  feedbackText_->SetText(Words(keys[Rng()() % keys.size()]));
  feedback_->Find<DsImageSolid>()->SetColor(color);
  clueBox_->Find<DsImageSolid>()->SetColor({}, color);
  feedback_->SetActive(true);
  feedback_->Place.SetScale(0);
  // The verdict grows from 0.1 to 0.3 seconds and shrinks from 0.7 to 0.9. The last call then
  // hides it and gives the clue box its usual design back.
  flash_ = Sequence(*this)
               .Insert(0.1, Animate(feedback_).Scale(1, 0.2f).With(Ease::OutBack))
               .Insert(0.7, Animate(feedback_).Scale(0, 0.2f).With(Ease::InBack))
               .Call([this] {
                 feedback_->SetActive(false);
                 clueBox_->Find<DsImageSolid>()->SetDesign({.Solid = "rungle-clue"});
               });
}

void RungleLadder::ShowCountdown(int seconds) {
  clue_->SetTextPreset("huge");
  clue_->SetText(std::to_string(seconds));
  clue_->Place().SetScale(1.8f);
  // The motion is kept in climb_, so that Climb() can finish it before it scales the same text.
  climb_ = Animate(clue_).Scale(1, 0.4f).With(Ease::OutBack);
}

}
