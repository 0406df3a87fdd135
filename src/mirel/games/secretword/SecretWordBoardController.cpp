/*
 * Keeps the guesses in a scrolling list sorted by distance, around a permanent row for the secret
 * word. Init fills the list without motion. A new guess gets its row at once, while a separate
 * card fades in over the board, travels to that row and is destroyed there; the correct answer
 * does the same with the secret row. FocusOnSecret scrolls alongside, and it relies on `height_`,
 * which PlaceChanged keeps equal to the height of the board.
 */
#include "mirel/games/secretword/SecretWordBoardController.h"

#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Layout.h"
#include "platform/layout/LayoutElement.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Mask.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::SecretWord {

namespace {

Wire::SecretWordAttempt RowOf(const SecretWordAttemptResult& result) {
  return {result.Guess, result.Distance, result.DistanceStatus};
}

Motion FadeIn(Node& card) {
  card.Place.SetScale(0.5f);
  // The growth starts at 0.2 and ends within the fade of 0.5, so the card rests for 0.25 and
  // leaves after 0.75 seconds.
  return Sequence(card)
      .Append(Animate(*card.Find<CanvasGroup>()).Alpha(1, 0.5f).With(Ease::InSine))
      .Insert(0.2, Animate(card).Scale(1.025f, 0.2f).With(Ease::OutBack))
      .Wait(0.25f);
}

Motion FadeInCorrect(Node& card) {
  // The curve multiplies the turn of 5, so the card swings to 5, -4 and 2 and ends upright.
  const Curve wobble{{{0, 0}, {0.25f, 1}, {0.5f, -0.8f}, {0.75f, 0.4f}, {1, 0}}};
  card.Place.SetScale(0);
  return Sequence(card)
      .Append(Animate(*card.Find<CanvasGroup>()).Alpha(1, 0.5f).With(Ease::OutQuart))
      .Join(Animate(card).Scale(1.0125f, 0.65f).With(Ease::OutBack))
      .Join(Animate(card).Turn(5, 1.25f).With(wobble))
      .Wait(0.25f);
}

// Moves the card to its row, which may be moving too.
Motion GoToTarget(Node& card, Node& row) {
  // Each step covers a share of the distance still left and reads the row's position afresh. From
  // 100 away, a part of 0.5 leaves 50 and a following 0.8 leaves 10; the last part, 1, lands on
  // the row wherever it is by then.
  auto step = [&card, &row](float part) {
    Vec2 here = card.Place.Position();
    card.Place.SetPosition(here + (row.Place.Position() - here) * part);
  };
  return Animate(card).Between(0.f, 1.f, 0.2f, step).With(Ease::InOutCubic);
}

}

SecretWordBoardController& SecretWordBoardController::Add(Builder& column) {
  auto panel = column.Panel("guess-list", {.Grow = 1}).Named("Board");
  panel.Add<Mask>(27);
  auto& board = panel.Add<SecretWordBoardController>();
  board.scroll_ = Play::ScrollController::Add(panel, {.Grow = 1, .Padding = Margins::Of(0, 8)});
  auto list = board.scroll_->Content();
  // PlaceChanged looks this element up and uses it unchecked, so it must be there before `list_`
  // is set.
  list.Add<LayoutElement>();
  board.list_ = list.Here;
  board.secret_ = Item::Add(list, {});

  auto invitation = panel.Pinned("Invitation", Anchors::At(0.5f, 0), {500, 60}, {0, 12});
  invitation.Add<TextController>("small", TextKey::secretword_tutorial_step_1)
      .SetTextAlignmentOptions(Alignment::Center);
  board.invitation_ = invitation.Here;
  return board;
}

void SecretWordBoardController::Init(const SecretWordPuzzle& puzzle) {
  secret_->Show({.Word = puzzle.GetRevealedLetters()});
  // A distance of 0 is the secret word itself, which already has its row.
  for (auto& result : puzzle.AttemptsResults)
    if (result.Distance != 0) AddRow(result);
  FocusOnSecret(/*seconds=*/0);
}

// A short list is made as high as the board, so that its rows are in the middle.
void SecretWordBoardController::PlaceChanged() {
  // The size can change before Add has made the list. The height isn't stored then, so a later
  // call still applies it.
  if (!list_ || height_ == Place().Size().Y) return;
  height_ = Place().Size().Y;
  list_->Find<LayoutElement>()->Set({.MinHeight = height_});
}

