#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/input/Pointer.h"
#include "platform/motion/Curve.h"

namespace Mirel {

class InfiniteScroll;

enum class CardState { Idle, Dragging, Moving, Snapping, GoingToIndex };

// If there are few cards, the carousel shows several copies of each.
class InfiniteScrollItem : public Component {
public:
  // Pressing the card in focus runs `onClick`. Pressing another one runs `onFocus` and moves one step towards it.
  void SetupCardButton(ButtonController&, Action onFocus, Action onClick);

  int Index() const { return index_; }
  bool IsFocused() const { return isFocused_; }
  // As a part of the width of all slots; negative to the left of the middle.
  float CenterOffsetX() const { return centerOffsetX_; }

  Signal<> OnCentered;  // emitted when this card has become the nearest to the middle
  Signal<> OnFocus;     // emitted when the carousel has stopped at this card
  Signal<> OnLoseFocus;
  Signal<CardState> CardStateChanged;

protected:
  virtual void OnUpdateScrollItem() {}  // called after the card was moved

private:
  friend class InfiniteScroll;

  Ref<InfiniteScroll> ownerScroll_;
  CardState cardState_ = CardState::Idle;
  int index_ = 0;
  float centerOffsetX_ = 0;
  bool isFocused_ = false;
};

// A row of cards without an end. After a drag it moves on for a while and stops with a card in the middle.
class InfiniteScroll : public Component, public PointerListener {
public:
  struct Effect {
    float At(float distance) const { return Amount * Shape.At(distance); }

    float Amount = 0;
    Curve Shape;
  };

  struct Options {
    float CardWidth = 200, Spacing = 16;
    int CardSideCopies = 2;  // the number of slots on each side of the middle one
    Effect Rotation, Scale, PositionX, PositionY;
    float Friction = 5, SnapSpeed = 12, AutoScrollSpeed = 10;  // per second
    float MinSpeedToSnap = 250;                                // units per second
  };

  // This function is called again for each copy of the card.
  using CardMaker = std::function<InfiniteScrollItem&(Builder&)>;

  static InfiniteScroll& Add(Builder& ui, const Room&, Options);

  void AddToList(CardMaker);
  void Init(int startingCardIndex);  // called once, after the last card was added; does nothing if there are no cards
  // Takes the shorter way. Returns false if the carousel is moving or has no such card.
  bool TryGoToIndex(int);

  int CurrentIndex() const { return Wrapped(center_); }
  CardState State() const { return state_; }

  bool Interactable = true;

  bool BeginDrag(const Pointer&) override;
  void Drag(const Pointer&) override;
  void EndDrag(const Pointer&) override;

protected:
  void EachFrame() override;

private:
  friend class InfiniteScrollItem;

  int Count() const { return int(makers_.size()); }
  int Wrapped(int place) const { return Count() > 0 ? (place % Count() + Count()) % Count() : 0; }
  float Step() const { return options_.CardWidth + options_.Spacing; }
  bool CanMove() const { return slots_.size() > 1; }
  InfiniteScrollItem& CenterCard() const { return *slots_[slots_.size() / 2]; }

  InfiniteScrollItem& Make(int index);
  InfiniteScrollItem& Take(int place);
  void SetState(CardState);
  void GoTo(int place, CardState);
  void Coast(float seconds);
  void Approach(float seconds);
  void Recycle(int direction);
  void LayOut();
  void Focus();

  Options options_;
  std::vector<CardMaker> makers_;
  std::vector<Ref<InfiniteScrollItem>> cards_;  // cards without a slot are inactive
  std::vector<Ref<InfiniteScrollItem>> slots_;  // from left to right
  CardState state_ = CardState::Idle;

  // A place is the number of a card in the endless row. It can be negative or larger than the number of cards.
  int center_ = 0, restingPlace_ = 0, goal_ = 0;
  float position_ = 0;  // the place in the middle, with a fraction while the row moves
  float speed_ = 0;     // places per second
  float lastPosition_ = 0, dragOrigin_ = 0;
};

}
