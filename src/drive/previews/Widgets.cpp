#include "drive/previews/Previews.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/GiveUp.h"
#include "mirel/widgets/dialogs/QuitGame.h"

namespace Drive {

namespace {

using namespace Dialogs;

void AddGiveUp(Builder& page) { AddDialog(page, BasicModalTemplate).Init(GiveUpContent(PuzzleType::Sudoku, 6)); }

void AddQuitGame(Builder& page) {
  auto data = QuitGame();
  data.SetUp(data.Build(AddScrim(page).Here));
}

void AddToasts(Builder& page) {
  using enum FeedbackViewColor;
  FeedbackController::Add(page, Anchors::At(0.5f, 0.7f)).ShowFeedback(TextKey::rungle_wrong, Red);
  FeedbackController::Add(page, Anchors::At(0.5f, 0.5f)).ShowFeedback(TextKey::report_puzzle_confirmed, Green);
  FeedbackController::Add(page, Anchors::At(0.5f, 0.3f)).ShowFeedback(TextKey::report_puzzle_failed_back, Red);
}

const RegisterPreviews Registered{
    {"give-up", AddGiveUp},
    {"quit", AddQuitGame},
    {"toast", AddToasts},
};

}

}
