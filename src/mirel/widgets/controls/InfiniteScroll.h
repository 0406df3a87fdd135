#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/input/Pointer.h"
#include "platform/motion/Curve.h"

namespace Mirel {

class InfiniteScroll;

enum class CardState { Idle, Dragging, Moving, Snapping, GoingToIndex };

// One card of a carousel. With few cards, the carousel shows several copies of each.
class InfiniteScrollItem : public Component {
public:
  // A tap on the card in focus runs `onClick`. On another it runs `onFocus` and moves one step towards that card.
  void SetupCardButton(ButtonController&, Action onFocus, Action onClick);

  int Index() const { return index_; }
  bool IsFocused() const { return isFocused_; }
  float CenterOffsetX() const { return centerOffsetX_; }  // as a share of the width of all slots; negative on the left

  Signal<> OnCentered;  // it is the nearest to the middle now
  Signal<> OnFocus;     // and the carousel has come to rest
  Signal<> OnLoseFocus;
  Signal<CardState> CardStateChanged;

protected:
  virtual void OnUpdateScrollItem() {}  // after it was moved

private:
  friend class InfiniteScroll;

  Ref<InfiniteScroll> ownerScroll_;
  CardState cardState_ = CardState::Idle;
  int index_ = 0;
  float centerOffsetX_ = 0;
  bool isFocused_ = false;
};

// A row of cards that loops without end. It can be dragged, coasts, and comes to rest with a card in its middle.
class InfiniteScroll : public Component, public PointerListener {
public:
  // How much of something a card gets, by its distance from the middle: see CenterOffsetX.
  struct Effect {
    float At(float distance) const { return Amount * Shape.At(distance); }

    float Amount = 0;
    Curve Shape;
  };

  struct Options {
    float CardWidth = 200, Spacing = 16;
    int CardSideCopies = 2;  // slots on each side of the middle one
    Effect Rotation, Scale, PositionX, PositionY;
    float Friction = 5, SnapSpeed = 12, AutoScrollSpeed = 10;  // per second
    float MinSpeedToSnap = 250;                                // units per second
  };

  // Builds one card in the middle of the given node. It is run again for each copy that is needed.
  using CardMaker = std::function<InfiniteScrollItem&(Builder&)>;

  static InfiniteScroll& Add(Builder& ui, const Room&, Options);

  void AddToList(CardMaker);
  void Init(int startingCardIndex);  // once, after the last card; without cards it does nothing
  bool TryGoToIndex(int);            // the shorter way round; false while it moves, and for a card that it lacks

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
  std::vector<Ref<InfiniteScrollItem>> cards_;  // those without a slot are inactive
  std::vector<Ref<InfiniteScrollItem>> slots_;  // from left to right
  CardState state_ = CardState::Idle;

  // Places count cards along the endless row.
  int center_ = 0, restingPlace_ = 0, goal_ = 0;
  float position_ = 0;  // the place that is in the middle
  float speed_ = 0;     // places per second
  float lastPosition_ = 0, dragOrigin_ = 0;
};

}
