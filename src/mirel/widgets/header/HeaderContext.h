#pragma once
#include <functional>

#include "mirel/widgets/header/IGameplayInputListener.h"

namespace Mirel {

class IGenericSceneManager;
struct BasePuzzle;

enum class HeaderMode { TabScenes = 0, GameplayScenes = 1, PuzzleCompleteScenes = 2, ShopInGameScene = 3 };

// What a screen tells its header. A control whose action is empty does nothing; an entry of a dropdown is left out.
struct HeaderContext {
  using Action = std::function<void()>;

  static HeaderContext ForTabs(IGenericSceneManager&, Action settingsClicked, Action shopClicked);
  static HeaderContext ForPuzzleComplete(IGenericSceneManager&, Action walletClicked, Action reportPuzzleClicked,
                                         Action settingsClicked);
  static HeaderContext ForShop(IGenericSceneManager&, Action settingsClicked, Action backClicked);
  // The listener has to live as long as the screen.
  static HeaderContext ForGameplay(IGenericSceneManager&, IGameplayInputListener&, const BasePuzzle&,
                                   Action beforeReload);

  HeaderMode Mode = HeaderMode::TabScenes;
  IGenericSceneManager* Screen = nullptr;
  IGameplayInputListener* Listener = nullptr;  // only in gameplay
  const BasePuzzle* Puzzle = nullptr;          // only in gameplay; read by Init alone

  Action WalletShopTabRedirect, SettingsClicked, BackClicked, ReportPuzzleClicked;
  Action BeforeReload;  // the screen is about to be built again from its data, in other colours
};

}
