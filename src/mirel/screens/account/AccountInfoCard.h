#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"
#include "platform/object/Signal.h"

namespace Mirel {
class ButtonController;
}

namespace Mirel::Account {

struct Player;

// Pressing a selected card removes the selection.
class AccountInfoCardController : public Component {
public:
  // {0} in `createDate` is replaced by the day on which the account was created.
  void Init(const Player&, const std::string& createDate);
  void SetTitle(const Words&);
  void SelectCard(bool selected);

  // These functions change only the card's look and whether it can be pressed, but not `Selected`.
  void ConfirmCard();
  void Reset();

  bool Selected() const { return selected_; }
  Signal<bool> OnSelect;

  struct {
    Ref<ButtonController> CardButton;
    Ref<TextController> Title, Date;
    Ref<Node> CheckBox;
  } Parts;

private:
  void ShowSelected(bool);

  bool selectable_ = false;
  bool selected_ = false;
};

extern const Template<AccountInfoCardController> AccountInfoCardTemplate;

}
