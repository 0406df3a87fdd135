#pragma once
#include <functional>

#include "mirel/widgets/header/IGameplayInputListener.h"

namespace Mirel {

class IGenericSceneManager;
struct BasePuzzle;

enum class HeaderMode { TabScenes = 0, GameplayScenes = 1, PuzzleCompleteScenes = 2, ShopInGameScene = 3 };

// If an action is empty, its button does nothing, and its line in a panel is left out.
struct HeaderContext {
  using Action = std::function<void()>;

  static HeaderContext ForTabs(IGenericSceneManager&, Action settingsClicked, Action shopClicked);
  static HeaderContext ForPuzzleComplete(IGenericSceneManager&, Action walletClicked, Action reportPuzzleClicked,
                                         Action settingsClicked);
  static HeaderContext ForShop(IGenericSceneManager&, Action settingsClicked, Action backClicked);
  // The listener must live as long as the screen.
  static HeaderContext ForGameplay(IGenericSceneManager&, IGameplayInputListener&, const BasePuzzle&,
                                   Action beforeReload);

  HeaderMode Mode = HeaderMode::TabScenes;
  IGenericSceneManager* Screen = nullptr;
  IGameplayInputListener* Listener = nullptr;  // null outside a puzzle
  const BasePuzzle* Puzzle = nullptr;          // null outside a puzzle; only Init uses it

  Action WalletShopTabRedirect, SettingsClicked, BackClicked, ReportPuzzleClicked;
  Action BeforeReload;  // called before the screen is built again in other colours
};

}
