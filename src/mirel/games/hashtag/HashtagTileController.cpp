/*
 * Draws one letter tile and moves it. In builds the nodes, and UpdateView paints them from tile_,
 * the one source for letter and colour. A swap exchanges these contents, so a controller keeps its
 * cell for as long as it lives, and distances between cells can be measured at any moment of a
 * flight. A drag begins with StartDrag and needs EndDrag to lower the tile again. The running
 * motions are kept in members so that a later step can stop or finish them.
 */
#include "mirel/games/hashtag/HashtagTileController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Hashtag {

namespace {

constexpr float Beat = 0.3f;  // seconds
constexpr float LiftedScale = 1.2f, LiftedDegrees = 7;
constexpr float HoverOffset = 0.62f * HashtagTileController::Side;

struct HashtagTileStyleElement {
  std::string_view Solid, Shadow, Letter;
  Vec2 OffsetMin, OffsetMax;  // the margins of the tile's face in its cell; its lower edge needs the room below
};

const HashtagTileStyleElement& StyleOf(TileState state) {
  // The state's number is the index, so the rows must stay in the order of TileState. A new state
  // needs a row here, or StyleOf throws.
  static constexpr HashtagTileStyleElement styles[] = {
      {"hashtag-other", "hashtag-shadow", "on-hashtag-other", {0, 5}, {0, 0}},
      {"hashtag-near", "hashtag-shadow-round", "on-coin", {1, 4}, {-1, 2}},
      {"hashtag-right", "hashtag-shadow", "on-brand", {0, 0}, {0, 0}},
  };
  // A negative number becomes a huge one in the cast, so this one comparison rejects it too.
  if (std::size_t(state) < std::size(styles)) return styles[std::size_t(state)];
  throw std::logic_error(fmt::format("Estado não encontrado no HashtagTileStyles {}", int(state)));
}

}

HashtagTileController& HashtagTileController::In(Builder cell, const HashtagTile& tile) {
  auto& controller = cell.Add<HashtagTileController>();
  auto body = cell.Filling("Body");
  controller.body_ = body.Here;
  controller.shadow_ = body.Pinned("Shadow", Anchors(), {Side, Side}, {2, -12}).Boxed("hashtag-shadow").Here;
  controller.shadow_->SetActive(false);

  auto face = body.Filling("Face");
  controller.face_ = face.Add<DsImageSolid>();
  controller.letter_ = face.Letter("hashtag-letter", "");
  auto tick = face.Pinned("Tick", Anchors::At(1, 1), {20, 20}, {-6, -6});
  tick.Add<DsImage>("check").SetColor("on-brand");
  controller.tick_ = tick.Here;

  // Set directly and not by UpdateState, which would skip the painting of a tile in the default
  // state and would animate a tile that is correct from the start.
  controller.tile_ = tile;
  controller.UpdateView();
  return controller;
}

void HashtagTileController::UpdateView() {
  auto& look = StyleOf(tile_.State);
  face_->SetSolidPreset(look.Solid);
  face_->Place().SetOffsetMin(look.OffsetMin);
  face_->Place().SetOffsetMax(look.OffsetMax);
  shadow_->Find<DsImageSolid>()->SetSolidPreset(look.Shadow);
  letter_->SetText(tile_.Value);
  letter_->SetColor(look.Letter);
  tick_->SetActive(tile_.IsCorrect());
}

void HashtagTileController::UpdateState(TileState state) {
  // exchange returns the old state. A tile whose state stays the same ends here, so validating the
  // board again does not replay its animation.
  if (std::exchange(tile_.State, state) == state) return;
  UpdateView();
  if (!tile_.IsCorrect()) return;

  SwipeFeedback();
  tick_->Place.SetScale(0);
  Animate(tick_).Scale(1, Beat).With(Ease::OutBack);
}

