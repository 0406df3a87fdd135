/*
 * Shows the badges, coins and XP that the player has earned and claims them on collecting. The
 * factory functions fill a context; Init stores it, fills the view and wires the two buttons. The
 * collect button goes straight to Collect, while a watched reward goes through Double, which
 * claims the extra XP first and then joins the same Collect. busy_ keeps the two paths apart, and
 * rewardWatched_ tells the later steps that the coins are to be multiplied.
 */
#include "mirel/widgets/missions/CollectBadgeModal.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "mirel/widgets/rewards/RewardModal.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Missions {

using Levels::PlayerLevelService;

void CollectBadgeNewModalController::Init(CollectBadgeContext context) {
  // Describe must come first, because CanDouble and CanShowLevelUpTag read the context that it
  // stores.
  Describe(std::move(context), /*showDouble=*/false);
  // Reports the offer to analytics.
  if (CanDouble()) context_.RewardedService->CanShowOffer();

  auto& config = Scene->GetService<Config::ConfigService>().Config().Global;
  View->Init(CanDouble() && (!context_.IsClaimAll || config.DoubleClaimAllEnabled));
  View->CanLevelUpObj->SetActive(CanShowLevelUpTag());
  View->CollectButton->SetClick([this] { OnCollectClicked(); });
  View->DoubleButton->SetClick([this] { WatchRewarded(); });
}

void CollectBadgeNewModalController::Describe(CollectBadgeContext context, bool showDouble) {
  context_ = std::move(context);
  View->Init(showDouble);
  View->Title->SetText(context_.Title);
  View->Subtitle->SetText(context_.Subtitle);
  View->CoinAmount.Set(CoinTotal());
  View->ExpAmount.Set(ExperienceTotal());
  View->CoinAmount.Chip->Parent()->SetActive(CoinTotal() > 0 || ExperienceTotal() > 0);
  AddBadges();
}

void CollectBadgeNewModalController::AddBadges() {
  // The index is the number of badges, with 6 for anything above five. Eight badges use min(8, 6)
  // = 6, so five icons of size 76 appear, followed by "+3". The 0 at the front is never read,
  // since the loop doesn't run for an empty list.
  constexpr std::array<float, MaxBadgesToShow + 2> SizeByCount{0, 180, 150, 135, 105, 86, 76};
  const auto& badges = context_.Badges;
  int count = int(badges.size());
  View->SetPicture("badge", count == 1 ? ColorOf(badges[0]) : "coin");
  View->Picture->Children().front()->SetActive(false);

  auto row = Builder(*View->Picture).Pinned("Badges", {}, {450, 220}, {0, -14});
  row.Add<Row>(Row::Options{.Spacing = 2, .ChildAlignment = Align::Center});
  for (const auto& badge : std::views::take(badges, MaxBadgesToShow)) {
    auto column = row.Column({.Spacing = 4, .Stretch = false});
    BadgeIconController::Add(column, SizeByCount[std::min(count, MaxBadgesToShow + 1)]).Init(badge);
    auto below = column.Row({.Height = 28, .Stretch = false});
    BadgeTagController::Add(below, /*withText=*/count < 3).SetLayout(badge);
  }
  if (count > MaxBadgesToShow) row.Text("heading", fmt::format("+{}", count - MaxBadgesToShow));
}

bool CollectBadgeNewModalController::CanDouble() const {
  const auto& rewarded = context_.RewardedService;
  // A multiplier of 1 gains nothing, so it counts as no offer.
  bool isOffered = rewarded && rewarded->Enabled() && context_.Receivable && context_.Receivable->Multiplicador > 1;
  return isOffered && (CoinTotal() > 0 || ExperienceTotal() > 0);
}

// True if the doubled XP would raise the level. False if the mission's own XP has already raised it.
bool CollectBadgeNewModalController::CanShowLevelUpTag() const {
  auto& levels = Scene->GetService<PlayerLevelService>();
  auto &current = levels.CurrentPlayerLevel(), &previous = levels.PreviousPlayerLevel();
  if (!CanDouble() || !current || !previous) return false;
  // With level 7 before and after, 40 XP earned and 30 left, another 40 XP would reach level 8.
  // With 50 left the tag stays hidden.
  return current->Level == previous->Level && ExperienceTotal() >= current->XpLeftToLevelUp;
}

void CollectBadgeNewModalController::WatchRewarded() {
  if (busy_ || rewardWatched_) return;
  context_.RewardedService->Show([self = Ref(*this)](bool earned) {
    // The dialog may have closed or started to collect while the offer was on screen, so self and
    // both flags are checked here again.
    if (earned && self && !self->busy_ && !self->rewardWatched_) self->Run(self->Double());
  });
}

