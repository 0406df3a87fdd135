/*
 * Completes a half-filled puzzle result with sample statistics and shows it on the completion
 * scene, for the previews of the separate games. The caller sets the puzzle and the outcome first,
 * because the statistics, the sharing button and the experience gain here depend on `Vitoria`. A
 * separate preview shows the experience overlay by itself.
 */
#include "drive/previews/Completion.h"

#include "drive/previews/Header.h"
#include "mirel/play/completion/ExpOverlayController.h"
#include "mirel/play/completion/FooterController.h"
#include "mirel/play/completion/LevelCompleteController.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

using namespace Mirel::Play;

// Writes into the caller's result and its puzzle, so both must be free to change. `BasePuzzle` and
// `Statistics` are dereferenced without a check and must not be null.
PuzzleCompleteScene& AddCompletion(Builder& page, const Game& game, Mirel::BasePuzzleResult& result) {
  result.BasePuzzle->Date = DateTime(2026, 12, 26);
  result.BasePuzzle->Language = "en";
  result.Elapsed = TimeSpan::FromSeconds(277);
  auto& statistics = *result.Statistics;
  statistics.GamesPlayed = 41;
  statistics.WinPercent = 92.7;
  // A win sets the best time to the elapsed 277 seconds, which agrees with `NewBestTime`. A loss
  // keeps a faster 190.
  statistics.BestTime = TimeSpan::FromSeconds(result.Vitoria ? 277 : 190);
  statistics.NewBestTime = result.Vitoria;
  statistics.CurrentWinSequence = result.Vitoria ? 6 : 0;
  statistics.BestWinSequence = 11;

  auto& scene = page.Add(PuzzleCompleteSceneTemplate);
  auto& parts = scene.Parts;
  parts.Fade->SetAlpha(1);
  FillHeader(*parts.Header, HeaderMode::PuzzleCompleteScenes);
  scene.ShowResult(game, result, /*justPlayed=*/true);
  parts.Footer->Init(*result.BasePuzzle, /*hasNextPuzzle=*/true, /*canShare=*/result.Vitoria);

  // The numbers describe a level of 500 points: 180 left is 320 / 500 = 0.64, and a gain of 80
  // leaves 100, or 400 / 500 = 0.8. A loss animates from `before` to `before` with no gain.
  Wire::PlayerLevelModel before{.Level = 7, .XpLeftToLevelUp = 180, .Progress = 0.64};
  Wire::PlayerLevelModel after{.Level = 7, .XpLeftToLevelUp = 100, .Progress = 0.8};
  parts.Level->InitForAnimation(before, result.Vitoria ? after : before, result.Vitoria ? 80 : 0);
  return scene;
}

static void AddExpOverlay(Builder& page) {
  AddBackdrop(page);
  // The 15 coins in this line must match `Bonus.Coins` below.
  auto line = Filled(TextKey::bonus_permuto_puzzle_complete_xp_gold_plural, CoinAmount(15), XpAmount(6), 3);
  ExpOverlayController::Add(page).Init({.Type = PuzzleType::Permuto,
                                        .ExpValue = 56,
                                        .Bonus = {.Line = line, .Coins = 15},
                                        .CanLevelUpWithReward = true,
                                        .OnDoubleButtonClick = [] {}});
}

static const RegisterPreviews Registered{{"complete-xp", AddExpOverlay}};

}
