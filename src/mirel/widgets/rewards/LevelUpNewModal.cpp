/*
 * Prepares the two dialogs that tell the player about a new level. LevelUpNew takes the waiting
 * coins from the wallet and the level from the level service, and packs both into a set-up
 * function that runs Init and then Announce on the dialog. When the dialog has appeared, DidShow
 * turns the medal and RevealLevel swaps its number. LevelUp needs no wallet and fills a plain
 * BasicModalController instead.
 */
#include "mirel/widgets/rewards/LevelUpNewModal.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/assets/Assets.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Dialogs {

void LevelUpNewModalController::Announce(int level, int coins) {
  level_ = level;
  // The medal starts one level lower: for level 5 it shows 4, until RevealLevel writes the stored
  // 5.
  MedalNumber->SetText(std::to_string(level - 1));
  View->Title->SetText(Filled(TextKey::level_modal_body, level));
  View->Subtitle->SetText(Filled(TextKey::coins_earn_modal_description_level_up, coins));
}

void LevelUpNewModalController::DidShow() {
  CoinUpdateModalController::DidShow();
  // The medal's width reaches 0 after 0.55 + 0.14 = 0.69 seconds. The number changes at that
  // moment, so the player doesn't see the swap, and the medal then opens again with the new level.
  Sequence(*this)
      .Wait(0.55f)
      .Append(Animate(Medal).Scale({0, 1.1f}, 0.14f).With(Ease::InQuad))
      .Call([this] { RevealLevel(); })
      .Append(Animate(Medal).Scale(1.2f, 0.14f))
      .Append(Animate(Medal).Scale(1, 0.5f).With(Ease::OutElastic));
}

void LevelUpNewModalController::RevealLevel() {
  MedalNumber->SetText(std::to_string(level_));
  // The number changes even without a scene; only the sound needs one.
  if (Scene) Scene->GetManager<Sound::AudioManager>().PlaySfx(Assets::Current().Get<AudioClip>("sounds/level-up.ogg"));
}

void LevelUpNewModalController::SetCoinText(int value) { View->CoinAmount.Text->SetText(NumberWords(value)); }

LegacyModalSceneData LevelUpNew(IGenericSceneManager& screen, Action callback, Action updateWalletAction) {
  const auto* coins = screen.GetService<Coins::WalletService>().GetLevelUpReceivable();
  if (!coins) throw std::logic_error("No coins for a new level wait in the wallet.");

  int level = screen.GetService<Levels::PlayerLevelService>().CurrentPlayerLevel().value().Level;
  // The receivable is copied into the context, so the dialog doesn't depend on the wallet's
  // pointer later.
  CoinUpdateModalContext context{.RewardedService = screen.GetService<Ads::AdService>().GetDefaultPlacementService(
                                     Ads::DefaultRwdType::CoinLevelUp),
                                 .Receivable = *coins,
                                 .Callback = std::move(callback),
                                 .UpdateWalletAction = std::move(updateWalletAction)};
  // Captures by value, because the set-up runs after this function has returned.
  auto setUp = [=](LevelUpNewModalController& dialog) {
    dialog.Init(context);
    dialog.Announce(level, context.Receivable.Valor);
  };
  return {"LevelUpNewModal", LevelUpNewTemplate, setUp};
}

LegacyModalSceneData LevelUp(int level, Wire::ReceivableSourceId source, Action onContinue) {
  // The source only chooses the message; the title and the button are the same for both kinds of
  // player.
  bool isOldPlayer = source == Wire::ReceivableSourceId::OldPlayerLevelUp;
  auto setUp = [=](BasicModalController& dialog) {
    dialog.Init({.Icon = "level-up",
                 .Color = "xp",
                 .Title = Filled(TextKey::level_modal_body, level),
                 .Message = isOldPlayer ? TextKey::level_modal_subtitle_olduser : TextKey::level_modal_subtitle,
                 .Ok = {TextKey::level_modal_button, [=, &dialog] { dialog.CloseThen(onContinue); }}});
  };
  return {"LevelUpModal", BasicModalTemplate, setUp};
}

}
