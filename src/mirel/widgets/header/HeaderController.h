#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/widgets/header/HeaderContext.h"
#include "pelto/ui/Template.h"
#include "platform/object/Component.h"

namespace Mirel {

class ButtonController;
class DropdownsController;
class FlameHeaderIconController;
class HeaderBannerController;
class LevelHeaderController;
class WalletHeaderController;
class WhatsNewHeaderController;

// In a puzzle the header only reports presses to its listener, which then calls OpenDropdown.
class HeaderController : public Component {
public:
  static constexpr float Height = 84;  // includes the margins

  void Init(HeaderContext);  // called once
  void SetMode(HeaderMode);  // called by Init

  void OpenDropdown(DropdownType);
  void CloseDropdown();  // doesn't tell the listener
  bool ShowsDropdown() const;

  void UpdateLevelHeader(bool playExpAnimation);
  void UpdateWalletHeader();             // animates the change if the balance has changed since the last update
  void UpdateWalletHeader(int newCoin);  // adds coins that the wallet hasn't reported yet
  void SilentUpdateWalletHeader();       // without an animation
  void UpdateFlame();

  // Shows the settings button in front of a tutorial. The action runs before the settings open.
  void ShowSettingsOverlay(bool showOverlay, HeaderContext::Action onClickSettings = {});
  void LockRedFlagPlayer(HeaderContext::Action);

  void BlockInputs() { SetBlocked(true); }
  void AllowInputs() { SetBlocked(false); }

  struct {
    Ref<ButtonController> BackButton, TutorialButton, SettingsButton;
    Ref<FlameHeaderIconController> Flame;
    Ref<LevelHeaderController> Level;
    Ref<HeaderBannerController> Banner;
    Ref<WalletHeaderController> Wallet;
    Ref<WhatsNewHeaderController> WhatsNew;
    Ref<DropdownsController> Dropdowns;
    Ref<Node> Gap, InputBlocker;
  } Parts;

private:
  void InitCommon();
  void InitGameplay();
  void SetBlocked(bool);

  HeaderContext context_;
  HeaderContext::Action onClickSettings_;
};

// Must be the first member of a screen's column and as wide as the screen, because it has its own margins.
extern const Template<HeaderController> HeaderTemplate;

}
