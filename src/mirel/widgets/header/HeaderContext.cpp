/*
 * Prepares the header's settings for four kinds of screen. Each function names just the fields its
 * screen needs; the rest keep their defaults, and an empty action tells the header to leave
 * something out. The fields must be named in the order in which the struct declares them, or the
 * code doesn't compile.
 */
#include "mirel/widgets/header/HeaderContext.h"

namespace Mirel {

// There is no back action, as tabs have nothing to go back to.
HeaderContext HeaderContext::ForTabs(IGenericSceneManager& screen, Action settingsClicked, Action shopClicked) {
  return {.Mode = HeaderMode::TabScenes,
          .Screen = &screen,
          .WalletShopTabRedirect = std::move(shopClicked),
          .SettingsClicked = std::move(settingsClicked)};
}

HeaderContext HeaderContext::ForPuzzleComplete(IGenericSceneManager& screen, Action walletClicked,
                                               Action reportPuzzleClicked, Action settingsClicked) {
  return {.Mode = HeaderMode::PuzzleCompleteScenes,
          .Screen = &screen,
          .WalletShopTabRedirect = std::move(walletClicked),
          .SettingsClicked = std::move(settingsClicked),
          .ReportPuzzleClicked = std::move(reportPuzzleClicked)};
}

HeaderContext HeaderContext::ForShop(IGenericSceneManager& screen, Action settingsClicked, Action backClicked) {
  return {.Mode = HeaderMode::ShopInGameScene,
          .Screen = &screen,
          .SettingsClicked = std::move(settingsClicked),
          .BackClicked = std::move(backClicked)};
}

// The clicks are passed on to the listener, which the lambdas hold by reference. The puzzle is
// kept as a pointer, so it must still exist when the header is initialised.
HeaderContext HeaderContext::ForGameplay(IGenericSceneManager& screen, IGameplayInputListener& listener,
                                         const BasePuzzle& puzzle, Action beforeReload) {
  return {.Mode = HeaderMode::GameplayScenes,
          .Screen = &screen,
          .Listener = &listener,
          .Puzzle = &puzzle,
          .WalletShopTabRedirect = [&listener] { listener.OnClickWallet(); },
          .SettingsClicked = [&listener] { listener.OnClickSettings(); },
          .BackClicked = [&listener] { listener.OnBackRequested(); },
          .ReportPuzzleClicked = [&listener] { listener.OnClickReportPuzzle(); },
          .BeforeReload = std::move(beforeReload)};
}

}
