#pragma once
#include "mirel/widgets/controls/KeyedButton.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Dialogs {

// Darkens what is behind a panel that isn't a dialog. Pressing it closes the window.
void AddScrim(Builder& window);

// The card is as high as its contents, which are added from top to bottom.
Builder DialogPanel(Builder& ui);
Builder TallDialogPanel(Builder& ui);                         // nearly as high as the screen, for contents that scroll
TextController& DialogMessage(Builder& panel, const Words&);  // makes the lines about equally long
Builder DialogButtons(Builder& panel);                        // buttons with `.Grow = 1` are equally wide
ButtonController& AddCloseButton(Builder& panel);             // adds a cross in the corner, named "Close"
FeedbackController& AddToastBelow(Builder& panel);            // the message appears below the card
TextField& AddTextArea(Builder& panel, std::string name);

class DialogIcon : public Component {
public:
  void Set(std::string_view icon, std::string_view color);
  static DialogIcon& Add(Builder& panel, std::string_view icon, std::string_view color);
};

}
