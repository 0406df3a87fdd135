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

// What the player sees in place of a network's own sign-in.
namespace Mirel::Account {

// Says that the sign-in is only simulated, and asks for a name.
class SignInSheet : public Component, public IBackListener {
public:
  Task<std::optional<std::string>> Ask();  // nothing if it is closed without one
  void OnBackClick() override { answer_.Complete(std::nullopt); }

  struct {
    Ref<Dialogs::ModalVfx> Vfx;
    Ref<TextField> Name;
    Ref<ButtonController> CloseButton, SignInButton;
  } Parts;

private:
  void Submit();

  Completion<std::optional<std::string>> answer_;
};

extern const Template<SignInSheet> SignInSheetTemplate;

// Shows a sheet whenever a network's stand-in asks for one, above all screens and the loading overlay.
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
