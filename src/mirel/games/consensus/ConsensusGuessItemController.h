#pragma once
#include "mirel/games/consensus/ConsensusWord.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Consensus {

// A speech bubble with one answer. A hidden answer shows its revealed letters, or its number if there are none.
class ConsensusGuessItemController : public Component {
public:
  static constexpr float JumpSeconds = 1.2f;

  // At the share `topPercent` the bar is full.
  static ConsensusGuessItemController& In(Builder cell, const ConsensusWord&, bool pointsLeft, double topPercent);

  void ShowSolution();  // shows text and share of a hidden answer, which otherwise still looks hidden
  void RevealLetters(const ConsensusWord&);
  void ShowRepeatedWord();
  Motion Pop();
  // While this is on, hidden answers can be pressed and the others are pale.
  void SetChoosing(bool);

  Signal<> OnClick;

private:
  void AddHiddenFace(Builder& cell, bool pointsLeft);
  void AddFoundFace(Builder& cell, bool pointsLeft);
  void ShowLetters(std::string letters);
  void ShowScore(float part);
  void WriteAnimated(const std::string& text);
  void ShowFoundAnimated();
  void DoBoardJump();

  ConsensusWord answer_;
  std::string letters_;  // the letters that a hidden answer shows, without markup
  float barLength_ = 0;
  Ref<DsButton> button_;
  Ref<TextController> lettersText_, questionMark_, score_;
  Ref<CanvasGroup> number_, found_, highlight_;
  Ref<ProgressBar> bar_;
  Motion write_, jump_, repeated_;
};

using AnswerItems = std::vector<Ref<ConsensusGuessItemController>>;

AnswerItems AddAnswers(Builder area, std::span<const ConsensusWord>);
// The two columns are as high as their answers need.
AnswerItems AddAnswerRows(Builder& column, std::span<const ConsensusWord>);
int RowsFor(std::size_t answers);
TextController& AddQuestion(Builder& column, std::string question = {});

}
