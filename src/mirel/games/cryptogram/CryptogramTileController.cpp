/*
 * Builds and paints one tile of a cryptogram board and plays its short animations. In makes the
 * nodes; Show then stores a cell and a mark, compares the cell with the one before it and starts
 * an animation where something changed. Paint derives the resting look from the stored cell and
 * mark alone. While flashing_ is set, Show leaves the painting to the end of the running
 * animation, which then paints the newest cell.
 */
#include "mirel/games/cryptogram/CryptogramTileController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Cryptogram {

namespace {

using Tile = CryptogramTileController;

constexpr float Edge = 2, Lift = 4;

// Names of the design presets and colours for the four parts of a tile. Apply sets all four, so no
// part keeps the colour of an earlier look.
struct Look {
  std::string_view Ticket, Face, Letter, Number;
};

constexpr Look Open{"ticket", "card", "ink", "ticket-number"};
constexpr Look SameNumber{"ticket-same", "coin-wash", "ink", "paper"};
constexpr Look Selected{"ticket-selected", "sel", "ink", "paper"};
constexpr Look Locked{"ticket-locked", "clear", "ink", "ink"};
constexpr Look Done{"ticket-done", "clear", "on-brand", "clear"};
constexpr Look DoneSelected{"ticket-done-selected", "clear", "ink", "clear"};
constexpr Look Right{"ticket-right", "ok-wash", "ink", "on-brand"};
constexpr Look Wrong{"ticket-wrong", "bad-wash", "bad", "on-brand"};

bool ShowsLetter(const CryptogramLetter& cell) { return cell.Revealed && !cell.IsLocked(); }
bool HasStub(const CryptogramLetter& cell) { return !cell.FullRevealed || cell.IsLocked(); }

// The order of the tests matters: a lock hides every mark, and a fully revealed cell knows only
// marked or unmarked, so SameNumber gives it DoneSelected too.
const Look& LookOf(const CryptogramLetter& cell, TileMark mark) {
  if (cell.IsLocked()) return Locked;
  if (cell.FullRevealed) return mark == TileMark::None ? Done : DoneSelected;
  if (mark == TileMark::Selected) return Selected;
  return mark == TileMark::SameNumber ? SameNumber : Open;
}

void Apply(const Look& look, DsImageSolid& ticket, DsImageSolid& face, DsText& letter, DsText& number) {
  ticket.SetSolidPreset(look.Ticket);
  face.SetColor(DsColorComponent(look.Face));
  letter.SetColor(look.Letter);
  number.SetColor(look.Number);
}

}

Tile& Tile::In(Builder tile) {
  auto& controller = tile.Add<Tile>();
  auto card = tile.Filling("Card");
  controller.card_ = card.Here;
  controller.ticket_ = card.Filling("Ticket").Add<DsImageSolid>("ticket");

  auto face = card.Filling("Face", Edge);
  // The face starts above the stub: of the 79 units of height it covers 26 to 77, with an edge of
  // 2 at the sides and the top.
  face.Here.Place.SetOffsetMin({Edge, StubHeight});
  controller.face_ = face.Add<DsImageSolid>("ticket-face");
  controller.letter_ = face.Letter("ticket-letter", "");

  controller.number_ = card.Pinned("Number", Anchors::At(0.5f, 0), {Size.X, StubHeight}, {0, 1}).Add<DsText>("pill");
  controller.number_->SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::CapHeight});
  return controller;
}

void Tile::AddLock() {
  auto lock = Builder(*card_).Filling("Lock");
  // One group holds the padlock and both arrows, so that the unlock animation can scale and fade
  // them together.
  lock_ = lock.Add<CanvasGroup>();
  lock.Pinned("Padlock", {}, {29, 29}, {0, 11}).Add<DsImage>("lock").SetColor("ticket-lock");

  auto arrows = lock.Pinned("Holders", Anchors::At(0.5f, 0), {Size.X, 20}, {0, 8});
  arrows.Add<Row>(Row::Options{.ChildAlignment = Align::Center});
  leftArrow_ = arrows.Icon("back", 20, "ticket-lock").Owner();
  rightArrow_ = arrows.Icon("next", 20, "ticket-lock").Owner();
}

