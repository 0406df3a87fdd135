#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BackManager.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class ButtonController;
}
namespace Mirel::Dialogs {
class ModalVfx;
}

namespace Mirel::Account {

// Tells the player that the sign-in is only simulated, and asks for a name.
class SignInSheet : public Component, public IBackListener {
public:
  Task<std::optional<std::string>> Ask();  // returns nothing if the player closes the form without a name
  void OnBackClick() override { answer_.Complete(std::nullopt); }

  struct {
    Ref<Dialogs::ModalVfx> Vfx;
    Ref<TextField> Name;
    Ref<ButtonController> CloseButton, SignInButton;
  } Parts;

private:
  Completion<std::optional<std::string>> answer_;
};

extern const Template<SignInSheet> SignInSheetTemplate;

// Shows the form in front of everything else whenever a network's stand-in asks for a sign-in.
class SignInSheets : public Component {
public:
  explicit SignInSheets(const IManagerProvider& managers) : managers_(managers) {}

protected:
  void Created() override;

private:
  Task<std::optional<std::string>> Show();

  const IManagerProvider& managers_;
};

}
