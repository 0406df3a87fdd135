#pragma once
#include "mirel/games/permuto/PermutoColors.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel::Permuto {

class PermutoBoardController;

class PermutoSelectedLettersController : public Component {
public:
  static constexpr float Height = 74;
  static PermutoSelectedLettersController& In(Builder place);

  void Init(const PermutoColors&);
  void AddLetter(const std::string&);
  void RemoveLastLetter();
  void Clear();

  // The chips fly to their tiles, and each tile is revealed when its chip arrives.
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
