/*
 * Lays dialogs over the home screen and checks what Enter, back and presses on or beside them do,
 * to the dialog and to what lies below. A dialog is built as LegacyModalSceneData, pushed onto the
 * fixture's Screen and then looked for by its Name. The tests that push dialogs open a notice
 * first, so that a window below can show whether an input went through.
 */
#include "drive/Finder.h"
#include "mirel/games/consensus/ConsensusWrongWords.h"
#include "mirel/games/permuto/PermutoBonusWords.h"
#include "mirel/games/tangle/TangleDialogs.h"
#include "mirel/screens/home/Notices.h"
#include "mirel/screens/home/calendar/NewCalendarOnboardingModalController.h"
#include "mirel/screens/settings/DataDialogs.h"
#include "mirel/screens/social/Onboarding.h"
#include "mirel/screens/social/profile/EditProfileModalController.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/widgets/account/AccountModals.h"
#include "mirel/widgets/coins/CostDialogs.h"
#include "mirel/widgets/dialogs/AutoCheckTipModal.h"
#include "mirel/widgets/dialogs/GiveUp.h"
#include "mirel/widgets/dialogs/PlayTestModals.h"
#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"
#include "mirel/widgets/flame/FlameRecoverModal.h"
#include "mirel/widgets/flame/FlameStatusModal.h"
#include "mirel/widgets/missions/CollectBadgeModal.h"
#include "mirel/widgets/missions/NewSeasonalMissionModal.h"
#include "mirel/widgets/news/WhatIsNewModalController.h"
#include "mirel/widgets/review/RateUs.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"
#include "platform/frame/Engine.h"
#include "tests/drive/DialogStage.h"
#include "wire/config/PuzzleConfig.h"

namespace Drive {

using Windows = DialogStage;

// Enter answers a window unless that costs coins or erases something, and Escape leaves it.
TEST_F(Windows, AreAnsweredByEnterAndLeftByEscape) {
  // Answers means that Enter closes the window, Ignored that it stays open.
  enum EnterKey { Answers, Ignored };
  struct Window {
    LegacyModalSceneData Data;
    EnterKey Enter;
  };
  Do({"home"});
  OpenNotice();
  // The callbacks do nothing, because the test only looks at whether the window is still there.
  auto nothing = [] {};
  auto cost = Game.Service<Coins::CoinsSinkService>().GetCoinsSink(Coins::CoinsSinkType::CrosswordMiniRevealLetter);
  // A new dialog belongs in this table with what Enter should do to it. AccountSaved stands here
  // twice, as its arguments decide whether Enter answers it.
  std::vector<Window> windows{
      {Dialogs::AutoCheckTipModal(TextKey::ok_label, TextKey::ok_label, nothing, nothing), Answers},
      {Dialogs::FlameRecoverCancelModal(nothing), Ignored},
      {Dialogs::FlamesStatus({}), Ignored},
      {Dialogs::GiveUp(PuzzleType::Sudoku, nothing, nothing), Ignored},
      {Dialogs::LevelUp(3, Wire::ReceivableSourceId::LevelUp, nothing), Answers},
      {Dialogs::PlayTestPuzzleCompleteModal(nothing, nothing), Answers},
      {Dialogs::PowerUpConfirmationModal(cost, nullptr, {}), Ignored},
      {Dialogs::RateUs(*Screen), Answers},
      {Dialogs::RateUsFeedback(), Ignored},  // a new line
      {Dialogs::ReportPuzzle(Dialogs::ReportPuzzleModalController::Subject(), nothing), Ignored},
      {Dialogs::WhatIsNewModal({}), Ignored},
      {Account::AccountSaved({}, /*isLocal=*/true, "anna"), Answers},
      {Account::AccountSaved({}, /*isLocal=*/false, ""), Ignored},
      {Consensus::ConsensusWrongWordsModal({"word"}, nothing), Ignored},
      {Home::CalendarIncentiveModal(nothing), Answers},
      {Home::DailyGoalAchievedTutorial(nothing), Answers},
      {Home::OldUsersTutorial(), Answers},
      {Missions::BadgeCollectMission({}, nothing), Answers},
      {Missions::NewSeasonalMission({}, nothing, nothing), Answers},
      {Permuto::PermutoBonusWordsModal({}, {}, nothing), Ignored},
      {Settings::EraseData(), Ignored},
      {Settings::EraseDataConfirmationPrompt(), Ignored},
      {Settings::ManageData(), Ignored},
      {Social::OnboardingProfile(""), Answers},
      {Social::PurchaseAvatar({}, nothing, nothing), Ignored},
      {Tangle::RestartDialog([](bool) {}), Answers},
  };
  for (auto& [data, enter] : windows) {
    Screen->LegacyPushOverlay(data);
    Do({"see " + data.Name, "key Enter", "frames 60"});
    // Read after 60 frames, which give a window that was answered the time to disappear.
    bool answered = !Finder::Seen(data.Name);
    EXPECT_EQ(answered, enter == Answers) << data.Name;
    // Back is tried on each window, so one that Enter has closed is pushed a second time, from the
    // same data.
    if (answered) Screen->LegacyPushOverlay(data);
    Do({"see " + data.Name, "back", "gone " + data.Name, "frames 10"});
  }
}

TEST_F(Windows, AreClosedByAPressBesideThemUnlessATextCouldBeLost) {
  Do({"home"});
  OpenNotice();
  Screen->LegacyPushOverlay(Dialogs::ReportPuzzle(Dialogs::ReportPuzzleModalController::Subject(), [] {}));
  // The press beside the window comes after a text was typed, so the window and its text must
  // still be there.
  Do({"see ReportPuzzleModal", "type A letter is missing", "tap 50%,2%", "frames 60"});
  // Once the report is gone, the same press closes the notice, which holds no text that could be
  // lost.
  Do({"expect ReportText = A letter is missing", "back", "gone ReportPuzzleModal", "tap 50%,2%", "gone Notice"});
}

// The screen below doesn't wait until a window has faded out. Only a double press still belongs to the window.
TEST_F(Windows, FreeTheScreenBelowAtOnce) {
  Do({"home"});
  OpenNotice();
  // Measured while the notice lies on top, since the upper window is about to cover its button.
  Vec2 ok = Game.Aim("Notice/Ok");
  auto setUp = [](Dialogs::BasicModalController& upper) { upper.Init({.Title = "Upper"}); };
  LegacyModalSceneData upper("Upper", Dialogs::BasicModalTemplate, setUp);

  Screen->LegacyPushOverlay(upper);
  Do({"see Upper", "frames 60"});
  // The first press closes the upper window. The second follows at once and counts as part of a
  // double press, so the notice must survive it.
  for (int press = 0; press < 2; press++) Game.TapAt(ok);
  Do({"gone Upper", "frames 60", "see Notice"});

  Screen->LegacyPushOverlay(upper);
  // Three frames after back the upper window may still be fading, yet a single press must already
  // reach the button below.
  Do({"see Upper", "frames 60", "back", "frames 3"});
  Game.TapAt(ok);
  Do({"gone Notice"});
}

TEST_F(Windows, AnImpatientEnterDoesNotFlyThroughTheResult) {
  // The puzzle is solved once and opened again, so it is complete without any input, and Enter is
  // pressed right at that moment.
  Do({"open sudoku", "solve", "wait PuzzleComplete", "home", "tap sudoku", "tap Regular", "wait PuzzleComplete"});
  Engine::Current().Input.KeyDown({Key::Enter});
  // The early Enter must leave the result standing, while one that comes 60 frames later leads
  // back home.
  Do({"frames 60", "see Result", "key Enter", "wait Tab"});
}

}
