/*
 * Covers the page with the reward of a puzzle and lets the player collect or double it. Add builds
 * the overlay hidden, and Init fills it from a context and starts the view. Collecting closes it
 * at once, while doubling waits for a call of OnDoubleCancel or OnDoubleFinished. The flags
 * tryingToDouble_ and closing_ decide whether a click still counts.
 */
#include "mirel/play/completion/ExpOverlayController.h"

#include "mirel/play/completion/ExpUpdateModalView.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Animate.h"

namespace Mirel::Play {

ExpOverlayController& ExpOverlayController::Add(Builder& page) {
  auto cover = page.Filling("ExpOverlay");
  auto& overlay = cover.Add<ExpOverlayController>();
  overlay.view_ = ExpUpdateModalView::Add(cover);
  auto& reward = *overlay.view_->Reward;
  auto patch = Builder(*reward.Picture).Boxed("wash");
  patch.Here.Children().front()->Place.Fill(22);  // the first child is the game's icon
  Builder panel(reward.Owner());
  overlay.closeButton_ = Dialogs::AddCloseButton(panel);
  overlay.closeButton_->SetClick([&overlay] { overlay.OnCloseClicked(); });
  reward.CollectButton->SetClick([&overlay] { overlay.OnCloseClicked(); });
  reward.DoubleButton->SetClick([&overlay] { overlay.OnDoubleClicked(); });
  AllowAmounts(*reward.Subtitle);
  cover.Here.SetActive(false);
  return overlay;
}

void ExpOverlayController::Init(ExpOverlayContext context) {
  context_ = std::move(context);
  // Flags left from an earlier showing would make both click handlers ignore the player.
  tryingToDouble_ = closing_ = false;
  Owner().SetActive(true);

  auto game = FactsOf(context_.Type).Name;
  auto& reward = *view_->Reward;
  // The double button depends on the callback because OnDoubleClicked calls it without a check.
  reward.Init(/*showDouble=*/bool(context_.OnDoubleButtonClick));
  closeButton_->SetActive(true);
  reward.SetPicture(game, "coin");
  reward.Picture->Find<DsImageSolid>()->SetColor(DsColorComponent(std::string(game) + "-wash"));
  reward.Title->SetTextKey(TextKey::collect_overlay_title);
  reward.CanLevelUpObj->SetActive(context_.CanLevelUpWithReward);
  ShowReward(context_.ExpValue, context_.Bonus);
  view_->Init(context_.OnClosing, [this] { Owner().SetActive(false); }, /*skipTouch=*/false);
}

void ExpOverlayController::ShowReward(int xp, const ResultBonus& bonus) {
  auto& reward = *view_->Reward;
  // OverlayLine goes before Line, and the general subtitle stands in when both are empty.
  auto& line = bonus.OverlayLine.empty() ? bonus.Line : bonus.OverlayLine;
  reward.Subtitle->SetText(line.empty() ? Words(TextKey::level_modal_subtitle) : line);
  reward.CoinAmount.Set(bonus.Coins);
  reward.ExpAmount.Set(xp);
  reward.ExpAmount.Text->SetText(Filled(TextKey::xp_overlay_puzzle_complete, xp));
}

void ExpOverlayController::OnCloseClicked() {
  // A click during a pending doubling must not also collect the single reward, and closing_ keeps
  // a second click from collecting twice.
  if (tryingToDouble_ || closing_) return;
  context_.OnCollected();
  CloseOverlay();
}

void ExpOverlayController::OnDoubleClicked() {
  if (tryingToDouble_ || closing_) return;
  tryingToDouble_ = true;
  context_.OnDoubleButtonClick();
}

void ExpOverlayController::OnDoubleFinished(int xpTotal, const ResultBonus& bonus) {
  // The amounts are totals that replace those on show; they aren't added to them.
  ShowReward(xpTotal, bonus);
  auto& reward = *view_->Reward;
  reward.HideButtons();
  closeButton_->SetActive(false);
  reward.PlayIntro();
  for (auto* amount : {&reward.ExpAmount, &reward.CoinAmount}) Animate(amount->Chip).PunchScale({0.2f, 0.2f}, 0.4f);
  // The view waits a second longer with this flag, so the player can see the new amounts.
  Close(/*rewardedWatched=*/true);
}

void ExpOverlayController::Close(bool rewardedWatched) {
  closing_ = true;
  view_->PlayOutro(rewardedWatched);
}

}
