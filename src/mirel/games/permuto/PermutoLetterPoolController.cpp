/*
 * Lays out the letters on a circle, turns drags into slot numbers and draws the thread through the
 * selected letters. Init is called once, after In, since it creates the beads and starts
 * listening. A drag emits signals without selecting anything; the selection changes through
 * AddSelectionLine and RemoveLastLine, which keep selection_ and lines_ at the same length. It
 * then flows back into hit testing, because IsNarrowed reads it together with lastTouched_.
 */
#include "mirel/games/permuto/PermutoLetterPoolController.h"

#include <numbers>

#include "mirel/play/board/DragController.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"

namespace Mirel::Permuto {

namespace {

constexpr float Turn = 2 * std::numbers::pi_v<float>, InitialAngle = Turn / 4;
constexpr float InnerRadius = 66, OuterRadius = PermutoLetterPoolController::Side / 2;
constexpr float RingWidth = 35;

struct Measures {
  float Distance;  // from the middle of the wheel to a letter
  float BeadSide;
  float NarrowedRadius;  // replaces InnerRadius for some letters: see IsNarrowed
};

// In each set a bead reaches at most 170 from the middle (for example 121 + 98 / 2), which is
// inside OuterRadius at 175.
Measures MeasuresFor(std::size_t letters) {
  if (letters <= 5) return {.Distance = 121, .BeadSide = 98, .NarrowedRadius = 81};
  if (letters == 6) return {.Distance = 126, .BeadSide = 87, .NarrowedRadius = 91};
  return {.Distance = 131, .BeadSide = 78, .NarrowedRadius = 101};
}

}

PermutoLetterPoolController& PermutoLetterPoolController::In(Builder square) {
  auto& wheel = square.Add<PermutoLetterPoolController>();
  wheel.ring_ = square.Pinned("Ring", {}, {}).Boxed("permuto-ring").Here;
  wheel.lines_ = ObjectPoolingController<SelectionLine>(square.Filling("Thread").Here);
  wheel.beads_ = square.Filling("Letters").Here;
  return wheel;
}

std::string PermutoLetterPoolController::LetterName(int slot) { return fmt::format("Letter-{}", slot); }

void PermutoLetterPoolController::Init(const std::vector<std::string>& letters, const PermutoColors& colors) {
  colors_ = colors;
  auto measures = MeasuresFor(letters.size());
  ring_->Place.SetSize(Vec2{1, 1} * (2 * measures.Distance + RingWidth));
  ring_->Find<DsImageSolid>()->SetColor({}, colors.Edge);
  for (auto& letter : letters) {
    // letters_ grows with each AddLetter, so its size is the slot being placed. Angles grow
    // counterclockwise: of five letters, slot 1 is at 90 + 72 = 162 degrees.
    float angle = InitialAngle + Turn * float(letters_.size()) / float(letters.size());
    AddLetter(letter, Vec2{std::cos(angle), std::sin(angle)} * measures.Distance, measures.BeadSide);
  }
  Listen();
}

void PermutoLetterPoolController::AddLetter(const std::string& text, Vec2 at, float side) {
  auto bead = Builder(*beads_).Pinned(LetterName(int(letters_.size())), {}, {side, side}, at);
  bead.Add<DsImageSolid>("permuto-bead").SetColor({}, colors_.Edge);
  auto highlight = bead.Filling("Highlight");
  highlight.Add<DsImageSolid>("permuto-chip").SetColor(colors_.Fill, colors_.Lip);
  highlight.Here.Place.SetScale(0);
  highlight.Here.SetActive(false);
  auto& label = bead.Filling("Text", side / 14).Letter("letter", ToCultureUpper(text));
  letters_.push_back({bead.Here, highlight.Here, label});
}

void PermutoLetterPoolController::Listen() {
  auto& drag = Owner().Add<Play::DragController>();
  drag.OnStart.Subscribe(*this, [this](Vec2 world) {
    lastTouched_.reset();  // no letter is narrowed when the first one is chosen
    lastTouched_ = GetLetterUnderPointer(Place().FromWorld(world));
    if (lastTouched_) OnTouchFirstLetter.Emit(*lastTouched_);
  });
  drag.OnMove.Subscribe(*this, [this](Vec2 world) {
    Vec2 finger = Place().FromWorld(world);
    auto slot = GetLetterUnderPointer(finger);
    // Over a gap the last letter is kept, so its neighbors stay narrowed until another letter is
    // touched.
    if (slot) lastTouched_ = slot;
    UpdateLetterSelection.Emit(slot, finger);
  });
  drag.OnEnd.Subscribe(*this, [this](Vec2) { EndLetterSelection.Emit(); });
  drag.OnAbort.Subscribe(*this, [this] { AbortLetterSelection.Emit(); });
}

std::optional<int> PermutoLetterPoolController::GetLetterUnderPointer(Vec2 point) const {
  int count = int(letters_.size());
  // The added turn keeps the value positive, as the modulo would otherwise give negative slots.
  // With five letters, a point straight to the left gives 1.25 turns, 6.25 after scaling, 6 after
  // rounding, and 6 % 5 = slot 1.
  float turns = (std::atan2(point.Y, point.X) - InitialAngle) / Turn + 1;
  int slot = int(std::lround(turns * float(count))) % count;
  float inner = IsNarrowed(slot) ? MeasuresFor(count).NarrowedRadius : InnerRadius;
  if (point.Length() < inner || point.Length() > OuterRadius) return {};
  return slot;
}

// The finger may pass these letters on its way across the wheel, so they must be touched further out.
bool PermutoLetterPoolController::IsNarrowed(int slot) const {
  if (!lastTouched_) return false;
  int apart = std::abs(slot - *lastTouched_);
  // The second test closes the circle: in a wheel of five, slots 0 and 4 are neighbors too.
  return apart == 1 || apart == std::ssize(letters_) - 1 || std::ranges::count(selection_, slot);
}

// Pins the free end of the previous line to this letter and starts a new line here, so each
// selected letter has one line and the last line follows the finger.
void PermutoLetterPoolController::AddSelectionLine(int slot) {
  Vec2 at = GetLetter(slot).Place.AnchoredPosition();
  if (auto* last = lines_.Last()) last->SnapTo(at);
  lines_.Add(SelectionLineTemplate(std::string(colors_.Fill))).StartAt(at);
  selection_.push_back(slot);
  SetSelected(slot, true);
}

// Needs at least one selected letter. The line that becomes the last had its end pinned to the
// removed letter, so it is drawn back to its own until the next UpdateSelection.
void PermutoLetterPoolController::RemoveLastLine() {
  SetSelected(selection_.back(), false);
  selection_.pop_back();
  lines_.Remove(*lines_.Last());
  if (auto* last = lines_.Last()) last->SnapTo(GetLetter(selection_.back()).Place.AnchoredPosition());
}

void PermutoLetterPoolController::UpdateSelection(Vec2 finger) {
  if (auto* last = lines_.Last()) last->Follow(finger);
}

void PermutoLetterPoolController::ClearSelection() {
  while (!selection_.empty()) RemoveLastLine();
}

void PermutoLetterPoolController::SetSelected(int slot, bool selected) {
  auto& letter = letters_.at(slot);
  float seconds = selected ? 0.2f : 0.1f;
  Ease ease = selected ? Ease::OutExpo : Ease::InBack;
  letter.Text->SetColor(selected ? "on-brand" : "ink");
  // Stops the change in progress, whose closing call could otherwise hide a highlight that has
  // just been selected again.
  letter.Change.Kill();
  letter.Highlight->SetActive(true);
  letter.Change = Sequence(*this)
                      .Append(Animate(letter.Highlight).Scale(selected ? 1.1f : 0, seconds).With(ease))
                      .Join(Animate(letter.Text).Scale(selected ? 1.1f : 1, seconds).With(ease))
                      .Call([highlight = letter.Highlight, selected] { highlight->SetActive(selected); });
}

// The beads keep their slots and just the texts change, at 0.3 seconds, when the beads meet in the
// middle. newOrder needs a text for each slot. A bead's home is read from its current position, so
// one shuffle must end before the next starts.
Task<> PermutoLetterPoolController::ShuffleLetters(std::vector<std::string> newOrder) {
  Sequence shuffle(*this);
  for (std::size_t slot = 0; slot < letters_.size(); slot++) {
    auto& letter = letters_[slot];
    shuffle.Insert(0, Animate(letter.Bead).AnchoredPosition({}, 0.3f));
    shuffle.Insert(0.3, [label = letter.Text, text = newOrder[slot]] { label->SetText(ToCultureUpper(text)); });
    shuffle.Insert(0.3, Animate(letter.Bead).AnchoredPosition(letter.Bead->Place.AnchoredPosition(), 0.3f));
  }
  co_await shuffle.With(Ease::OutSine).After(0.2f);
}

}
