#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"
#include "platform/text/Letters.h"

namespace Mirel::Play {

std::string Capitalized(std::string_view);

struct TypedLine {
  static TypedLine In(Builder label);

  Ref<DsText> Text;
  Ref<Node> Cursor;
};

class GuessLine : public Component {
public:
  static constexpr float ShakeSeconds = 0.4f;
  static GuessLine& Add(Builder& column, PuzzleType);

  std::string GuessText() const { return text_.ToString(); }
  void SetLetters(std::string_view);  // does nothing if the text is already longer than InputLimit
  void EraseLetter();
  void EraseGuess();
  void RevealLetter(std::string_view prefix);  // replaces the text, which is coloured until the player types
  void IncorrectAnim();                        // empties the line, but shows the refused text while it shakes

  int InputLimit = 100;
  Signal<> OnChanged;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { PlaceCursor(); }

private:
  void Changed();
  void ShowText();
  void PlaceCursor();
  Task<> Blink(int edit);

  Letters text_;
  int revealedLength_ = 0;
  int edits_ = 0;
  std::string revealedColor_;
  Ref<Node> window_;
  TypedLine line_;
  Motion shake_;
};

}
