/*
 * Declares the page that joins the wheel, the board, the row of chips and the buttons to the
 * puzzle. The template builds the widgets and fills Parts, SetUp then draws the puzzle and binds
 * the input, and BeginPlay enters the first state.
 */
#pragma once
#include "mirel/games/permuto/PermutoBoardController.h"
#include "mirel/games/permuto/PermutoBonusWords.h"
#include "mirel/games/permuto/PermutoLetterPoolController.h"
#include "mirel/games/permuto/PermutoSelectedLettersController.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Permuto {

class PermutoPuzzleScene : public Play::PuzzleSceneOf<PermutoPuzzle> {
public:
  void Draw(const PermutoPuzzle&);
  std::shared_ptr<const WordDictionary> GetPuzzleDictionary() const;

  // The wheel owns the selection; the scene keeps no list of slots, just the letters in the saved
  // guess.
  const Slots& Selection() const { return Parts.LetterPool->Selection(); }
  void Select(int slot);
  void UnselectLast();
  void ClearSelection();

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override;
  int PowerUpsUsed() const override { return Puzzle().PowerUpUsed; }

  // Assigned in PermutoPuzzleSceneTemplate. A new part must be set there before SetUp uses it.
  struct {
    Ref<PermutoBoardController> Board;
    Ref<DsImageSolid> Tray;
    Ref<Node> PowerUpOverlay;  // covers the tray while the player chooses a tile
    Ref<PermutoLetterPoolController> LetterPool;
    Ref<PermutoSelectedLettersController> SelectedLetters;
    Ref<PermutoBonusWordsController> BonusWords;
    Ref<Play::PowerUpButtonController> RevealLetterButton, RevealFiveLettersButton, RevealTileButton;
    Ref<ButtonController> ShuffleButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  // Shows a slot as selected without a sound and without saving the guess.
  void Mark(int slot);
  void KeepGuess();
  void BindButtons();
  void BindWheel();
  void OnTyped(std::string_view text);
  void OnKey(const KeyPress&);
};

extern const Template<PermutoPuzzleScene> PermutoPuzzleSceneTemplate;

Builder AddCornerButton(Builder place);
ButtonController& AddShuffleButton(Builder& wheel);

}
