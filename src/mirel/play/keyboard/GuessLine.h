#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"
#include "platform/text/Letters.h"

namespace Mirel::Play {

std::string Capitalized(std::string_view);  // makes the first letter a capital

// A text on one line, and the cursor in it.
struct TypedLine {
  static TypedLine In(Builder label);

  Ref<DsText> Text;
  Ref<Node> Cursor;
};

// The line on which a whole word is typed. It reads as a capitalised word; of a long one it shows the end.
class GuessLine : public Component {
public:
  static constexpr float ShakeSeconds = 0.4f;
  static GuessLine& Add(Builder& column, PuzzleType);  // the line has the colours of that game

  std::string GuessText() const { return text_.ToString(); }
  void SetLetters(std::string_view);  // appends the letters, unless the text is longer than InputLimit already
  void EraseLetter();
  void EraseGuess();
  void RevealLetter(std::string_view prefix);  // replaces the text; it is coloured until the player types on
  void IncorrectAnim();  // empties the line; the refused text is seen until it has shaken, or the player types again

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
