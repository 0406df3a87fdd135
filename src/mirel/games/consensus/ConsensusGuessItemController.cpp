/*
 * Builds and animates the cards of a Consensus board, where each card has a hidden face with
 * letters and a found face with a score. AddAnswers places the cards, and In draws the first state
 * of each from its answer. An item keeps its own copy of the answer; RevealLetters compares it
 * with the new one and starts the writing, the change of face and the jump. The motions in write_,
 * jump_ and repeated_ are completed before they are replaced, so an old one does not fight with
 * the new.
 */
#include "mirel/games/consensus/ConsensusGuessItemController.h"

#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/services/locale/NumberWords.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Utf.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Consensus {

namespace {

constexpr Vec2 Gap{13, 11};

// Goes byte by byte, which keeps longer UTF-8 characters whole, because none of their bytes equals
// an underscore.
std::string WithBlanks(std::string_view letters) {
  auto blank = fmt::format("<color={}><cspace=3>_</cspace></color>", DsColorComponent("soft").GetColor().Hex());
  std::string markup;
  for (char sign : letters) markup += sign == '_' ? blank : std::string(1, sign);
  return markup;
}

CanvasGroup& AddFade(Builder& part, float alpha) {
  auto& fade = part.Add<CanvasGroup>();
  fade.SetAlpha(alpha);
  fade.BlocksPointer = false;
  return fade;
}

}

// Two columns, rounded up: 7 answers need 4 rows, and so do 8.
int RowsFor(std::size_t answers) { return int(answers + 1) / 2; }

AnswerItems AddAnswerRows(Builder& column, std::span<const ConsensusWord> answers) {
  return AddAnswers(column.Child("Answers", {.Height = 84 * float(RowsFor(answers.size()))}), answers);
}

AnswerItems AddAnswers(Builder area, std::span<const ConsensusWord> answers) {
  AnswerItems items;
  int rows = RowsFor(answers.size());
  for (auto& answer : answers) {
    // Fills the left column first: of 7 answers, 0 to 3 go left and 4 to 6 right. An empty list
    // gives zero rows, but then this division is not reached.
    int column = answer.Index / rows, row = answer.Index % rows;
    Vec2 size{0.5f, 1.0f / float(rows)};
    // Anchors count from the bottom, so row 0 of 4 starts at 0.75.
    Vec2 corner{float(column) * size.X, 1 - float(row + 1) * size.Y};
    auto cell = area.Filling(fmt::format("GuessItem-{}", answer.Index));
    bool left = column == 0;
    auto& place = cell.Here.Place;
    place.SetAnchors({corner, corner + size});
    place.SetPivot({left ? 0.38f : 0.62f, 0.5f});  // keeps the bubble on the screen when it jumps
    place.SetOffsetMin({left ? 0 : Gap.X / 2, Gap.Y / 2});
    place.SetOffsetMax({left ? -Gap.X / 2 : 0, -Gap.Y / 2});
    // The first answer's percent sets the full bar, so the list must begin with the highest.
    items.emplace_back(ConsensusGuessItemController::In(cell, answer, left, answers.front().Percent));
  }
  return items;
}

TextController& AddQuestion(Builder& column, std::string question) {
  auto card = column.Row({.Height = 104, .Spacing = 16, .Padding = Margins::Of(18, 0), .Stretch = false});
  card.Boxed("wash", "consensus-wash");
  card.Child("Disc", {.Width = 70, .Height = 70}).Boxed("dot", "card").Icon("people", 44, "consensus-text");
  auto& text = card.PlayerText("heading", std::move(question), {.Height = 88, .Grow = 1});
  text.Owner().Name = "Question";
  return text;
}

