#pragma once
#include "mirel/widgets/controls/KeyedButton.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Dialogs {

// Darkens what lies behind a panel that is no dialog. A press on it is Escape.
void AddScrim(Builder& window);

// A card in the middle of the screen, as high as what stands on it. It is filled from the top down.
Builder DialogPanel(Builder& ui);
Builder TallDialogPanel(Builder& ui);                         // nearly as high as the screen, for what scrolls
TextController& DialogMessage(Builder& panel, const Words&);  // in lines of about equal length
Builder DialogButtons(Builder& panel);                        // the row at its foot; buttons with `.Grow = 1` share it
ButtonController& AddCloseButton(Builder& panel);             // the cross in its corner, named "Close"
FeedbackController& AddToastBelow(Builder& panel);            // under the card, so that it hides nothing
TextField& AddTextArea(Builder& panel, std::string name);     // for a few lines that the player writes

// What the dialog is about, on a patch of its colour.
class DialogIcon : public Component {
public:
  void Set(std::string_view icon, std::string_view color);
  static DialogIcon& Add(Builder& panel, std::string_view icon, std::string_view color);
};

}
