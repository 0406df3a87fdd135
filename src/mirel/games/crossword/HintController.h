#pragma once
#include "mirel/games/crossword/CrosswordGrid.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Pelto {
class Builder;
class TextController;
}

namespace Mirel::Crossword {

Words NameOfCifra(const CrosswordGrid&, const Cifra&);  // "11 across"

// The clue of the selected entry, between the arrows that lead to other entries.
class HintController : public Component {
public:
  static HintController& Add(Builder& tray);

  void UpdateHintText(const CrosswordGrid&, const Cifra&);

  Ref<ButtonController> PreviousCifraButton, HintTextButton, NextCifraButton;

private:
  Ref<TextController> name_, hint_;
};

}