void Tile::Show(const CryptogramLetter& cell, TileMark mark) {
  auto before = std::exchange(cell_, cell);
  mark_ = mark;
  if (cell.IsLocked() && !lock_) AddLock();

  // An Index below 0 stands for a tile that has shown no cell yet, so the first Show paints
  // without an animation.
  bool wasShown = before.Index >= 0;
  if (wasShown && before.IsLocked() && !cell.IsLocked()) PlayUnlockAnimation();
  if (wasShown && (ShowsLetter(before) != ShowsLetter(cell) || HasStub(before) != HasStub(cell))) PlayCorrectAnim();
  if (!flashing_) Paint();
}

void Tile::Paint() {
  bool locked = cell_.IsLocked();
  Apply(LookOf(cell_, mark_), *ticket_, *face_, *letter_, *number_);
  letter_->SetText(ShowsLetter(cell_) ? ToCultureUpper(cell_.Character) : "");
  number_->SetText(locked || cell_.FullRevealed ? "" : std::to_string(cell_.CryptoNumber));
  // Without a stub the ticket begins 26 units higher, so 53 of its 79 units remain.
  ticket_->Place().SetOffsetMin({0, HasStub(cell_) ? 0 : StubHeight});
  card_->Place.SetAnchoredPosition({0, mark_ == TileMark::Selected ? Lift : 0});
  if (!locked) return;

  // A locked cell in neither of these two states shows both arrows.
  leftArrow_->SetActive(cell_.LockState != CryptogramLockState::RightLocked);
  rightArrow_->SetActive(cell_.LockState != CryptogramLockState::LeftLocked);
}

void Tile::PlayUnlockAnimation() {
  Sequence(*this)
      .Wait(0.15f)
      .Append(Animate(lock_).Scale(1.6f, 0.35f))
      .Join(Animate(lock_).Alpha(0, 0.35f))
      .Call([this] { lock_->Owner().SetActive(false); });
}

Motion Tile::PlayCorrectAnim() {
  // The earlier flash is finished before the flag is set, because its last step clears flashing_
  // and paints.
  flash_.Complete();
  flashing_ = true;
  Apply(Right, *ticket_, *face_, *letter_, *number_);
  letter_->SetText(ToCultureUpper(cell_.Character));

  Sequence flash(*this);
  flash.Append(Animate(card_).PunchScale({0.2f, 0.2f}, 0.3f));
  if (!HasStub(cell_)) {
    number_->SetText("");
    // Starting at 0.1 and lasting 0.2 seconds, the removal of the stub ends together with the
    // punch of 0.3.
    flash.Insert(0.1, Animate(ticket_).OffsetMin({0, StubHeight}, 0.2f));
  }
  flash_ = flash.Call([this] {
    flashing_ = false;
    Paint();
  });
  return flash_;
}

void Tile::ShowWrong(const std::string& typed) {
  Apply(Wrong, *ticket_, *face_, *letter_, *number_);
  letter_->SetText(typed);
}

Motion Tile::PlayIncorrectAnim(const std::string& typed) {
  flash_.Complete();
  flashing_ = true;
  ShowWrong(typed);
  auto erase = [this] {
    flashing_ = false;
    Paint();
  };
  // The typed letter goes at 0.4 seconds, but the motion lasts 0.6, so whoever waits for it gets a
  // pause on the repainted tile.
  flash_ = Sequence(*this).Append(Animate(card_).ShakePosition({6, 0}, 0.4f)).Call(erase).Wait(0.2f);
  return flash_;
}

Motion Tile::WinAnimation() {
  return Sequence(*this)
      .Call([this] { ticket_->SetColor(DsColorComponent("ok")); })
      .Append(Animate(card_).AnchoredY(14, 0.18f))
      .Append(Animate(card_).AnchoredY(0, 0.3f).With(Ease::OutBack));
}

}
