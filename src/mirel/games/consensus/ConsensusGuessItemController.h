#pragma once
#include "mirel/games/consensus/ConsensusWord.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Consensus {

// One answer, as a speech bubble. Hidden, it shows its letters or else its number; found, its text and its share.
class ConsensusGuessItemController : public Component {
public:
  static constexpr float JumpSeconds = 1.2f;

  // `topPercent` is the share that fills the bar.
  static ConsensusGuessItemController& In(Builder cell, const ConsensusWord&, bool pointsLeft, double topPercent);

  void ShowSolution();                       // text and share of a hidden answer, which still looks hidden
  void RevealLetters(const ConsensusWord&);  // jumps and writes what is new, if there is anything
  void ShowRepeatedWord();
  Motion Pop();
  void SetChoosing(bool);  // meanwhile a hidden answer is marked and takes taps, and a found one is faded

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
  std::string letters_;  // on the hidden face, without markup
  float barLength_ = 0;
  Ref<DsButton> button_;
  Ref<TextController> lettersText_, questionMark_, score_;
  Ref<CanvasGroup> number_, found_, highlight_;
  Ref<ProgressBar> bar_;
  Motion write_, jump_, repeated_;
};

using AnswerItems = std::vector<Ref<ConsensusGuessItemController>>;

// The answers in two columns that fill the node, running down the first one.
AnswerItems AddAnswers(Builder area, std::span<const ConsensusWord>);
AnswerItems AddAnswerRows(Builder& column, std::span<const ConsensusWord>);  // the same, as high as they need
int RowsFor(std::size_t answers);

// The card that asks. Gives its text.
TextController& AddQuestion(Builder& column, std::string question = {});

}
