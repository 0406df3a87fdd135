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

// The screen of a game, and all that its states act on. It is built anew whenever the player comes back to it, from the
// puzzle in its data. A game derives from PuzzleSceneOf and fills in the hooks; the start is the same for all:
//
//   SetUp, the screen fades in, tutorial on first play, how others did, the timer starts, BeginPlay
class BasePuzzleScene : public MirelBaseScene<PuzzleSceneData> {
public:
  Builder BuildPage(Builder page);  // see AddPuzzlePage

  using MirelBaseScene::SceneData;
  BasePuzzle& Puzzle() const { return *SceneData().Puzzle; }
  Puzzle::PuzzleService& PuzzleService() const;
  const Wire::PuzzleConfigModel& PuzzleConfig() const;
  const Coins::CoinsSink& CoinsSink(Coins::CoinsSinkType) const;

  void SavePuzzle();  // called after every move
  void PlaySfx(Audio audio) { Play::PlaySfx(*this, audio); }
  void ShowError(const Words&);  // a red toast that goes by itself
  // After a wrong letter or word: what the player goes on typing before he notices isn't entered.
  void DropRestOfTyping();

  // The following functions are for the states that all games share.
  void Suspend();   // stops timer and keyboard …
  void Continue();  // … and lets both go on
  void SetKeyboardEnabled(bool);
  Task<std::string> ShowTutorial();  // gives the step on which it was closed: "2/4"
  void GoBackInTutorial();
  void PrepareToLeave();  // called before another screen opens from which the player comes back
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
  Ref<KeyboardShortcuts> Shortcuts;            // only in games that read a real keyboard themselves
  Ref<StatisticsTooltipController> StatisticsTooltip;

protected:
  virtual void SetUp() = 0;                                    // builds the board and connects the controls
  virtual void BeginPlay() = 0;                                // swaps in the game's first state
  virtual Tutorial::PuzzleOnboardingConfig Tutorials() const;  // the game's, unless this puzzle has other rules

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

// The screen of the game whose puzzle is a T.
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

// How a game's template begins: adds its scene, with all that every game has.
template <std::derived_from<BasePuzzleScene> TScene>
PuzzlePage<TScene> AddPuzzlePage(Builder& ui, std::string name) {
  auto page = ui.Filling(std::move(name));
  auto& scene = page.Add<TScene>();
  return {scene, scene.BuildPage(page)};
}

}
