/*
 * Asks the player for a name and hands it to the simulated sign-in. SignInSheets registers itself
 * as the one to ask when it is created, and shows a sheet for each request. The sheet's buttons
 * complete the answer that Ask waits for.
 */
#include "mirel/screens/account/SignInSheet.h"

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "mirel/widgets/dialogs/ShowOnTop.h"
#include "pelto/loading/LoadingManager.h"
#include "platform/device/SignInNetwork.h"
#include "platform/text/Names.h"
#include "platform/ui/TextField.h"

namespace Mirel::Account {

Task<std::optional<std::string>> SignInSheet::Ask() {
  Parts.CloseButton->SetClick([this] { OnBackClick(); });
  Parts.SignInButton->SetClick([this] { answer_.Complete(PlainName(Parts.Name->Text())); });
  // The field starts empty and no change has been reported yet, so the button has to be switched
  // off by hand.
  Parts.SignInButton->SetInteractable(false);
  Parts.Name->OnTextChanged.Subscribe(
      *this, [this](const std::string& name) { Parts.SignInButton->SetInteractable(!PlayerName(name).empty()); });

  Parts.Vfx->Init();
  Parts.Vfx->Open().Detach();
  Parts.Name->Select();
  return answer_.Wait();
}

void SignInSheets::Created() {
  SignInDevice::Current().AskForName = [self = Ref(*this)] { return self->Show(); };
}

Task<std::optional<std::string>> SignInSheets::Show() {
  Ref loading = managers_.GetManager<LoadingManager>();
  // Loading stays paused until the sheet has been answered or closed.
  loading->Pause();
  auto name =
      co_await Dialogs::ShowOnTop(Owner(), managers_.GetManager<BackManager>(), SignInSheetTemplate, &SignInSheet::Ask);
  loading->Resume();
  co_return name;
}

}
