#pragma once
#include "mirel/games/crossword/CrosswordGrid.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Pelto {
class Builder;
class TextController;
}

namespace Mirel::Crossword {

Words NameOfCifra(const CrosswordGrid&, const Cifra&);  // such as "11 across"

// Shows the clue of the selected entry, between two arrows that select other entries.
class HintController : public Component {
public:
  static HintController& Add(Builder& tray);

  void UpdateHintText(const CrosswordGrid&, const Cifra&);

  Ref<ButtonController> PreviousCifraButton, HintTextButton, NextCifraButton;

private:
  Ref<TextController> name_, hint_;
};

}
