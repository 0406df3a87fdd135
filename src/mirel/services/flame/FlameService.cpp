/*
 * Keeps the player's flame in step with the server, and stores what the player has seen of it.
 * Server answers go through SetFlame, which merges them into the stored document, has it saved and
 * reports the streak. The getters read the merged state. SetFlame needs the server's
 * configuration, so that has to be set first.
 */
#include "mirel/services/flame/FlameService.h"

#include "mirel/services/achievements/ExternalStatisticsGameService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/flags/CompletedFlags.h"
#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"
#include "platform/time/DateTimeOffset.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Flame {

void FlameService::SetFlame(const Wire::PlayerFlameModel& flame, bool puzzleCompleted) {
  if (!FlameConfig().Enabled) return;
  // Read once, before the first update; starting from an empty document would forget what the
  // player has already seen.
  if (!playerFlame_) playerFlame_ = Load();

  // Both calls below get the same day, even if midnight passes between them.
  auto today = WallClock::Today();
  playerFlame_->UpdateFlameData(ToDomain(flame, today), puzzleCompleted, today);
  SaveLater(Utils.Database, playerFlame_);
  GetService<Account::ExternalStatisticsGameService>().ReportDailyStreakAchievement(playerFlame_->LatestStreak);
}

std::optional<FlameData> FlameService::GetFlameState() const {
  if (!HasFlame()) return {};
  auto flame = Latest();
  return FlameData{flame.CurrentState, flame.Streak, flame.BestStreak};
}

bool FlameService::ShouldShowTutorial() const {
  // GetFlameState is dereferenced unchecked, so this relies on IsEnabled being false whenever
  // there is no flame.
  return IsEnabled() && GetFlameState()->IsAcesa() &&
         GetService<Tutorial::CompletedFlags>().CheckFlagNotCompleted(Tutorial::FlagType::FlameTutorial);
}

std::optional<FlameAnimationData> FlameService::GetFlameStateForAnimation() {
  if (!HasFlame()) return {};
  auto animation = playerFlame_->GetFlameAnimation(FlameConfig(), WallClock::Today());
  SaveLater(Utils.Database, playerFlame_);
  return animation;
}

void FlameService::SetAnimated() {
  if (!HasFlame()) return;
  playerFlame_->SetAnimated();
  SaveLater(Utils.Database, playerFlame_);
}

Task<ServiceResponse<>> FlameService::FlameRecover(int coinsPaid) {
  auto answer = co_await Api().Post<Wire::RecuperarChamaResultModel>(
      Wire::MirelApiEndpoint.FlameRecover, {{"date", DateTimeOffset(WallClock::Today())}, {"valorPago", coinsPaid}});
  // The answer holds both the new flame and the new wallet. After a failure neither is touched, so
  // the coins on the device stay as they were.
  if (answer.Fail()) co_return Failure(answer);

  SetFlame(answer.Record->Chama, /*puzzleCompleted=*/false);
  // Without `playOnChange` the wallet would change but emit no WalletChange.
  GetService<Coins::WalletService>().UpdateWallet(answer.Record->Carteira, /*playOnChange=*/true);
  co_return answer;
}

// Turning the recovery down can change the flame but not the coins, so the answer is a flame
// without a wallet.
Task<ServiceResponse<>> FlameService::FlameCancelRecover() {
  auto answer = co_await Api().Post<Wire::PlayerFlameModel>(Wire::MirelApiEndpoint.FlameRejectRecover,
                                                            {{"date", DateTimeOffset(WallClock::Today())}});
  if (answer.Ok()) SetFlame(*answer.Record, /*puzzleCompleted=*/false);
  co_return answer;
}

const Wire::ChamaConfigModel& FlameService::FlameConfig() const {
  return GetService<Config::ConfigService>().Config().Chama;
}

// The pointer is checked first: until a flame is set, the result is false without reading the
// configuration, which throws before the login.
bool FlameService::HasFlame() const { return playerFlame_ && FlameConfig().Enabled; }

// Returns a copy, or default values if there is no flame, so callers needn't check for one.
PlayerFlameData FlameService::Latest() const { return HasFlame() ? *playerFlame_->LatestFlameData : PlayerFlameData(); }

// The document says only what the player has seen. If it can't be read, today's change is shown once more.
std::shared_ptr<PlayerFlameDomain> FlameService::Load() const {
  try {
    if (auto stored = First<PlayerFlameDomain>(Documents())) return stored;
  } catch (const std::exception& error) { Log::Error("The stored flame can't be read: {}", error.what()); }
  return std::make_shared<PlayerFlameDomain>();
}

}
