/*
 * Holds what the scenes of all games share: the page around the board, the timer, saving, the
 * tutorial and the way to the result. BuildPage creates the parts, DidLoad initialises them and
 * calls the game's SetUp, and DidAppear chooses the first state. Play starts only when the tooltip
 * state calls back. From then on the timer holds the current time, which goes back into the puzzle
 * when progress is saved or the player leaves.
 */
#include "mirel/play/scene/BasePuzzleScene.h"

#include "mirel/play/Game.h"
#include "mirel/play/controls/BannerController.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/InterruptionStates.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/puzzle/NewGameModeService.h"
#include "mirel/services/puzzle/PuzzleHubService.h"
#include "mirel/services/settings/SettingsService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/ads/ContainerForAdScene.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/StatisticsTooltipController.h"
#include "mirel/widgets/routes/ContainerForAdSceneData.h"
#include "mirel/widgets/routes/PuzzleCompleteSceneData.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/tutorial/TutorialController.h"
#include "platform/frame/Engine.h"

namespace Mirel::Play {

// Returns the empty body, which takes the height that the header leaves, for the game to fill.
Builder BasePuzzleScene::BuildPage(Builder page) {
  fade_ = page.Add<EntryLeaveVfx>();
  Timer = page.Add<TimerController>();
  Banner = page.Add<BannerController>();
  tutorial_ = page.Add<Tutorial::TutorialController>();

  auto content = page.Filling("Content");
  content.Add<Column>(Column::Options{.ExpandWidth = true});
  Banner->ScreenContent = content.Here;
  Header = content.Add(HeaderTemplate);
  auto body = content.Column({.Grow = 1}).Named("Body");

  Feedback = FeedbackController::Add(content, Anchors::At(0.5f, 1), {0, -6});  // covers the header, not the game
  // The tooltip belongs to the page and not to the content column, so it takes no room in the
  // layout.
  StatisticsTooltip = page.Add(StatisticsTooltipTemplate);
  return body;
}

Task<> BasePuzzleScene::DidLoad() {
  auto loading = GetManager<LoadingManager>().Show();
  Header->Init(HeaderContext::ForGameplay(*this, States, Puzzle(), [this] { PrepareToLeave(); }));
  Banner->Init(*this, Puzzle());
  // The timer goes on from the time already played, but it doesn't run until
  // ShowTooltipAndStartPuzzle starts it.
  Timer->Init(Puzzle().ElapsedTime);
  // The header, banner and timer are ready by now, so a game can use them in SetUp.
  SetUp();
  return Ready();
}

Task<> BasePuzzleScene::WillAppear() {
  // The fade runs on its own, and the scene doesn't wait for it to appear.
  fade_->Enter().Detach();
  // The flag is cleared as it is read, so the sound plays once even if the scene appears again.
  if (std::exchange(SceneData().AnimBackground, false))
    Sequence(*this).Wait(0.26f).Call([this] { PlaySfx(Audio::Transition); });
  return Ready();
}

Task<> BasePuzzleScene::DidAppear() {
  GetService<Puzzle::NewGameModeService>().SetGameModeAsOld(Puzzle().Type());
  // The ended puzzle is checked first, so that it gets neither a tutorial nor a running timer.
  if (Puzzle().HasEnded())
    States.PushState<PuzzleFinishedState>();
  else if (SceneData().PromptTutorial)
    States.PushState<TutorialState>([this] { ShowTooltipAndStartPuzzle(); });
  else
    ShowTooltipAndStartPuzzle();
  return Ready();
}

void BasePuzzleScene::ShowTooltipAndStartPuzzle() {
  // This is reached directly or from the end of the tutorial. The callback keeps the timer and the
  // game still while the tooltip is shown.
  States.SwapState<ShowTooltipState>([this] {
    Timer->StartTimer();
    BeginPlay();
    if (Header->ShowsDropdown()) States.OnOpenDropdown(DropdownType::Settings);  // the player has changed the colours
  });
}

Task<> BasePuzzleScene::DidPause() {
  tutorial_->PauseVideo();
  // Inputs still waiting would otherwise be played after the pause.
  States.ForgetWaitingInputs();
  SavePuzzle();
  return Ready();
}

Task<> BasePuzzleScene::WillDisappear() {
  SavePuzzle();
  // The returned task ends with the fade, so whoever awaits it can keep the scene until then.
  return Puzzle().HasEnded() ? Ready() : fade_->Exit();  // the result replaces the board at once
}

Puzzle::PuzzleService& BasePuzzleScene::PuzzleService() const {
  return GetService<Puzzle::PuzzleHubService>().ServiceOf(Puzzle().Type());
}

const Wire::PuzzleConfigModel& BasePuzzleScene::PuzzleConfig() const {
  return GetService<Config::ConfigService>().Config().Puzzle;
}

const Coins::CoinsSink& BasePuzzleScene::CoinsSink(Coins::CoinsSinkType type) const {
  return GetService<Coins::CoinsSinkService>().GetCoinsSink(type);
}

// Typed letters can wait in two places, the states' queue and the engine's input. Both must be
// emptied, or the rest would still arrive.
void BasePuzzleScene::DropRestOfTyping() {
  States.ForgetWaitingInputs();
  Engine::Current().Input.DropRestOfTyping();
}

void BasePuzzleScene::SavePuzzle() {
  PuzzleService().UpdatePuzzleProgress(Puzzle(), Timer->GetPuzzleDuration());
  // The buttons are looked up at each save, so a game needn't register those it adds.
  for (auto* button : Owner().FindAllBelow<PowerUpButtonController>()) button->Update();
}

void BasePuzzleScene::ShowError(const Words& text) { Feedback->ShowFeedback(text, 2.5f, FeedbackViewColor::Red); }

void BasePuzzleScene::SetKeyboardEnabled(bool enabled) {
  // Games without a keyboard leave this null.
  if (!InputController) return;
  if (enabled)
    InputController->EnableKeyboard();
  else
    InputController->DisableKeyboard();
}

void BasePuzzleScene::Suspend() {
  Timer->Pause();
  SetKeyboardEnabled(false);
}

// Undoes Suspend, but turns on all keys. A game that had disabled single keys must disable them
// again.
void BasePuzzleScene::Continue() {
  Timer->Resume();
  SetKeyboardEnabled(true);
}

Tutorial::PuzzleOnboardingConfig BasePuzzleScene::Tutorials() const {
  return GetService<GameCatalog>().Of(Puzzle().Type()).Tutorials();
}

void BasePuzzleScene::InitTutorial() {
  auto type = Puzzle().Type();
  auto mode = Puzzle().PuzzlePlayMode;
  auto tutorials = Tutorials();
  auto& baseUrl = GetService<Config::ConfigService>().Config().Onboarding.OnboardingBaseUrl;
  auto& language = GetService<Locale::LocaleService>().Locale().Language.Code;
  auto reportFirstPlay = [this] {
    GetService<Analytics::MirelAnalyticsService>().onboarding_video_clicked(Puzzle(), SceneData().TotalGamePlayed);
  };
  // A game can name another mode whose video it shows; otherwise the puzzle's own mode is used.
  Tutorial::TutorialVideo video{
      .Url = Tutorial::GetVideoPath(baseUrl, language, type, tutorials.VideoOf.value_or(mode)),
      .AudioOn = GetService<Settings::SettingsService>().AudioOn(),
      .OnFirstPlay = reportFirstPlay};

  // The flag works the other way round: a player who hasn't completed it counts as an old user.
  bool isOldUser = GetService<Tutorial::GameFlagsService>().CheckFlagNotCompleted(Tutorial::FlagType::NewUser40);
  tutorial_->PuzzleInit(tutorials, {.Type = type, .Mode = mode, .IsOldUser = isOldUser, .Video = video});
}

Task<std::string> BasePuzzleScene::ShowTutorial() {
  InitTutorial();
  Completion<std::string> closed;
  // The callback holds a copy, because the local variable is gone by the time the player closes
  // the tutorial. Both share one state, so completing the copy ends the returned task with the
  // step passed in.
  tutorial_->OpenTutorial([closed](std::string step) mutable { closed.Complete(std::move(step)); });
  return closed.Wait();
}

void BasePuzzleScene::GoBackInTutorial() { tutorial_->OnBackClick(); }

// The header calls this through the callback given in DidLoad. It writes the time into the puzzle
// in memory and doesn't save it.
void BasePuzzleScene::PrepareToLeave() {
  States.ForgetWaitingInputs();
  Timer->Pause();
  Puzzle().IsOnGoingPuzzle = true;
  Puzzle().ElapsedTime = Timer->GetPuzzleDuration();
}

void BasePuzzleScene::BackToHome() {
  States.ForgetWaitingInputs();
  Timer->Pause();
  GetManager<SceneManager>().Pop();
}

// The first daily puzzles that a player plays of each game are followed by no ad.
bool BasePuzzleScene::InterstitialIsDue() const {
  auto& config = GetService<Config::ConfigService>().Config().Ads.Interstitial.InterPostPuzzle;
  int completed = GetService<Tutorial::GameFlagsService>().GetCompletedDailyPuzzles(Puzzle().Type());
  // With a threshold of 3, a player with 2 completed daily puzzles of this game sees no ad, and
  // one with 3 does. Other puzzles don't depend on the count.
  return !Puzzle().IsDailyRegularOrHard() || completed >= config.ShowAfterCompletedPuzzles;
}

bool BasePuzzleScene::ShowInterstitialPostPuzzle(Action onClosed) {
  auto placement = GetService<Ads::AdService>().GetPostPuzzlePlacementService(Ads::AdGameTypeOf(Puzzle().Type()));
  return placement->TryShow(std::move(onClosed));
}

void BasePuzzleScene::GoToPuzzleCompleteScene(std::shared_ptr<PuzzleCompleteResult> result) {
  PuzzleCompleteSceneData next;
  // PlayResult must be read before the pointer is moved away in the next line.
  next.Result = result->PlayResult;
  next.CompleteResult = std::move(result);
  // The time comes from the puzzle and not from the timer, so it must have been stored there
  // before.
  next.TimeElapsed = Puzzle().ElapsedTime;
  // DailyFinished was counted when the puzzle was opened, so this one is added: 2 before makes 3
  // now.
  next.DailyPuzzlesCompleted = SceneData().DailyFinished + 1;
  next.PowerUpsUsed = PowerUpsUsed();
  next.GaveUp = Puzzle().GaveUp;

  // The data is captured by value, since with an ad this runs long after the method has returned.
  auto goOn = [this, next] { GetManager<SceneManager>().Replace(next); };
  if (!InterstitialIsDue()) return goOn();
  auto showAd = [this](Action onClosed) { return ShowInterstitialPostPuzzle(std::move(onClosed)); };
  // The overlay gets both steps, how to show the ad and where to go afterwards, so the result
  // scene isn't opened from here.
  LegacyPushOverlay(ContainerForAdSceneData::Interstitial(showAd, goOn), /*withVisibleOverlay=*/false);
}

}
