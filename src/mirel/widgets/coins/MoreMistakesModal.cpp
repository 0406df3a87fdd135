/*
 * Runs the dialog that offers more tries when a puzzle's limit is reached. Init stores the offer,
 * sets the texts, connects the payment buttons and starts the countdown for giving up. Each button
 * leads to Answer, which reports the choice, closes the dialog and then passes the result on.
 */
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/coins/CostModals.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "platform/frame/Wait.h"

namespace Mirel::Dialogs {

using Coins::CostConfirmationResult;

// The texts and icon for games that define no limit of their own, and for offers with a forced
// body.
static constexpr GameFacts::Limit Mistakes{TextKey::sudoku_more_mistakes_title, TextKey::sudoku_more_mistakes_body,
                                           "more-tries"};

void MoreMistakesModalV2Controller::Init(MoreMistakesOffer offer, CostAnswer callback) {
  offer_ = std::move(offer);
  callback_ = std::move(callback);
  Describe(offer_.Puzzle->Type(), offer_.MoreMoves, offer_.ForcedBodyTextKey);
  // The puzzle isn't passed on, so the layout is never Free and the coin button gets no cover.
  Buttons->SetupLayout(*Scene, offer_.CoinsSink, [this](CostConfirmationResult result) { Answer(result); });
  GiveUpButton->SetClick([this] { Answer(CostConfirmationResult::Close); });
  Run(CountDownToGiveUp());
}

void MoreMistakesModalV2Controller::Describe(PuzzleType type, int moreMoves, std::optional<TextKey> forcedBody) {
  auto& game = FactsOf(type);
  // A forced body also brings the general title and icon, so that they don't speak of a different
  // limit than the text.
  auto limit = forcedBody ? Mistakes : game.MoreMistakes.value_or(Mistakes);
  Icon->Set(limit.Icon, game.Name);
  ModalTitleText->SetTextKey(limit.Title);
  ModalBodyText->SetText(Filled(forcedBody.value_or(limit.Body), moreMoves));
}

// The player can give up only after a short time. Otherwise a press that was meant for the board could end the puzzle.
Task<> MoreMistakesModalV2Controller::CountDownToGiveUp() {
  constexpr double Step = 0.5;
  GiveUpButton->SetInteractable(false);
  double left = offer_.GiveUpOfferCooldown.TotalSeconds();
  // The wait comes before the test, so even a cooldown of zero keeps the button disabled for half
  // a second.
  do {
    co_await Seconds(Step);
    left -= Step;
  } while (left >= 1);
  GiveUpButton->SetInteractable(true);
}

void MoreMistakesModalV2Controller::Answer(CostConfirmationResult result) {
  using namespace Analytics;
  auto& analytics = Scene->GetService<MirelAnalyticsService>();
  // With no free button in this dialog, an answer other than Coin or Close is the ad.
  auto cost = result == CostConfirmationResult::Coin ? CostType::Coins : CostType::Rwd;
  if (result == CostConfirmationResult::Close)
    analytics.modal_more_chance_declined(*offer_.Puzzle);
  else
    analytics.modal_more_chance_appeared(MoreMistakesModalButton::Confirm, *offer_.Puzzle, cost);
  // An empty callback has to become an empty Action. Bound to a result it would no longer look
  // empty, and calling it would throw.
  CloseThen(callback_ ? Action(std::bind_front(callback_, result)) : nullptr);
}

LegacyModalSceneData MoreMistakesV2(MoreMistakesOffer offer, CostAnswer callback) {
  // The offer and callback are copied into the lambda, because the dialog is set up after this
  // function has returned.
  return {"MoreMistakesModalV2", MoreMistakesTemplate,
          [=](MoreMistakesModalV2Controller& dialog) { dialog.Init(offer, callback); }};
}

}
