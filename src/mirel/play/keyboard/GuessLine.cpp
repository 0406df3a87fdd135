/*
 * Shows the guess being typed on one line, with a cursor, a coloured revealed start and a shake on
 * refusal. The text and the revealed length are the state; edits change them and then go through
 * Changed, which redraws, restarts the cursor's blinking and emits OnChanged. The label lies in a
 * masked window and slides left when the text outgrows it.
 */
#include "mirel/play/keyboard/GuessLine.h"

#include "mirel/services/values/GameFacts.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/frame/Wait.h"
#include "platform/motion/Animate.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "platform/ui/Mask.h"

namespace Mirel::Play {

namespace {

constexpr float Height = 58, SideMargin = 26, CursorRoom = 8;

}

std::string Capitalized(std::string_view text) {
  Letters letters(text);
  if (!letters.Empty()) letters[0] = CasingCulture().Upper(letters[0]);
  return letters.ToString();
}

TypedLine TypedLine::In(Builder label) {
  auto& text = label.Add<DsText>("guess-line");
  auto oneLine = text.Style();
  oneLine.Align = Alignment::MiddleLeft;
  oneLine.Wrap = false;
  text.SetStyle(oneLine);
  return {text, label.Pinned("Cursor", Anchors::At(0, 0.5f), {3, 31}).Boxed("caret", "ink").Here};
}

GuessLine& GuessLine::Add(Builder& column, PuzzleType type) {
  std::string game(FactsOf(type).Name);
  auto box = column.Child("GuessLine", {.Height = Height}).Filling("Box").Boxed("guess-line");
  box.Here.Find<DsImageSolid>()->SetColor({}, DsColorComponent(game + "-mid"));
  auto window = box.Filling("Window");
  window.Here.Place.SetSizeDelta({-2 * SideMargin, 0});
  window.Add<Mask>();

  auto& line = box.Add<GuessLine>();
  line.revealedColor_ = game + "-text";
  line.window_ = window.Here;
  line.line_ = TypedLine::In(window.Filling("Guess"));
  return line;
}

void GuessLine::SetLetters(std::string_view letters) {
  if (text_.Count() > InputLimit) return;
  text_.Codes += ToCodePoints(letters);
  // Typing ends the colouring of the whole revealed text.
  revealedLength_ = 0;
  Changed();
}

void GuessLine::EraseLetter() {
  if (text_.Empty()) return;
  text_.Codes.pop_back();
  // Erasing into a revealed start of 3 letters leaves 2 coloured.
  revealedLength_ = std::min(revealedLength_, text_.Count());
  Changed();
}

void GuessLine::EraseGuess() { RevealLetter(""); }

void GuessLine::RevealLetter(std::string_view prefix) {
  text_ = prefix;
  revealedLength_ = text_.Count();
  Changed();
}

void GuessLine::IncorrectAnim() {
  shake_.Complete();
  // The text is emptied without redrawing, so the label keeps the refused guess until the shake
  // completes. Listeners of OnChanged already find an empty guess.
  text_ = {};
  revealedLength_ = 0;
  shake_ = Animate(*this).ShakePosition({14, 0}, ShakeSeconds, {.Vibrato = 22, .Randomness = 0});
  shake_.OnComplete([this] { ShowText(); });
  OnChanged.Emit();
}

void GuessLine::Changed() {
  shake_.Complete();
  ShowText();
  // The new number makes an older Blink stop at its next check.
  Run(Blink(++edits_));
  OnChanged.Emit();
}

void GuessLine::ShowText() {
  // Cutting by code points keeps a letter of several bytes whole. Only the display is recased;
  // GuessText isn't.
  auto shown = ToCodePoints(Capitalized(ToCultureLower(GuessText())));
  auto revealed = ToUtf8(shown.substr(0, revealedLength_));
  if (!revealed.empty())
    revealed = fmt::format("<color={}>{}</color>", DsColorComponent(revealedColor_).GetColor().Hex(), revealed);
  line_.Text->SetText(revealed + ToUtf8(shown.substr(revealedLength_)));
  PlaceCursor();
}

void GuessLine::PlaceCursor() {
  // The place may change before Add has set the label and cursor.
  if (!line_.Cursor) return;
  auto characters = line_.Text->Lines().Characters();
  float end = characters.empty() ? 0 : characters.back().Right;
  line_.Cursor->Place.SetAnchoredPosition({end + 2, 0});
  // In a window of 300, a text ending at 350 moves to -58, which leaves 8 for the cursor. A text
  // that fits stays at 0. The cursor is the label's child and moves along.
  line_.Text->Place().SetAnchoredPosition({std::min(0.f, window_->Place.Size().X - end - CursorRoom), 0});
}

// The cursor stops blinking a while after the last edit, so that an idle screen draws no frames.
Task<> GuessLine::Blink(int edit) {
  // Phases 0 to 12 last half a second each and even ones show the cursor, so it is left visible.
  constexpr int Phases = 12;
  for (int phase = 0; phase <= Phases && edit == edits_; phase++) {
    line_.Cursor->SetActive(phase % 2 == 0);
    co_await Seconds(0.5);
  }
}

}
