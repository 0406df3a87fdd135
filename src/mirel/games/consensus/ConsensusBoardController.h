#pragma once
#include "mirel/games/consensus/ConsensusGuessItemController.h"
#include "mirel/games/consensus/ConsensusPuzzle.h"
#include "mirel/play/board/ScrollController.h"

namespace Mirel::Consensus {

// Up to eight answers are made to fit. If there are more, they scroll.
class ConsensusBoardController : public Component {
public:
  static ConsensusBoardController& Add(Builder& column);
  void Init(const ConsensusPuzzle&);  // the puzzle must outlive the board

  // Shows the answer that was guessed first, then the other answers that got letters.
  void RevealLetters(const ConsensusAttemptResult&);
  void ShowRepeatedWord(int answer) { items_.at(answer)->ShowRepeatedWord(); }
  void SetChoosing(bool);  // while this is on, the player can press a hidden answer
  Task<> BoardVictoryAnimation();

  Signal<int /*answer*/> OnClickTile;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { AdjustContentGrid(); }

private:
  void AdjustContentGrid();
  void Reveal(int answer) { items_.at(answer)->RevealLetters(puzzle_->Answers.at(answer)); }

  const ConsensusPuzzle* puzzle_ = nullptr;
  Ref<Play::ScrollController> scroll_;
  Ref<Node> grid_;
  AnswerItems items_;
};

}
