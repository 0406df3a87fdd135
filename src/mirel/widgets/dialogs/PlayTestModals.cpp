/*
 * Describes two play-test dialogs as scene data: one offers a game, the other follows a finished
 * puzzle. Each setUp runs once a dialog exists, reads PlayTestOfferService from that dialog's
 * scene, builds the content and hands it to Ask. The content functions need only plain values, so
 * they work without a scene.
 */
#include "mirel/widgets/dialogs/PlayTestModals.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/puzzle/PlayTestOfferService.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

using Puzzle::PlayTestOfferService;

// Adds a cross to the dialog's panel and gives it the same action as the cancel button, so closing
// by the cross counts as declining.
static void Ask(BasicModalController& dialog, BasicModalController::Content content, Action onOk, Action onCancel) {
  Builder panel(dialog.Owner());
  AddCloseButton(panel).SetClick([&dialog, onCancel] { dialog.CloseThen(onCancel); });
  dialog.Ask(std::move(content), onOk, onCancel);
}

BasicModalController::Content PlayTestOfferContent(PuzzleType type, int totalPuzzles) {
  // The name in the game's facts serves twice: a game named "abc" gets the icon "abc-plain" and
  // the color "abc", so both must exist under that name.
  std::string game(FactsOf(type).Name);
  return {.Icon = game + "-plain",
          .Color = game,
          .Title = TextKey::playtest_help_us_modal_title,
          .Message = Filled(TextKey::playtest_help_us_modal_description, totalPuzzles),
          .Ok = {TextKey::playtest_help_us_modal_try_now_button},
          .Cancel = {TextKey::playtest_help_us_modal_maybe_later_button}};
}

LegacyModalSceneData PlayTestOfferModal(Action onPlay, Action onClose) {
  // Captures by value, because setUp runs after this function has returned.
  auto setUp = [=](BasicModalController& dialog) {
    auto& offer = dialog.Scene->GetService<PlayTestOfferService>();
    auto& analytics = dialog.Scene->GetService<Analytics::MirelAnalyticsService>();
    // The click is reported first, with the type that the offer has before it is marked as played.
    // onPlay comes last, when both are done.
    auto accept = [&offer, &analytics, onPlay] {
      analytics.modal_playtest_clicked("HomeTabPage", "Home", offer.GetPuzzleType());
      offer.SetPlayedOfferedPuzzle();
      onPlay();
    };
    Ask(dialog, PlayTestOfferContent(offer.GetPuzzleType(), offer.GetTotalPuzzles()), accept, onClose);
    offer.OnOfferShowed();
    analytics.modal_playtest_appeared("HomeTabPage", "Home", offer.GetPuzzleType());
  };
  return {"PlayTestOfferModal", BasicModalTemplate, setUp};
}

BasicModalController::Content PlayTestPuzzleCompleteContent(int gamesPlayed, int totalPuzzles) {
  return {.Icon = "check",
          .Color = "ok",
          .Title = TextKey::playtest_puzzle_complete_modal_title,
          .Message = Filled(TextKey::playtest_puzzle_complete_modal_description, gamesPlayed, totalPuzzles),
          .Ok = {TextKey::playtest_puzzle_complete_modal_next_puzzle_button},
          .Cancel = {TextKey::playtest_puzzle_complete_modal_back_home_button}};
}

LegacyModalSceneData PlayTestPuzzleCompleteModal(Action goToNextPuzzle, Action goHome) {
  auto setUp = [=](BasicModalController& dialog) {
    auto& offer = dialog.Scene->GetService<PlayTestOfferService>();
    Ask(dialog, PlayTestPuzzleCompleteContent(offer.GamesPlayed(), offer.GetTotalPuzzles()), goToNextPuzzle, goHome);
  };
  return {"PlayTestPuzzleCompleteModal", BasicModalTemplate, setUp};
}

}
