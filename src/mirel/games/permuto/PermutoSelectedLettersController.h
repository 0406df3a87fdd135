#pragma once
#include "mirel/games/permuto/PermutoColors.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel::Permuto {

class PermutoBoardController;

// The row of chips that spells the word on its way, and then shows what became of it.
class PermutoSelectedLettersController : public Component {
public:
  static constexpr float Height = 74;
  static PermutoSelectedLettersController& In(Builder place);  // the row grows around that node's middle

  void Init(const PermutoColors&);
  void AddLetter(const std::string&);
  void RemoveLastLetter();
  void Clear();

  // The chips fly off and leave the row empty, ready for the next word. Tiles are revealed as chips land on them.
  Motion AnimLettersCorrect(PermutoBoardController&, const Cells&);
  void AnimBonusWord(const Node& counter);
  // The chips stay.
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
