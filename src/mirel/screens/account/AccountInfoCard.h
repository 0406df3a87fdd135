#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"
#include "platform/object/Signal.h"

namespace Mirel {
class ButtonController;
}

// The parts of the screen on which the player chooses between two accounts.
namespace Mirel::Account {

struct Player;

// A card with one account. Pressing it selects it or takes the selection back.
class AccountInfoCardController : public Component {
public:
  // {0} in `createDate` is replaced by the day on which the account was created.
  void Init(const Player&, const std::string& createDate);
  void SetTitle(const Words&);
  void SelectCard(bool selected);

  // These functions change the card's look, and whether it can be pressed. They don't change `Selected` or emit
  // OnSelect.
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
