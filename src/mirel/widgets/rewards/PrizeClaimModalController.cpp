/*
 * Lets the player collect a prize, doubled if an ad was watched first. Init stores the context,
 * fills the view and connects the buttons of RewardModal. From then on, OnAdWatched sets doubled_,
 * and Collect claims the prize from the server, reports it, updates the header and closes the
 * dialog. The prize in the context keeps its single amounts throughout, so each place that shows a
 * doubled amount multiplies it itself.
 */
#include "mirel/widgets/rewards/PrizeClaimModalController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/prizes/PrizeService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

using Coins::CoinAmount, Coins::ExpAmount, Coins::PrizeType;

namespace {

struct PrizeFace {
  TextKey Title, Body;
  std::string_view Icon, Color;
};

// Chooses texts and picture by the origin of the prize. An origin without a case of its own gets
// the general coin texts and the gift.
PrizeFace FaceOf(PrizeType type) {
  switch (type) {
    case PrizeType::Meta: return {TextKey::daily_goal_title, TextKey::daily_goal_body, "goal-done", "ok"};
    case PrizeType::Estrela: return {TextKey::daily_star_title, TextKey::daily_star_body, "star-gold", "coin"};
    case PrizeType::PlayTestFeedback:
      return {TextKey::playtest_reward_modal_title, TextKey::playtest_reward_modal_description, "coins", "coin"};
    default: return {TextKey::coins_earn_modal_title, TextKey::coins_earn_modal_description, "gift", "coin"};
  }
}

}

void PrizeClaimModalController::Init(PrizeClaimModalContext context) {
  context_ = std::move(context);
  auto& rewarded = context_.RewardedService;
  // The service may be null, so it's tested before Enabled is called.
  bool canDouble = context_.Prize.Doublable && rewarded && rewarded->Enabled();
  Describe(context_.Prize, canDouble);
  View->CanLevelUpObj->SetActive(canDouble && DoublingLevelsUp());
  BindButtons(rewarded);
}

void PrizeClaimModalController::Describe(const Coins::Prize& prize, bool showDouble) {
  auto face = FaceOf(prize.Origem);
  View->Init(showDouble);
  View->SetPicture(face.Icon, face.Color);
  View->Title->SetTextKey(face.Title);
  View->Subtitle->SetText(Filled(face.Body, CoinAmount(prize)));
  View->CoinAmount.Set(CoinAmount(prize));
  View->ExpAmount.Set(ExpAmount(prize));
  View->BadgeIcon->SetActive(!prize.Collectibles.empty());
}

// True if twice the XP reaches the next level. With 50 XP left, a prize of 25 gives 2 * 25 = 50
// and is enough, while 24 gives 48 and isn't. Without XP, or while one of the two levels is
// unknown or they differ, the answer is false.
bool PrizeClaimModalController::DoublingLevelsUp() const {
  auto& levels = Scene->GetService<Levels::PlayerLevelService>();
  auto& current = levels.CurrentPlayerLevel();
  auto& previous = levels.PreviousPlayerLevel();
  int xp = ExpAmount(context_.Prize);
  return xp > 0 && current && previous && current->Level == previous->Level && 2 * xp >= current->XpLeftToLevelUp;
}

void PrizeClaimModalController::OnAdWatched() {
  // The ad can end after Collect has begun. The claim may already be on its way with doubled_
  // unset, so the view must not promise more.
  if (claiming_) return;
  doubled_ = true;
  // Removes the offer to double, so the prize can't be doubled twice.
  View->Init(/*showDouble=*/false);
  View->PlayIntro();
  View->CoinAmount.Set(2 * CoinAmount(context_.Prize));
  View->ExpAmount.Set(2 * ExpAmount(context_.Prize));
}

Task<> PrizeClaimModalController::Collect() {
  // Lets only the first press through. The flag is never reset, so a second press can't claim
  // again.
  if (std::exchange(claiming_, true)) co_return;
  auto& prize = context_.Prize;
  Ref prizes = Scene->GetService<Coins::PrizeService>();
  while (true) {
    // A new login may have removed the prize from the list.
    if (!prizes->Holds(prize.Id)) co_return CloseThen(context_.Callback);
    // The server gets the flag and not an amount; the doubled numbers in the view are only for
    // display.
    auto response = co_await Loading::Attempt([&] { return prizes->ClaimPrize(prize.Id, doubled_); });
    if (response.Ok()) {
      if (context_.OnClaimed) context_.OnClaimed(response.Data);
      break;
    }
    // The player can't cancel, so the loop ends only when the claim succeeds or the prize is no
    // longer held.
    co_await Loading::AskToRetry(Scene->GetApplication(), response, /*canCancel=*/false);
  }

  // Reached only after a successful claim. The amount is the single one, and the flag tells that
  // it was doubled.
  Scene->GetService<Analytics::MirelAnalyticsService>().currency_received(prize.Origem, CoinAmount(prize), doubled_);
  co_await View->Collect([this] { UpdateHeaders(); });
  CloseThen(context_.Callback);
}

void PrizeClaimModalController::UpdateHeaders() {
  auto& header = context_.Header;
  if (!header) return;
  int coins = CoinAmount(context_.Prize);
  // A prize of 20 coins passes 40 if it was doubled. Without coins the wallet stays as it is.
  if (coins > 0) header->UpdateWalletHeader(doubled_ ? 2 * coins : coins);
  if (ExpAmount(context_.Prize) > 0) header->UpdateLevelHeader(true);
}

const Template<PrizeClaimModalController> PrizeClaimTemplate = AddRewardModal<PrizeClaimModalController>;

LegacyModalSceneData PrizeClaim(PrizeClaimModalContext context) {
  return {"PrizeClaimModal", PrizeClaimTemplate,
          [context](PrizeClaimModalController& dialog) { dialog.Init(context); }};
}

}