void HashtagTileController::Exchange(HashtagTileController& other) {
  // Line and Column are left out because they belong to the cell and not to the letter.
  std::swap(tile_.Value, other.tile_.Value);
  std::swap(tile_.State, other.tile_.State);
  UpdateView();
  other.UpdateView();
}

Motion HashtagTileController::Lift() {
  // The last sibling is drawn on top, so the lifted tile passes over its neighbours.
  Owner().MoveLast();
  shadow_->SetActive(true);
  return Sequence(*this)
      .Append(Animate(body_).Scale(LiftedScale, Beat))
      .Join(Animate(body_).Rotation(LiftedDegrees, Beat));
}

Motion HashtagTileController::Drop() {
  // The shadow goes only after the tile has come down, because it belongs to the lifted look.
  return Sequence(*this).Append(Animate(body_).Scale(1, Beat)).Join(Animate(body_).Rotation(0, Beat)).Call([this] {
    shadow_->SetActive(false);
  });
}

void HashtagTileController::StartDrag() { lift_ = Lift(); }

void HashtagTileController::FollowTouchPoint(Vec2 world) { body_->Place.SetPosition(world); }

void HashtagTileController::HoverOver(const HashtagTileController& other) {
  Vec2 way = other.Place().LocalPosition() - Place().LocalPosition();
  // Keeps the hovering tile from sticking out at the right edge. With five columns the middle is
  // 2, so over columns 3 and 4 it moves left by 0.62 * 91, about 56 units, and over columns 0 to 2
  // it moves right.
  float inwards = other.tile_.Column > BoardSide / 2 ? -1 : 1;
  // Arrow keys can come faster than the motion ends, and two motions would pull the body to
  // different cells.
  hover_.Kill();
  hover_ = Animate(body_).AnchoredPosition(way + Vec2{inwards, 1} * HoverOffset, Beat / 2);
}

Motion HashtagTileController::EndDrag() {
  // A lift or hover that is still running would work against the way back, so both are stopped
  // first.
  lift_.Kill();
  hover_.Kill();
  return Sequence(*this).Append(Drop()).Join(Animate(body_).AnchoredPosition({0, 0}, Beat).With(Ease::OutBack));
}

void HashtagTileController::SwipeFeedback() {
  // Finishing the old punch returns the face to its normal size. A new punch that started in the
  // middle of it would take a distorted size as its base.
  feedback_.Complete();
  feedback_ = Animate(face_).PunchScale({0.2f, 0.2f}, Beat, {.Vibrato = 5, .Elasticity = 0.2f});
}

Motion HashtagTileController::SwitchFeedback(HashtagTileController& other) {
  Sequence flight(*this);
  // Both tiles move on one timeline: they lift from 0 to 0.3 seconds, fly from 0.3 to 0.9, and
  // come down from 0.6 to 0.9, so that they land as the flight ends.
  for (auto [tile, goal] : {std::pair(&other, this), std::pair(this, &other)}) {
    Vec2 way = goal->Place().LocalPosition() - tile->Place().LocalPosition();
    flight.Insert(0, tile->Lift());
    flight.Insert(Beat, Animate(tile->body_).AnchoredPosition(way, 2 * Beat).With(Ease::OutBack));
    flight.Insert(2 * Beat, tile->Drop());
  }
  return flight.OnComplete([this, &other] {
    // Each body now lies over the other cell with its old letter. Putting the bodies back and
    // exchanging the contents in the same step leaves the picture as it is, while each controller
    // is at home again. Both tiles must live until then.
    for (auto* tile : {this, &other}) tile->body_->Place.SetAnchoredPosition({0, 0});
    Exchange(other);
  });
}

Motion HashtagTileController::OutFeedback() { return Animate(body_).PunchScale({0.1f, 0.1f}, 0.2f); }

void HashtagDraggedTileController::SetValue(HashtagTileController& tile) {
  TileController = tile;
  // Removes the copy from an earlier call, so that there is one at most.
  Owner().DestroyChildren();
  HashtagTileController::In(Builder(Owner()).Filling("Tile"), tile.Tile());
}

}
