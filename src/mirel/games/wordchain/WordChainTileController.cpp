/*
 * Decides how a tile looks from the state of its word, and draws that look. TileLook::Of picks a
 * kind and a letter, Show stores them, and Paint turns the kind into colors. The cursor and the
 * highlight of the current row are kept apart from the look, so either can change without a new
 * letter.
 */
#include "mirel/games/wordchain/WordChainTileController.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"

namespace Mirel::WordChain {

TileLook TileLook::Of(const WordChainWord& word, const WordChainTile& tile) {
  // The order of these tests matters. A solved word shows W with its accents, and its dark tiles
  // become padding. In an unsolved word, tiles beyond the answer are padding only if the player
  // knows the length; otherwise they look open like the rest and give nothing away.
  if (tile.Type == WordChainTileType::White && word.Revealed) return {Appended, tile.W};
  if (word.Revealed) return tile.Type == WordChainTileType::Green ? TileLook{Solved, tile.W} : TileLook{Padding};
  if (word.UnavailableLettersDisabled && !tile.IsInputWord) return {Padding};
  return tile.IsRevealed ? TileLook{Given, tile.N} : TileLook{Open, tile.InputLetter};
}

WordChainTileController& WordChainTileController::In(Builder tile, TileLook look) {
  auto& controller = tile.Add<WordChainTileController>();
  controller.face_ = tile.Filling("Face").Add<DsImageSolid>("tile");
  controller.marker_ = tile.Filling("Marker").Boxed("chain-cursor").Here;
  controller.marker_->SetActive(false);
  controller.underline_ =
      tile.Pinned("Underline", Anchors::At(0.5f, 0), {18, 3}, {0, 6}).Boxed("dot", "wordchain-ink").Here;
  controller.letter_ = tile.Filling("Middle", -3).Letter("letter", "");
  // Comes last, because Paint uses the face, the letter and the underline that are created above.
  controller.Show(std::move(look));
  return controller;
}

void WordChainTileController::Show(TileLook look) {
  look_ = std::move(look);
  letter_->SetText(look_.Letter);
  Paint();
}

void WordChainTileController::SetWrongColor() {
  SetSelected(false);
  // Given letters keep their look, since they were not part of the player's mistake. Empty tiles
  // don't change either.
  if (look_.Kind == TileLook::Open && !look_.Letter.empty()) Show({TileLook::Wrong, look_.Letter});
}

void WordChainTileController::SetInCurrentWord(bool inCurrentWord) {
  // The exchange stores the new value and returns the old one, so the tile is painted again only
  // when the value changes.
  if (std::exchange(inCurrentWord_, inCurrentWord) != inCurrentWord) Paint();
}

void WordChainTileController::Paint() {
  // Indexed by TileLook::Face, so the rows must stay in the order of that enum.
  static constexpr struct {
    std::string_view Solid, InCurrentWord, Ink;
  } paints[] = {
      {"tile", "chain-open", "ink"},                            // Open
      {"chain-given", "chain-given-current", "wordchain-ink"},  // Given
      {"chain-solved", "chain-solved", "on-brand"},             // Solved
      {"tile", "tile", "soft"},                                 // Appended
      {"chain-padding", "chain-padding", "ink"},                // Padding
      {"tile-wrong", "tile-wrong", "bad"},                      // Wrong
  };
  auto& paint = paints[look_.Kind];
  face_->SetSolidPreset(inCurrentWord_ ? paint.InCurrentWord : paint.Solid);
  // Shrinks the face and not the whole tile. The scale is set back to 1 for the other kinds,
  // because padding can turn into a letter when the word is solved.
  face_->Place().SetScale(look_.Kind == TileLook::Padding ? 0.2f : 1);
  letter_->SetColor(paint.Ink);
  underline_->SetActive(look_.Kind == TileLook::Given);
}

void WordChainTileController::SetSelected(bool selected) {
  // Without this test, each update of the selection would start the cursor's animation again.
  if (marker_->IsSetActive() == selected) return;
  // A running animation would otherwise go on changing the scale of a marker that is being hidden
  // or restarted.
  select_.Kill();
  marker_->SetActive(selected);
  if (!selected) return;
  marker_->Place.SetScale(1.35f);
  select_ = Animate(marker_).Scale(1, 0.125f);
}

Motion WordChainTileController::PlayLetterScaleUp() {
  letter_->Place().SetScale(0);
  return Animate(letter_).Scale(1, 0.2f);
}

}
