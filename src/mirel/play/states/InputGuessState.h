#pragma once
#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/play/keyboard/Keyboard.h"
#include "mirel/play/states/BaseGameplayState.h"

// What the games share in which whole words are typed on a line.
namespace Mirel::Play {

class InputController;

// The player types a guess. The game says what becomes of it.
class InputGuessState : public PlayState {
public:
  void InputLetter(const std::string& letter) { Line().SetLetters(letter); }
  void EraseTile() { Line().EraseLetter(); }
  void OnPressSpace();
  virtual void OnPressEnter() = 0;

protected:
  virtual GuessLine& Line() const = 0;
};

// For templates: adds Space and Enter to a row below the letter keys.
void AddSpaceAndEnter(Builder& row, InputController&);
// Builds the letter keys, and sends all keys to the InputGuessState on top. A guess can't begin with a space. What was
// typed on an earlier build of the screen is on the line again.
void BindGuessKeys(BasePuzzleScene&, GuessLine& line, KeyboardType);

}
