/*
 * Draws one word card and plays its motions. UpdateState derives the look from the word, so it can
 * be called after each change; ShowWrong lays a passing look over it that the next UpdateState
 * clears. The moving and correct motions shift the face inside the tile, while the shake and the
 * punch act on the tile itself.
 */
#include "mirel/games/connected/ConnectedTileController.h"

#include "mirel/games/connected/ConnectedGroupView.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Connected {

using Tile = ConnectedTileController;

constexpr Vec2 MarkSize{31, 31};

Tile& Tile::In(Builder tile, const ConnectedWord& word) {
  auto& controller = tile.Add<Tile>();
  auto face = tile.Filling("Face");
  controller.face_ = face.Add<DsImageSolid>("word-card");
  controller.trim_ = face.Filling("Trim", 7).Boxed("word-card-trim").Here;
  controller.text_ = face.Filling("Word", 6).Letter("word-card", word.Word);
  controller.UpdateState(word);
  return controller;
}

void Tile::UpdateState(const ConnectedWord& word) {
  bool chosen = word.State == ConnectedWordState::Selected;
  face_->SetDesign({.Solid = chosen ? "word-card-chosen" : "word-card"});
  if (word.Found()) face_->SetDesign({.Solid = "group", .Fill = DsColorComponent(LookOf(word.GroupColor).Color)});
  if (!word.Found()) face_->Sink(chosen);
  text_->SetColor(word.Found() ? "on-group" : chosen ? "on-brand" : "ink");
  trim_->SetActive(chosen);

  if (cross_) cross_->SetActive(false);
  // Made once and kept, so a later redraw neither builds it again nor repeats the punch.
  if (word.Revealed && !hint_) AddHint(word.GroupColor);
}

void Tile::AddHint(ConnectedTileColor color) {
  auto hint = Builder(face_->Owner()).Filling("Hint");
  hint.Add<DsImageSolid>("word-card-hint").SetColor(std::nullopt, DsColorComponent(LookOf(color).Color));
  DrawMark(hint.Pinned("Mark", Anchors::At(0, 1), MarkSize, {11, -11}), color);
  hint_ = hint.Here;
  Animate(*this).PunchScale({0.1f, 0.1f}, 0.4f);
}

void Tile::ShowWrong() {
  face_->SetDesign({.Solid = "word-card-wrong"});
  text_->SetColor("bad");
  trim_->SetActive(false);
  if (!cross_) {
    auto cross = Builder(face_->Owner()).Pinned("Cross", Anchors::At(1, 1), MarkSize, {-11, -11});
    cross.Add<DsImage>("close").SetColor("bad");
    cross_ = cross.Here;
  }
  cross_->SetActive(true);
}

Motion Tile::PlayWrongAnim() {
  ShowWrong();
  return Animate(*this).ShakePosition({9, 0}, 0.5f);
}

// Slides the face while the tile stays at its old place, then moves the tile and puts the face
// back to zero in one step, so nothing jumps on the screen. For a tile at x 10 going to 150, the
// face slides to 140; then the tile is at 150 and the face at 0.
Motion Tile::PlayMove(Vec2 place) {
  auto arrive = [this, place] {
    Place().SetAnchoredPosition(place);
    face_->Place().SetAnchoredPosition({});
  };
  return Sequence(*this)
      .Append(Animate(face_).AnchoredPosition(place - Place().AnchoredPosition(), 0.4f).With(Ease::InOutCubic))
      .Call(arrive);
}

Motion Tile::PlayCorrectAnim() {
  Owner().MoveLast();  // the card must be in front of the others while it moves
  return Sequence(*this)
      .Append(Animate(face_).AnchoredY(16, 0.14f))
      .Append(Animate(face_).AnchoredY(0, 0.2f).With(Ease::OutBack));
}

}
