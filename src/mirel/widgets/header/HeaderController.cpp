/*
 * Sets up the header for its screen and passes later updates on to its parts. Init shows or hides
 * parts by mode, initialises the wallet and the dropdowns, and then binds the remaining buttons in
 * one of two ways. During a puzzle, clicks go to the listener, which decides what happens;
 * elsewhere the header opens its panels itself.
 */
#include "mirel/widgets/header/HeaderController.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/widgets/header/DropdownsController.h"
#include "mirel/widgets/header/FlameHeaderIconController.h"
#include "mirel/widgets/header/HeaderBannerController.h"
#include "mirel/widgets/header/LevelHeaderController.h"
#include "mirel/widgets/header/WalletHeaderController.h"
#include "mirel/widgets/header/WhatsNewHeaderController.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "platform/scene/Canvas.h"

namespace Mirel {

namespace {

// Calling an empty std::function throws, so buttons that stay visible get an action that does
// nothing.
Action OrNothing(const Action& action) {
  return action ? action : [] {};
}

}

void HeaderController::Init(HeaderContext context) {
  context_ = std::move(context);
  // Visibility is set before the parts are initialised, because the flame's own Init may hide it
  // again when flames aren't enabled.
  SetMode(context_.Mode);
  auto& wallet = context_.Screen->GetService<Coins::WalletService>();
  Parts.Wallet->Init(wallet, OrNothing(context_.WalletShopTabRedirect));
  Parts.Dropdowns->Init(context_);
  if (context_.Mode == HeaderMode::GameplayScenes)
    InitGameplay();
  else
    InitCommon();
}

// The shop within a game is a mixture: it has the back button of a puzzle, but the flame and level
// of the tabs.
void HeaderController::SetMode(HeaderMode mode) {
  bool gameplay = mode == HeaderMode::GameplayScenes;
  Parts.BackButton->SetActive(gameplay || mode == HeaderMode::ShopInGameScene);
  Parts.TutorialButton->SetActive(gameplay);
  Parts.Banner->Owner().SetActive(gameplay);
  Parts.Flame->Owner().SetActive(!gameplay);
  Parts.Level->Owner().SetActive(!gameplay);
  Parts.WhatsNew->Owner().SetActive(mode == HeaderMode::TabScenes);
  Parts.Gap->SetActive(!gameplay);
}

void HeaderController::InitCommon() {
  if (context_.Mode == HeaderMode::TabScenes) Parts.WhatsNew->Init(*context_.Screen);
  Parts.Flame->Init(*context_.Screen);
  Parts.Level->Button->SetClick([this] { OpenDropdown(DropdownType::Level); });
  Parts.SettingsButton->SetClick([this] {
    // Looked up at the click, so ShowSettingsOverlay can set or replace the action after Init.
    if (onClickSettings_) onClickSettings_();
    OpenDropdown(DropdownType::Settings);
  });
  Parts.BackButton->SetClick(OrNothing(context_.BackClicked));
  // The level is shown without an animation, since nothing has been gained yet.
  UpdateLevelHeader(false);
}

void HeaderController::InitGameplay() {
  auto* listener = context_.Listener;
  Parts.Banner->Init(context_.Puzzle->Type(), context_.Puzzle->PuzzlePlayMode, context_.Puzzle->Date);
  Parts.TutorialButton->SetClick([listener] { listener->OnClickTutorial(); });
  // The panel isn't opened here. The listener gets the request and can open the panel through
  // OpenDropdown.
  Parts.BackButton->SetClick([listener] { listener->OnOpenDropdown(DropdownType::GameplayLeave); });
  Parts.SettingsButton->SetClick([listener] { listener->OnOpenDropdown(DropdownType::Settings); });
}

void HeaderController::OpenDropdown(DropdownType type) { Parts.Dropdowns->OpenOverlay(type); }
void HeaderController::CloseDropdown() { Parts.Dropdowns->CloseOverlay(); }
bool HeaderController::ShowsDropdown() const { return Parts.Dropdowns->IsOpen(); }

void HeaderController::UpdateLevelHeader(bool playExpAnimation) {
  auto& level = context_.Screen->GetService<Levels::PlayerLevelService>().CurrentPlayerLevel();
  // The player's level may not be known yet; header and panel then keep their contents.
  if (!level) return;
  Parts.Level->AnimateOnXPChange(*level, playExpAnimation);
  Parts.Dropdowns->RefreshLevelDropDown(*level);
}

void HeaderController::UpdateWalletHeader() { Parts.Wallet->AnimateOnWalletChange(); }
void HeaderController::UpdateWalletHeader(int newCoin) { Parts.Wallet->AnimateOnWalletChange(newCoin); }
void HeaderController::SilentUpdateWalletHeader() { Parts.Wallet->SetWalletChange(); }
// Lifts the settings button above the tutorial's overlay, or puts it back. The canvas is added at
// the first call and reused afterwards; with false, its own sorting is switched off and the button
// is drawn with the header again.
void HeaderController::ShowSettingsOverlay(bool showOverlay, Action onClickSettings) {
  onClickSettings_ = std::move(onClickSettings);
  auto& button = Parts.SettingsButton->Owner();
  auto* canvas = button.Find<Canvas>();
  if (!canvas) canvas = &button.Add<Canvas>();
  canvas->SetOrder(showOverlay ? 1 : 0, showOverlay ? SortingLayer::TutorialOverlay : SortingLayer::Default);
  canvas->OverrideSorting(showOverlay);
}

void HeaderController::LockRedFlagPlayer(Action action) { Parts.Dropdowns->LockRedFlagPlayer = std::move(action); }

// Needs an earlier Init in a mode other than gameplay, because InitCommon is what gives the flame
// its screen.
void HeaderController::UpdateFlame() { Parts.Flame->Refresh(); }
void HeaderController::SetBlocked(bool blocked) { Parts.InputBlocker->SetActive(blocked); }

}