ConsensusGuessItemController& ConsensusGuessItemController::In(Builder cell, const ConsensusWord& answer,
                                                               bool pointsLeft, double topPercent) {
  auto& item = cell.Add<ConsensusGuessItemController>();
  // Must come before the faces, which read the answer as they are built.
  item.answer_ = answer;
  // Relative to the top answer: 10 percent under a top of 40 gives a bar of 0.25.
  item.barLength_ = topPercent > 0 ? float(answer.Percent / topPercent) : 0;
  // Keeps the card from taking presses until SetChoosing offers it.
  cell.Add<CanvasGroup>().BlocksPointer = false;
  item.AddHiddenFace(cell, pointsLeft);
  item.AddFoundFace(cell, pointsLeft);
  auto highlight = cell.Filling("Highlight", -1).Boxed(pointsLeft ? "answer-mark-left" : "answer-mark-right");
  item.highlight_ = AddFade(highlight, 0);

  item.ShowLetters(answer.GetRevealedLetters());
  // The number shows only while there are no letters.
  item.number_->SetAlpha(item.letters_.empty() ? 1 : 0);
  item.button_->Owner().SetActive(!answer.Revealed);
  item.found_->Owner().SetActive(answer.Revealed);
  item.ShowScore(1);
  return item;
}

void ConsensusGuessItemController::AddHiddenFace(Builder& cell, bool pointsLeft) {
  auto face =
      cell.Pressable("Card", {.Spacing = 6, .Padding = {.Left = 18, .Right = 13}, .Stretch = false}, Axis::Horizontal);
  button_ = face.Control();
  button_->Owner().Name = "Hidden";
  button_->Place().Fill();
  button_->Place().SetOffsetMin({0, 4});  // leaves room for the button's lower edge
  button_->SetTransitionConfigList(
      {{"Answer", {{SelectionState::Normal, pointsLeft ? "answer-left" : "answer-right", "ink"}}}});
  button_->OnClick.Subscribe(*this, [this] { OnClick.Emit(); });

  lettersText_ = face.Text("answer", "", {.Color = "consensus-letters", .Height = 48, .Grow = 1});
  lettersText_->Owner().Name = "Letters";
  auto number = face.Pinned("Number", Anchors::At(0, 0.5f), {40, 40}, {14, 0});
  number.Letter("answer", std::to_string(answer_.Index + 1)).SetColor("faint");
  number_ = AddFade(number, 1);

  auto disc = face.Row({.Height = 40, .Padding = Margins::Of(13, 0), .Stretch = false}).Boxed("dot", "consensus-wash");
  questionMark_ = disc.Text("answer", "?", {.Color = "consensus-text"});
}

void ConsensusGuessItemController::AddFoundFace(Builder& cell, bool pointsLeft) {
  auto face = cell.Filling("Found").Boxed(pointsLeft ? "answer-found-left" : "answer-found-right");
  face.Add<Column>(Column::Options{.Spacing = 3,
                                   .Padding = {.Left = 19, .Right = 17, .Bottom = 5},
                                   .ChildAlignment = Align::Center,
                                   .ExpandWidth = true});
  found_ = AddFade(face, 1);

  auto row = face.Row({.Height = 36, .Spacing = 6});
  row.PlayerText("answer", Play::Capitalized(answer_.Resposta.R), {.Color = "on-brand", .Grow = 1}).Owner().Name =
      "Word";
  score_ = row.Text("answer", "", {.Color = "on-brand"});
  score_->Owner().Name = "Share";

  auto track = face.Child("Bar", {.Height = 8}).Boxed("dot", "consensus-track");
  track.Filling("Done").Boxed("dot", "on-brand");
  bar_ = track.Add<ProgressBar>();
}

void ConsensusGuessItemController::ShowLetters(std::string letters) {
  letters_ = std::move(letters);
  lettersText_->SetText(WithBlanks(letters_));
}

// The part runs from 0 to 1: a score of 37 at 0.5 shows 19, as lround rounds such a half up.
void ConsensusGuessItemController::ShowScore(float part) {
  score_->SetText(PercentWords(int(std::lround(float(answer_.PercentRound()) * part))));
  bar_->SetValue(barLength_ * part);
}

