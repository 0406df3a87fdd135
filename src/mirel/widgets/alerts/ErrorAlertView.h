#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"
#include "platform/motion/Sequence.h"

namespace Pelto {
class DsButton;
class TextController;
}
namespace Platform {
class CanvasGroup;
}
namespace Mirel::Dialogs {
class DialogIcon;
}

namespace Mirel::Alerts {

enum class ErrorModalType {
  Server = 0,
  ClientInternet = 1,
  Fatal = 2,
  UnderMaintenance = 3,
  ForceUpdate = 4,
  Storage = 5
};

class ErrorAlertView : public Component {
public:
  struct Content {
    ErrorModalType Type = ErrorModalType::Server;
    std::string Title, Description;
    std::string ErrorCode, PlayerID;
    int Priority = 30;  // the alert with the highest priority is in front

    // The main button runs PrimaryAction. If that is empty, the button waits for CloseTask and then runs PrimaryTask.
    std::string PrimaryButtonText;
    std::function<void()> PrimaryAction;
    std::function<Task<>()> PrimaryTask, CloseTask;

    bool CanBeClosed = false;
    std::function<void()> CloseAction, ContactUs;
  };
  void Setup(Content);

  void Show();
  void Hide();

  struct Parts {
    Ref<CanvasGroup> All, Foreground;
    Ref<Dialogs::DialogIcon> Icon;
    Ref<TextController> Title, Description, ErrorCode, PlayerID;
    Ref<DsButton> PrimaryButton, ContactUs, Close;
  } Parts;

private:
  void SetupPrimaryButton();
  Task<> OnRetryClicked();
  Motion Move(float to, Ease);

  Content content_;
  Motion motion_;
};

extern const Template<ErrorAlertView> ErrorAlertViewTemplate;

}
