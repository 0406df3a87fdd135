#include "mirel/widgets/controls/InfiniteScroll.h"

#include "platform/frame/Engine.h"
#include "platform/ui/ScrollView.h"

namespace Mirel {

void InfiniteScrollItem::SetupCardButton(ButtonController& button, Action onFocus, Action onClick) {
  button.SetClick([this, onFocus, onClick] {
    if (auto& action = isFocused_ ? onClick : onFocus) action();
    if (isFocused_ || !ownerScroll_->CanMove()) return;
    ownerScroll_->GoTo(ownerScroll_->restingPlace_ + (centerOffsetX_ > 0 ? 1 : -1), CardState::GoingToIndex);
  });
}

InfiniteScroll& InfiniteScroll::Add(Builder& ui, const Room& room, Options options) {
  auto& scroll = ui.Child("Carousel", room).Boxed("clear").Add<InfiniteScroll>();
  scroll.options_ = std::move(options);
  return scroll;
}

void InfiniteScroll::AddToList(CardMaker maker) {
  makers_.push_back(std::move(maker));
  Make(Count() - 1);
}

InfiniteScrollItem& InfiniteScroll::Make(int index) {
  Owner().BuildBelow([&] {
    Builder ui(Owner());
    cards_.emplace_back(makers_[index](ui));
  });
  auto& card = *cards_.back();
  card.ownerScroll_ = *this;
  card.index_ = index;
  card.Owner().SetActive(false);
  return card;
}

InfiniteScrollItem& InfiniteScroll::Take(int place) {
  int index = Wrapped(place);
  auto free =
      std::ranges::find_if(cards_, [&](auto& card) { return card->index_ == index && !card->Owner().IsSetActive(); });
  auto& card = free != cards_.end() ? **free : Make(index);
  card.Owner().SetActive(true);
  return card;
}

void InfiniteScroll::Init(int startingCardIndex) {
  if (makers_.empty()) return;

  center_ = restingPlace_ = startingCardIndex;
  position_ = float(center_);
  int side = Count() > 1 ? options_.CardSideCopies : 0;
  for (int place = center_ - side; place <= center_ + side; place++) slots_.emplace_back(Take(place));
  LayOut();
  Focus();
}

bool InfiniteScroll::TryGoToIndex(int index) {
  if (!CanMove() || index < 0 || index >= Count() || state_ != CardState::Idle) return false;

  int direct = index - CurrentIndex();
  int steps = direct;
  for (int around : {direct - Count(), direct + Count()})
    if (std::abs(around) <= std::abs(steps)) steps = around;
  GoTo(restingPlace_ + steps, CardState::GoingToIndex);
  return true;
}

bool InfiniteScroll::BeginDrag(const Pointer& pointer) {
  if (!CanMove() || !Interactable) return false;

  dragOrigin_ = position_ + PointIn(Owner(), pointer).X / Step();
  lastPosition_ = position_;
  speed_ = 0;
  SetState(CardState::Dragging);
  return true;
}

void InfiniteScroll::Drag(const Pointer& pointer) { position_ = dragOrigin_ - PointIn(Owner(), pointer).X / Step(); }

void InfiniteScroll::EndDrag(const Pointer&) { SetState(CardState::Moving); }

void InfiniteScroll::SetState(CardState state) {
  state_ = state;
  WantFrames(state != CardState::Idle);
}

void InfiniteScroll::GoTo(int place, CardState state) {
  goal_ = place;
  SetState(state);
}

void InfiniteScroll::EachFrame() {
  if (state_ == CardState::Idle) return WantFrames(false);

  auto seconds = Engine::Current().Time.Delta();
  if (state_ == CardState::Moving)
    Coast(seconds);
  else if (state_ != CardState::Dragging)
    Approach(seconds);
  else if (seconds > 0)
    speed_ = (position_ - std::exchange(lastPosition_, position_)) / seconds;

  for (int nearest = int(std::lround(position_)); center_ != nearest;) Recycle(nearest > center_ ? 1 : -1);
  LayOut();
  if (state_ == CardState::Idle) Focus();
}

void InfiniteScroll::Coast(float seconds) {
  speed_ *= 1 - std::min(seconds * options_.Friction, 1.0f);
  position_ += speed_ * seconds;
  if (std::abs(speed_) * Step() <= options_.MinSpeedToSnap) GoTo(int(std::lround(position_)), CardState::Snapping);
}

void InfiniteScroll::Approach(float seconds) {
  constexpr float CloseEnough = 3;  // units
  float rate = state_ == CardState::Snapping ? options_.SnapSpeed : options_.AutoScrollSpeed;
  position_ = std::lerp(position_, float(goal_), std::min(seconds * rate, 1.0f));
  if (std::abs(position_ - float(goal_)) * Step() > CloseEnough) return;

  position_ = float(goal_);
  restingPlace_ = goal_;
  SetState(CardState::Idle);
}

// Takes the slot at one end away from its card, and gives the next card of the row a slot at the other end.
void InfiniteScroll::Recycle(int direction) {
  if (auto& card = CenterCard(); std::exchange(card.isFocused_, false)) card.OnLoseFocus.Emit();

  center_ += direction;
  auto leaving = direction > 0 ? slots_.begin() : slots_.end() - 1;
  (*leaving)->Owner().SetActive(false);
  slots_.erase(leaving);
  auto& coming = Take(center_ + direction * options_.CardSideCopies);
  slots_.emplace(direction > 0 ? slots_.end() : slots_.begin(), coming);
  CenterCard().OnCentered.Emit();
}

void InfiniteScroll::LayOut() {
  int side = int(slots_.size()) / 2;
  for (int slot = -side; slot <= side; slot++) {
    auto& card = *slots_[slot + side];
    float places = float(center_ + slot) - position_;
    card.centerOffsetX_ = places / float(slots_.size());

    float distance = std::abs(card.centerOffsetX_);
    float sign = places > 0 ? 1 : -1;
    card.Place().SetAnchoredPosition(
        {places * Step() + sign * options_.PositionX.At(distance), options_.PositionY.At(distance)});
    card.Place().SetRotation(sign * options_.Rotation.At(distance));
    card.Place().SetScale(1 + options_.Scale.At(distance));
    if (std::exchange(card.cardState_, state_) != state_) card.CardStateChanged.Emit(state_);
    card.OnUpdateScrollItem();
  }

  for (int distance = side; distance >= 0; distance--)
    for (int slot : {side - distance, side + distance}) slots_[slot]->Owner().MoveLast();
}

void InfiniteScroll::Focus() {
  CenterCard().isFocused_ = true;
  CenterCard().OnFocus.Emit();
}

}
