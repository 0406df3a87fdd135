#pragma once
#include "mirel/play/controls/Audio.h"
#include "mirel/play/controls/TimerController.h"
#include "mirel/play/scene/PuzzleSceneData.h"
#include "mirel/play/states/StateMachineManager.h"
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/scene/MirelBaseScene.h"

namespace Platform {
class KeyboardShortcuts;
struct KeyPress;
}

namespace Mirel {
class EntryLeaveVfx;
class HeaderController;
class StatisticsTooltipController;
struct PuzzleCompleteResult;
}

namespace Wire {
struct PuzzleConfigModel;
}

namespace Mirel::Puzzle {
class PuzzleService;
}

namespace Mirel::Tutorial {
class TutorialController;
struct PuzzleOnboardingConfig;
}

namespace Mirel::Play {

class BannerController;
class InputController;

// The screen of a game. It is created anew from its data whenever the player returns to it. After SetUp come the fade,
// the tutorial, the statistics of other players, and BeginPlay.
class BasePuzzleScene : public MirelBaseScene<PuzzleSceneData> {
public:
  Builder BuildPage(Builder page);  // see AddPuzzlePage

  using MirelBaseScene::SceneData;
  BasePuzzle& Puzzle() const { return *SceneData().Puzzle; }
  Puzzle::PuzzleService& PuzzleService() const;
  const Wire::PuzzleConfigModel& PuzzleConfig() const;
  const Coins::CoinsSink& CoinsSink(Coins::CoinsSinkType) const;

  void SavePuzzle();
  void PlaySfx(Audio audio) { Play::PlaySfx(*this, audio); }
  void ShowError(const Words&);
  // Called after a wrong letter or word. What the player types before noticing the mistake isn't entered.
  void DropRestOfTyping();

  void Suspend();  // stops the timer and the keyboard
  void Continue();
  void SetKeyboardEnabled(bool);
  Task<std::string> ShowTutorial();  // returns the step on which the player closed it, such as "2/4"
  void GoBackInTutorial();
  void PrepareToLeave();  // called before another screen opens from which the player returns
  void BackToHome();
  bool InterstitialIsDue() const;
  bool ShowInterstitialPostPuzzle(Action onClosed);
  void GoToPuzzleCompleteScene(std::shared_ptr<PuzzleCompleteResult>);

  virtual Task<> PlayVictoryAnimation() = 0;
  virtual Task<> PlayLoseAnimation() { return Ready(); }
  virtual void UpdatePowerUpButtons() {}  // called when coins were spent
  virtual int PowerUpsUsed() const = 0;

  StateMachineManager States{*this};
  Ref<HeaderController> Header;
  Ref<TimerController> Timer;
  Ref<BannerController> Banner;
  Ref<FeedbackController> Feedback;
  Ref<Play::InputController> InputController;  // null in games without letter keys
  Ref<KeyboardShortcuts> Shortcuts;            // null unless the game reads a real keyboard itself
  Ref<StatisticsTooltipController> StatisticsTooltip;

protected:
  virtual void SetUp() = 0;                                    // builds the board and connects the controls
  virtual void BeginPlay() = 0;                                // enters the game's first state
  virtual Tutorial::PuzzleOnboardingConfig Tutorials() const;  // overridden if a puzzle can have other rules

  Task<> DidPause() override;

private:
  Task<> DidLoad() final;
  Task<> WillAppear() final;
  Task<> DidAppear() final;
  Task<> WillDisappear() final;
  void PerformNativeBackClick() final { States.OnBackRequested(); }
  void ShowTooltipAndStartPuzzle();
  void InitTutorial();

  Ref<EntryLeaveVfx> fade_;
  Ref<Tutorial::TutorialController> tutorial_;
};

template <std::derived_from<BasePuzzle> T>
class PuzzleSceneOf : public BasePuzzleScene {
public:
  T& Puzzle() const { return dynamic_cast<T&>(BasePuzzleScene::Puzzle()); }
};

template <std::derived_from<BasePuzzleScene> TScene>
struct PuzzlePage {
  TScene& Scene;
  Builder Body;  // the column below the header
};

// Adds the scene of a game, with the parts that all games have.
template <std::derived_from<BasePuzzleScene> TScene>
PuzzlePage<TScene> AddPuzzlePage(Builder& ui, std::string name) {
  auto page = ui.Filling(std::move(name));
  auto& scene = page.Add<TScene>();
  return {scene, scene.BuildPage(page)};
}

}
