#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"
#include "platform/object/Signal.h"

namespace Mirel {
class ButtonController;
}

// The pieces of a choice between two accounts.
namespace Mirel::Account {

struct Player;

// One account as a card that a tap selects and deselects.
class AccountInfoCardController : public Component {
public:
  void Init(const Player&, const std::string& createDate);  // {0} in it stands for the day of the account's creation
  void SetTitle(const Words&);
  void SelectCard(bool selected);

  // These change the look and whether taps count, but not `Selected`, and they don't emit OnSelect.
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
