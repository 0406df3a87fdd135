#pragma once
#include "mirel/games/permuto/PermutoColors.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel::Permuto {

class PermutoBoardController;

// A row of chips with the selected letters. When the word is complete, it shows whether the word is right.
class PermutoSelectedLettersController : public Component {
public:
  static constexpr float Height = 74;
  static PermutoSelectedLettersController& In(Builder place);  // the middle of the row is the middle of that node

  void Init(const PermutoColors&);
  void AddLetter(const std::string&);
  void RemoveLastLetter();
  void Clear();

  // The chips fly to their tiles, and each tile is revealed when its chip arrives. The row is then empty for the next
  // word.
  Motion AnimLettersCorrect(PermutoBoardController&, const Cells&);
  void AnimBonusWord(const Node& counter);
  // These animations don't remove the chips.
  Motion AnimLettersWrong();
  Motion AnimRepeatedWord();

private:
  void FitRow();
  std::vector<Ref<Node>> ReleaseChips();

  PermutoColors colors_;
  Ref<Node> row_, flying_;
  std::vector<Ref<Node>> chips_;
  Motion resize_;
};

}
