#pragma once
#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/play/keyboard/Keyboard.h"
#include "mirel/play/states/BaseGameplayState.h"

namespace Mirel::Play {

class InputController;

class InputGuessState : public PlayState {
public:
  void InputLetter(const std::string& letter) { Line().SetLetters(letter); }
  void EraseTile() { Line().EraseLetter(); }
  void OnPressSpace();
  virtual void OnPressEnter() = 0;

protected:
  virtual GuessLine& Line() const = 0;
};

void AddSpaceAndEnter(Builder& row, InputController&);
// Sends all keys to the InputGuessState on top. A guess can't begin with a space.
void BindGuessKeys(BasePuzzleScene&, GuessLine& line, KeyboardType);

}