void ConsensusGuessItemController::ShowSolution() {
  button_->Owner().SetActive(true);
  found_->Owner().SetActive(false);
  number_->SetAlpha(0);
  lettersText_->SetColor("ink");
  ShowLetters(Play::Capitalized(answer_.Resposta.R));
  questionMark_->SetTextPreset("pill");
  questionMark_->SetText(PercentWords(answer_.PercentRound()));
}

void ConsensusGuessItemController::RevealLetters(const ConsensusWord& answer) {
  // Nothing new to show, so no jump. This lets the board call it for each answer without checking.
  if (answer_.Revealed || (!answer.Revealed && answer.LengthRevealed == answer_.LengthRevealed)) return;
  answer_ = answer;
  WriteAnimated(answer.Revealed ? Play::Capitalized(answer.Resposta.R) : answer.GetRevealedLetters());
  if (answer.Revealed) ShowFoundAnimated();
  DoBoardJump();
}

void ConsensusGuessItemController::WriteAnimated(const std::string& text) {
  // Finishes an earlier writing, so letters_ holds its full text when it is copied below.
  write_.Complete();
  // Replaces the old text from the left, by code points so that accented letters are not cut. From
  // "ca__" to "casa", part 0.75 gives "cas" and the last old blank.
  auto step = [this, before = ToCodePoints(letters_), after = ToCodePoints(text)](float part) {
    auto written = std::size_t(std::lround(part * float(after.size())));
    auto rest = written < std::min(before.size(), after.size()) ? before.substr(written) : U"";
    ShowLetters(ToUtf8(after.substr(0, written) + rest));
  };
  write_ = Animate(*this).Between(0.f, 1.f, 0.2f, step).After(0.2f);
  Animate(number_).Alpha(0, 0.25f);
}

void ConsensusGuessItemController::ShowFoundAnimated() {
  // Transparent before it is active, so it does not flash. The hidden face goes last, when the
  // found one covers it.
  found_->SetAlpha(0);
  found_->Owner().SetActive(true);
  Sequence(*this)
      .Insert(0.2, Animate(*this).Between(0.f, 1.f, 0.3f, [this](float part) { ShowScore(part); }))
      .Insert(0.2, Animate(found_).Alpha(1, 0.2f))
      .Call([this] { button_->Owner().SetActive(false); });
}

void ConsensusGuessItemController::DoBoardJump() {
  jump_.Complete();
  Owner().MoveLast();
  // The way back starts 0.2 seconds early, so the jump ends at JumpSeconds, the time the board
  // waits before it reveals the extra answers.
  jump_ = Sequence(*this)
              .Append(Animate(*this).Scale(1.175f, 0.2f).With(Ease::OutBack))
              .Insert(JumpSeconds - 0.2, Animate(*this).Scale(1, 0.2f).With(Ease::OutBack));
}

void ConsensusGuessItemController::ShowRepeatedWord() {
  repeated_.Complete();
  repeated_ =
      Sequence(*this).Append(Animate(highlight_).Alpha(1, 0.2f)).Insert(2.3, Animate(highlight_).Alpha(0, 0.2f));
}

Motion ConsensusGuessItemController::Pop() {
  repeated_.Complete();
  return Sequence(*this)
      .Call([this] {
        // Runs at the card's turn in the sequence, so a jump still going then does not fight over
        // the scale.
        jump_.Kill();
        Owner().MoveLast();
      })
      .Append(Animate(*this).Scale(1.15f, 0.25f))
      .Append(Animate(*this).Scale(1, 0.15f));
}

void ConsensusGuessItemController::SetChoosing(bool choosing) {
  // An earlier repeat mark ends with a fade out, so it must finish before the highlight is set.
  repeated_.Complete();
  // While choosing, a hidden answer is lit and takes presses, and a found one is dimmed to 0.3.
  // Outside choosing, no card is lit, dimmed or pressable.
  bool offered = choosing && !answer_.Revealed;
  highlight_->SetAlpha(offered ? 1 : 0);
  Find<CanvasGroup>()->BlocksPointer = offered;
  Find<CanvasGroup>()->SetAlpha(choosing && !offered ? 0.3f : 1);
}

}
