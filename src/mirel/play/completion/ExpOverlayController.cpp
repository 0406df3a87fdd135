#include "mirel/play/completion/ExpOverlayController.h"

#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Animate.h"

namespace Mirel::Play {

ExpOverlayController& ExpOverlayController::Add(Builder& page) {
  auto cover = page.Filling("ExpOverlay");
  auto& overlay = cover.Add<ExpOverlayController>();
  overlay.scrimVfx_ = cover.Add<Dialogs::OverlayVfx>();
  overlay.scrimVfx_->Init(cover.Filling("Scrim").Add<DsImageSolid>("scrim"));

  auto panel = Dialogs::DialogPanel(cover);
  overlay.panelVfx_ = panel.Add<Dialogs::ModalVfx>();
  overlay.view_ = Dialogs::CollectibleOverlayView::Add(panel);
  auto patch = Builder(*overlay.view_->Picture).Boxed("wash");
  patch.Here.Children().front()->Place.Fill(22);  // the game's icon
  Dialogs::AddCloseButton(panel).SetClick([&overlay] { overlay.OnCloseClicked(); });
  overlay.view_->CollectButton->SetClick([&overlay] { overlay.OnCloseClicked(); });
  overlay.view_->DoubleButton->SetClick([&overlay] { overlay.OnDoubleClicked(); });
  AllowAmounts(*overlay.view_->Subtitle);
  cover.Here.SetActive(false);
  return overlay;
}

void ExpOverlayController::Init(ExpOverlayContext context) {
  context_ = std::move(context);
  tryingToDouble_ = closing_ = false;
  Owner().SetActive(true);

  auto game = FactsOf(context_.Type).Name;
  view_->Init(/*showDouble=*/bool(context_.OnDoubleButtonClick));
  view_->SetPicture(game, "coin");
  view_->Picture->Find<DsImageSolid>()->SetColor(DsColorComponent(std::string(game) + "-wash"));
  view_->Title->SetTextKey(TextKey::collect_overlay_title);
  view_->CanLevelUpObj->SetActive(context_.CanLevelUpWithReward);
  ShowReward(context_.ExpValue, context_.Bonus);

  scrimVfx_->Enter();
  panelVfx_->Init();
  Run(panelVfx_->Open());
  view_->PlayIntro();
}

void ExpOverlayController::ShowReward(int xp, const ResultBonus& bonus) {
  auto& line = bonus.OverlayLine.empty() ? bonus.Line : bonus.OverlayLine;
  view_->Subtitle->SetText(line.empty() ? Words(TextKey::level_modal_subtitle) : line);
  view_->CoinAmount.Set(bonus.Coins);
  view_->ExpAmount.Set(xp);
  view_->ExpAmount.Text->SetText(Filled(TextKey::xp_overlay_puzzle_complete, xp));
}

void ExpOverlayController::OnCloseClicked() {
  if (tryingToDouble_ || closing_) return;
  context_.OnCollected();
  CloseOverlay();
}

void ExpOverlayController::OnDoubleClicked() {
  if (tryingToDouble_ || closing_) return;
  tryingToDouble_ = true;
  context_.OnDoubleButtonClick();
}

void ExpOverlayController::OnDoubleFinished(int xpGained, const ResultBonus& bonus) {
  ShowReward(xpGained, bonus);
  view_->CoinAmount.Set(context_.Bonus.Coins);
  view_->Init(/*showDouble=*/false);
  view_->PlayIntro();
  for (auto* amount : {&view_->ExpAmount, &view_->CoinAmount}) {
    amount->DoubleTag->SetActive(true);
    Animate(amount->Chip).PunchScale({0.2f, 0.2f}, 0.4f);
  }
  Run(Close(/*delay=*/1));
}

Task<> ExpOverlayController::Close(float delay) {
  closing_ = true;
  if (delay > 0) co_await Seconds(delay);
  co_await view_->Collect(context_.LetCoinsFly);
  scrimVfx_->Exit();
  co_await panelVfx_->Close();
  Owner().SetActive(false);
  context_.OnClosed();
}

}