Task<> CollectBadgeNewModalController::Double() {
  busy_ = true;
  rewardWatched_ = true;
  View->Init(/*showDouble=*/false);
  View->HideButtons();
  View->CoinAmount.Set(Coins::MultipliedValue(*context_.Receivable));
  if (co_await ClaimExpExtra()) co_return co_await Collect(/*doubled=*/true);

  // The player has given up the extra XP but may still collect. rewardWatched_ stays true, so
  // ClaimGold still asks for the multiplied coins and WatchRewarded won't start again.
  View->Init(/*showDouble=*/false);
  busy_ = false;
}

Task<bool> CollectBadgeNewModalController::ClaimExpExtra() {
  // No XP means nothing to ask for, which counts as success so that Double goes on to the coins.
  if (ExperienceTotal() < 1) co_return true;
  auto request = [&levels = Scene->GetService<PlayerLevelService>(), xp = ExperienceTotal()] {
    return levels.GetAdditionalXp(xp);
  };
  auto gain = co_await Loading::ShowLoading(Scene->GetApplication(), request, /*canCancel=*/true);
  if (gain.Fail()) co_return false;
  // The request was for the same amount once more, so 40 XP earned becomes 80 on display.
  View->ExpAmount.Set(2 * ExperienceTotal());
  if (context_.OnExtraXp) context_.OnExtraXp(gain.Data);
  co_return true;
}

void CollectBadgeNewModalController::OnCollectClicked() {
  // exchange sets the flag and returns its old value, so a second press does nothing and
  // WatchRewarded is blocked too.
  if (std::exchange(busy_, true)) return;
  if (CanDouble() && !rewardWatched_) context_.RewardedService->SkipOffer();
  Run(Collect(/*doubled=*/false));
}

Task<> CollectBadgeNewModalController::Collect(bool doubled) {
  if (context_.IsClaimAll)
    Scene->GetService<Analytics::MirelAnalyticsService>().claim_all_received(int(context_.Badges.size()), doubled);

  co_await ClaimGold();
  if (context_.XpResult && !rewardWatched_)
    Scene->GetService<PlayerLevelService>().UpdatePlayerLevel(*context_.XpResult);
  co_await View->Collect([this] { UpdateHeader(); });
  CloseThen(context_.ContinueAction);
}

// The server's answer also has the coins for a level that the doubled XP has reached.
Task<> CollectBadgeNewModalController::ClaimGold() {
  if (!context_.Receivable) co_return;
  Ref wallet = Scene->GetService<Coins::WalletService>();
  while (true) {
    auto response =
        co_await Loading::Attempt([&] { return wallet->CollectCoins(*context_.Receivable, rewardWatched_); });
    // Gone ends the loop before Scene is used for another question. The answer to that question is
    // ignored, since without cancel it can only be true.
    if (response.Ok() || Gone()) co_return;
    co_await Loading::AskToRetry(Scene->GetApplication(), response, /*canCancel=*/false);
  }
}

void CollectBadgeNewModalController::UpdateHeader() const {
  if (CoinTotal() > 0 && context_.UpdateWalletAction) context_.UpdateWalletAction();
  if (ExperienceTotal() > 0 && context_.UpdateLevelAction) context_.UpdateLevelAction();
}

const Template<CollectBadgeNewModalController> CollectBadgeTemplate =
    Dialogs::AddRewardModal<CollectBadgeNewModalController>;

static LegacyModalSceneData CollectBadge(CollectBadgeContext context) {
  auto setUp = [context](CollectBadgeNewModalController& dialog) { dialog.Init(context); };
  return {"CollectBadgeNewModal", CollectBadgeTemplate, setUp};
}

LegacyModalSceneData BadgeCollectSingle(const FixedMission& claimed, CollectBadgeContext context) {
  context.Title = claimed.CurrentGoal.Name;
  context.Subtitle = claimed.CurrentGoal.Description;
  return CollectBadge(std::move(context));
}

LegacyModalSceneData BadgeCollectAll(CollectBadgeContext context) {
  context.Title = TextKey::collect_overlay_title;
  context.Subtitle = TextKey::collect_overlay_text;
  context.IsClaimAll = true;
  return CollectBadge(std::move(context));
}

LegacyModalSceneData BadgeCollectMission(const Badge& badge, Action continueAction) {
  // With no receivable and no XP result the totals are 0, doubling is not offered and ClaimGold
  // returns at once.
  return CollectBadge(
      {.Title = badge.Name, .Subtitle = badge.Description, .Badges = {badge}, .ContinueAction = continueAction});
}

}
