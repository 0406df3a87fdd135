/*
 * Fills the dialog that asks whether to pay for a power-up. Init describes the sink with the
 * balance of that moment, then gives one shared answer handler to the close button and to the
 * choice buttons, so both close the dialog and pass on a result. PowerUpConfirmationModal wraps
 * this as scene data whose callback runs Init on the dialog's controller.
 */
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/services/values/CoinsSinkConfig.h"
#include "mirel/widgets/coins/CostModals.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

void PowerUpConfirmationModalController::Init(Coins::CoinsSink sink, std::shared_ptr<const BasePuzzle> puzzle,
                                              CostAnswer callback) {
  auto answer = [this, callback](Coins::CostConfirmationResult result) {
    // The callback may be empty, and then the dialog just closes.
    CloseThen(callback ? Action(std::bind_front(callback, result)) : nullptr);
  };
  CloseButton->SetClick(std::bind_front(answer, Coins::CostConfirmationResult::Close));
  Describe(sink.Type, Scene->GetService<Coins::WalletService>().Coins());
  Buttons->SetupLayout(*Scene, sink, answer, std::move(puzzle));
}

void PowerUpConfirmationModalController::Describe(Coins::CoinsSinkType type, int balance) {
  auto& sink = Coins::ConfigOf(type);
  if (!sink.Title) Log::Error("The sink {} has no title as a power-up.", int(type));
  Icon->Set(sink.Icon, "coin");
  // A sink without a title is logged above, but the dialog still opens, with the debug text as its
  // heading.
  ModalTitleText->SetTextKey(sink.Title.value_or(TextKey::debug));
  // The line break belongs to the effect, so a sink without one doesn't leave a blank line above
  // the question.
  std::string effect = sink.Effect ? Words(*sink.Effect) + "\n" : "";
  ModalBodyText->SetText(effect + Filled(TextKey::confirm_power_up, NumberWords(balance)));
}

LegacyModalSceneData PowerUpConfirmationModal(Coins::CoinsSink sink, std::shared_ptr<const BasePuzzle> puzzle,
                                              CostAnswer callback) {
  return {"PowerupConfirmModal", PowerUpConfirmationTemplate,
          [=](PowerUpConfirmationModalController& dialog) { dialog.Init(sink, puzzle, callback); }};
}

}
