/*
 * Ends a play-test puzzle. PuzzleFinishedState swaps this state in after the closing animation,
 * having set the ElapsedTime that is reported here. The result goes to analytics first, whichever
 * way the player leaves. Then the scene goes home if the play test is completed, or else a dialog
 * offers the next puzzle or home.
 */
#include "mirel/play/states/PlayTestPuzzleCompleteState.h"

#include "mirel/play/launching/GameLoadManager.h"
#include "mirel/play/scene/BasePuzzleScene.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/puzzle/PlayTestOfferService.h"
#include "mirel/widgets/dialogs/PlayTestModals.h"

namespace Mirel::Play {

void PlayTestPuzzleCompleteState::Init() {
  auto& puzzle = Scene().Puzzle();
  auto& offer = Scene().GetService<Puzzle::PlayTestOfferService>();
  Analytics::PuzzleOutcome outcome{.TimeSpent = puzzle.ElapsedTime,
                                   .Language = puzzle.Language,
                                   .PowerUpsUsed = Scene().PowerUpsUsed(),
                                   .Victory = puzzle.Vitoria(),
                                   .PuzzlesCompleted = offer.GamesPlayed()};
  Scene().GetService<Analytics::MirelAnalyticsService>().puzzle_complete(puzzle, outcome);

  if (offer.IsPlayTestCompleted()) return GoToHome();
  Scene().LegacyPushOverlay(Dialogs::PlayTestPuzzleCompleteModal(Callback(&PlayTestPuzzleCompleteState::GoToNextPuzzle),
                                                                 Callback(&PlayTestPuzzleCompleteState::GoToHome)));
}

void PlayTestPuzzleCompleteState::GoToNextPuzzle() {
  // The loader is added to the scene's owner, so that loading doesn't hang on this state.
  auto& loader = Scene().Owner().Add<GameLoadManager>(Scene().GetApplication());
  loader.RequestLoadPlayTestPuzzle(Scene().Puzzle().Type(), OriginScreen::Complete);
}

void PlayTestPuzzleCompleteState::GoToHome() { Scene().BackToHome(); }

}
