#pragma once
#include "mirel/games/permuto/PermutoColors.h"
#include "mirel/games/permuto/SelectionLine.h"
#include "mirel/widgets/controls/ObjectPoolingController.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"

namespace Mirel::Permuto {

// The wheel. It reports where the finger is, and the states select the letters. Points are relative to its middle.
class PermutoLetterPoolController : public Component {
public:
  static constexpr float Side = 350;
  static PermutoLetterPoolController& In(Builder square);
  static std::string LetterName(int slot);  // "Letter-0" is at the top, and "Letter-1" is to the left of it

  void Init(const std::vector<std::string>& letters, const PermutoColors&);
  Node& GetLetter(int slot) const { return *letters_.at(slot).Bead; }
  Task<> ShuffleLetters(std::vector<std::string> newOrder);

  const Slots& Selection() const { return selection_; }
  void AddSelectionLine(int slot);
  void RemoveLastLine();
  void UpdateSelection(Vec2 finger);
  void ClearSelection();

  Signal<int /*slot*/> OnTouchFirstLetter;
  Signal<std::optional<int> /*slot*/, Vec2 /*finger*/> UpdateLetterSelection;
  Signal<> EndLetterSelection;
  Signal<> AbortLetterSelection;  // the game was paused or a dialog has opened while the finger was down

private:
  struct Letter {
    Ref<Node> Bead, Highlight;
    Ref<DsText> Text;
    Motion Change;
  };

  void AddLetter(const std::string& text, Vec2 at, float side);
  void SetSelected(int slot, bool);
  void Listen();
  std::optional<int> GetLetterUnderPointer(Vec2) const;
  bool IsNarrowed(int slot) const;

  PermutoColors colors_;
  Ref<Node> ring_, beads_;
  std::vector<Letter> letters_;
  ObjectPoolingController<SelectionLine> lines_;
  Slots selection_;
  std::optional<int> lastTouched_;
};

}
