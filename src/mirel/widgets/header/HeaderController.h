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

// The bar at the top of the tabs, of every puzzle, of its result and of the coins page. In a puzzle it decides nothing:
// every tap goes to the listener, which calls OpenDropdown.
class HeaderController : public Component {
public:
  static constexpr float Height = 84;  // its margins included

  void Init(HeaderContext);  // once
  void SetMode(HeaderMode);  // shows the controls of that kind of screen; Init does it

  void OpenDropdown(DropdownType);
  void CloseDropdown();  // the listener is not told

  void UpdateLevelHeader(bool playExpAnimation);
  void UpdateWalletHeader();             // counts to the balance, if a change has been waiting for the screen
  void UpdateWalletHeader(int newCoin);  // counts up by coins that the wallet has not told of
  void SilentUpdateWalletHeader();       // shows the balance at once
  void UpdateFlame();                    // shows the flame as it burns now

  // Lifts the settings button above a tutorial. The action runs before its dropdown opens.
  void ShowSettingsOverlay(bool showOverlay, HeaderContext::Action onClickSettings = {});
  void LockRedFlagPlayer(HeaderContext::Action);  // runs whenever a dropdown has closed, except in a puzzle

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

// The first member of a screen's column, from edge to edge: it brings its own margins.
extern const Template<HeaderController> HeaderTemplate;

}
