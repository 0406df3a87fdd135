#pragma once
#include "mirel/play/states/BaseGameplayState.h"
#include "pelto/ui/Words.h"

namespace Mirel::Play {

// Asks before a help such as auto-check is switched off. The action runs when this state is gone.
class ConfirmHelpOffState : public BaseGameplayState {
public:
  ConfirmHelpOffState(TextKey title, TextKey text, std::function<void()> acceptAction)
      : title_(title), text_(text), acceptAction_(std::move(acceptAction)) {}

  void Init() override;

private:
  void OnAccept();
  void OnDeny();

  TextKey title_, text_;
  std::function<void()> acceptAction_;
};

}
