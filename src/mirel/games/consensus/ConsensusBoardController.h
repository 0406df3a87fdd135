#pragma once
#include "mirel/games/consensus/ConsensusGuessItemController.h"
#include "mirel/games/consensus/ConsensusPuzzle.h"
#include "mirel/play/board/ScrollController.h"

namespace Mirel::Consensus {

// The answers of the puzzle in play. Up to eight are made to fit; more of them scroll.
class ConsensusBoardController : public Component {
public:
  static ConsensusBoardController& Add(Builder& column);
  void Init(const ConsensusPuzzle&);  // which must outlive the board

  // The answer that was meant comes first, and then those that got letters besides.
  void RevealLetters(const ConsensusAttemptResult&);
  void ShowRepeatedWord(int answer) { items_.at(answer)->ShowRepeatedWord(); }
  void SetChoosing(bool);  // while it is on, the hidden answers take taps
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
