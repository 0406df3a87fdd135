/*
 * Puts sample prices, balances and prizes into the coin dialogs and the house ads, and registers
 * each under a preview name. Most dialogs follow the same path: `AddDialog` creates one from its
 * template, `Describe` fills it, and `Buttons->Show` sets the price where there is one. The ad
 * panel and the banner share `SampleTip`.
 */
#include "drive/previews/Previews.h"
#include "mirel/widgets/ads/HouseAds.h"
#include "mirel/widgets/coins/CostModals.h"
#include "mirel/widgets/rewards/CoinUpdateModalController.h"
#include "mirel/widgets/rewards/PrizeClaimModalController.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

using namespace Dialogs;
using enum CostButtonLayoutType;
using Coins::CoinsSinkType, Wire::PrizeItemType, Wire::PrizeType;

constexpr Ads::Tip SampleTip{Wire::PuzzleType::Sudoku, TextKey::sudoku_tutorial_step_5};

// Returns the function that builds the preview, so one body serves three entries. The capture is
// by copy because the arguments are gone by the time the preview is built.
auto PowerUp(CoinsSinkType type, CostButtonLayoutType layout, int cost, int balance) {
  return [=](Builder& page) {
    auto& dialog = AddDialog(page, PowerUpConfirmationTemplate);
    dialog.Describe(type, balance);
    // Whether the player can pay follows from the numbers: 1240 against 100 gives true, 80 against
    // 300 gives false.
    dialog.Buttons->Show(layout, cost, balance >= cost);
  };
}

void AddMoreMistakes(Builder& page) {
  auto& dialog = AddDialog(page, MoreMistakesTemplate);
  dialog.Describe(Wire::PuzzleType::Sudoku, 3);
  dialog.Buttons->Show(Default, 400, true);
}

void AddCoinsReceived(Builder& page) {
  AddDialog(page, CoinUpdateTemplate).Describe({.Valor = 150, .IndiceOrigem = Wire::ReceivableSourceId::Mission}, true);
}

void AddGoalPrize(Builder& page) {
  auto& dialog = AddDialog(page, PrizeClaimTemplate);
  dialog.Describe({.Origem = PrizeType::Meta, .Items = {{PrizeItemType::Coins, 50}, {PrizeItemType::Xp, 30}}}, true);
  // This comes after `Describe`, so the level-up object is on whatever `Describe` did with it.
  dialog.View->CanLevelUpObj->SetActive(true);
}

void AddDoubledStarPrize(Builder& page) {
  auto& dialog = AddDialog(page, PrizeClaimTemplate);
  Wire::PrizeModel prize{.Origem = PrizeType::Estrela,
                         .Items = {{PrizeItemType::Coins, 200}, {PrizeItemType::Xp, 120}}};
  // One default collectible is enough to make the list non-empty.
  prize.Collectibles.emplace_back();
  dialog.Describe(prize, false);
}

void AddAd(Builder& page) { page.Add(Ads::AdPanelTemplate(SampleTip)).ShowElapsed(2); }
void AddBanner(Builder& page) { Ads::AddBannerStrip(page, SampleTip); }

const RegisterPreviews Registered{
    {"power-up", PowerUp(CoinsSinkType::CrosswordMiniRevealLetter, Default, 100, 1240)},
    {"power-up-short", PowerUp(CoinsSinkType::CrosswordMiniLetterBomb, Default, 300, 80)},
    {"power-up-free", PowerUp(CoinsSinkType::ConnectedRevealGroup, Free, 100, 1240)},
    {"more-mistakes", AddMoreMistakes},
    {"no-coins", [](Builder& page) { AddDialog(page, NoCoinsTemplate); }},
    {"coins-received", AddCoinsReceived},
    {"prize-goal", AddGoalPrize},
    {"prize-star", AddDoubledStarPrize},
    {"ad", AddAd},
    {"ad-banner", AddBanner},
};

}

}
