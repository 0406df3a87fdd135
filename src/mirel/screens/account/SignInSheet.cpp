#include "mirel/screens/account/SignInSheet.h"

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "mirel/widgets/dialogs/ShowOnTop.h"
#include "platform/device/SignInNetwork.h"
#include "platform/text/Culture.h"
#include "platform/text/Text.h"
#include "platform/text/Utf.h"
#include "platform/ui/TextField.h"

namespace Mirel::Account {

namespace {

// "Anna " and "anna" are the same player. On some keyboards Shift and the space bar type another blank.
std::string UserIdOf(std::string_view typed) {
  std::string name;
  for (char32_t letter : ToCodePoints(typed)) name += IsBlank(ToUtf8(letter)) ? " " : ToUtf8(letter);
  name.erase(0, name.find_first_not_of(' '));
  return ToCultureLower(name.substr(0, name.find_last_not_of(' ') + 1));
}

}

Task<std::optional<std::string>> SignInSheet::Ask() {
  Parts.CloseButton->SetClick([this] { OnBackClick(); });
  Parts.SignInButton->SetClick([this] { Submit(); });
  Parts.SignInButton->SetInteractable(false);
  Parts.Name->OnTextChanged.Subscribe(
      *this, [this](const std::string& name) { Parts.SignInButton->SetInteractable(!IsBlank(name)); });
  Parts.Name->OnSubmitted.Subscribe(*this, [this] { Submit(); });

  Parts.Vfx->Init();
  Parts.Vfx->Open().Detach();
  Parts.Name->Select();
  return answer_.Wait();
}

void SignInSheet::Submit() {
  auto name = Parts.Name->Text();
  if (!IsBlank(name)) answer_.Complete(UserIdOf(name));
}

void SignInSheets::Created() {
  SignInDevice::Current().AskForName = [self = Ref(*this)] { return self->Show(); };
}

Task<std::optional<std::string>> SignInSheets::Show() {
  return Dialogs::ShowOnTop(Owner(), managers_.GetManager<BackManager>(), SignInSheetTemplate, &SignInSheet::Ask);
}

}