SecretWordGuessItemController& SecretWordBoardController::AddRow(const SecretWordAttemptResult& result) {
  // Each child of the list must carry an Item, since this looks it up without a check. That is why
  // the invitation and the cards are children of the panel.
  auto isAbove = [&](auto& row) { return row->template Find<Item>()->Distance() < result.Distance; };
  // The number of smaller distances is the index: a guess at 3 among rows at -5, 0 and 7 gets
  // place 2. A guess with an equal distance goes above the older one.
  int place = int(std::ranges::count_if(list_->Children(), isAbove));
  Builder list(*list_);
  auto& row = Item::Add(list, RowOf(result));
  row.Owner().SetSiblingIndex(place);
  invitation_->SetActive(false);
  return row;
}

Node& SecretWordBoardController::AddCard(const SecretWordAttemptResult& result) {
  auto card = Builder(Owner()).Pinned("Card", {{0, 0}, {1, 0}}, {0, Item::Height}, {0, Item::Height * 0.75f});
  // Scaling and turning then happen around the middle of the card.
  card.Here.Place.SetPivot({0.5f, 0.5f});
  card.Add<Column>(Column::Options{.ExpandWidth = true});
  auto& fade = card.Add<CanvasGroup>();
  fade.SetAlpha(0);
  // The card lies over the list and would otherwise catch the presses meant for it.
  fade.BlocksPointer = false;
  Item::Add(card, RowOf(result));
  return card.Here;
}

void SecretWordBoardController::InsertNewGuess(const SecretWordAttemptResult& result) {
  auto& row = AddRow(result);
  row.PrepareOpenLayout();
  auto& card = AddCard(result);
  Sequence(*this)
      .Append(FadeIn(card))
      .Append(GoToTarget(card, row.Owner()))
      .Join(row.OpenLayoutSpace())
      .OnComplete([&row, &card] {
        row.BounceElement();
        card.Destroy();
      });
  // Runs at the same time as the sequence above, so the list scrolls while the row opens.
  FocusOnSecret(/*seconds=*/1);
}

// Takes the result by value, because it is used again after the first co_await, when a caller's
// object might be gone.
Task<> SecretWordBoardController::ShowCorrectAnswer(SecretWordAttemptResult result) {
  invitation_->SetActive(false);
  // The player can't scroll the secret row away while the card is on its way to it.
  scroll_->Disable();
  FocusOnSecret(/*seconds=*/1);
  auto& card = AddCard(result);
  co_await Sequence(*this).Append(FadeInCorrect(card)).Append(GoToTarget(card, secret_->Owner()));
  secret_->Show(RowOf(result));
  secret_->BounceElement();
  card.Destroy();
  co_await Sequence(*this).Wait(0.5f);
}

void SecretWordBoardController::RevealLetter(const std::string& prefix) {
  secret_->Show({.Word = prefix});
  secret_->BounceElement();
  FocusOnSecret(/*seconds=*/0.4f);
}

Signal<>& SecretWordBoardController::OnBoardPressDown() const { return scroll_->Find<ScrollView>()->OnDown; }
Signal<>& SecretWordBoardController::OnBoardPressUp() const { return scroll_->Find<ScrollView>()->OnUp; }

float SecretWordBoardController::SecretMiddle() const {
  // Rows may just have been added or resized, so the layout has to be brought up to date before a
  // position is read.
  LayoutNow();
  return -secret_->Place().LocalPosition().Y;
}

// Animates the row's position in the window, so that the row doesn't jump when another one opens above it.
void SecretWordBoardController::FocusOnSecret(float seconds) {
  focus_.Kill();
  // Leftover momentum would move the list between two steps, which the check below would take for
  // the player's scrolling.
  scroll_->Find<ScrollView>()->StopMovement();
  auto offset = [this] { return list_->Place.AnchoredPosition().Y; };
  // `from` is the row's distance from the top of the window. With the row at 900, an offset of 500
  // and a height of 600, it is 400 and goes to 300, so the offset ends at 600. If a row of 80
  // opens above, the row is at 980 and the offset follows to 680.
  auto step = [this, offset, from = SecretMiddle() - offset(), left = offset()](float part) mutable {
    // Something else has scrolled since the last step, such as the player, and takes precedence.
    if (std::abs(offset() - left) > 1) return focus_.Kill();
    ScrollTo(SecretMiddle() - std::lerp(from, height_ / 2, part));
    // Reads the offset back instead of keeping the requested one, which ScrollTo may have clamped.
    left = offset();
  };
  focus_ = Animate(*this).Between(0.f, 1.f, seconds, std::function<void(float)>(step)).With(Ease::InOutSine);
}

void SecretWordBoardController::ScrollTo(float offset) {
  // A list shorter than the board would give a negative range, and std::clamp requires that its
  // upper bound isn't below the lower one.
  float range = std::max(0.f, list_->Place.Size().Y - height_);
  list_->Place.SetAnchoredPosition({0, std::clamp(offset, 0.f, range)});
}

}
