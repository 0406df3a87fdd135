#pragma once
#include "mirel/play/launching/GameLoadManager.h"
#include "mirel/services/calendar/CalendarDay.h"
#include "mirel/services/values/GameStatistics.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/BaseModalController.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class FeedbackController;
class IGenericSceneManager;
class RingBarView;
}
namespace Mirel::Dialogs {
class OverlayVfx;
}
namespace Pelto {
class DsImageSolid;
}
namespace Wire {
struct ConfigModel;
}

namespace Mirel::Home {

class ModalityButtonController;

// One game on one day, and how the player stands with it.
struct GameOffer {
  DateTime Date;
  Calendar::DailyPuzzleStatus DailyStatus;         // in the present language
  bool DailyCounted = false, HardCounted = false;  // completed in whichever language: no XP is promised
  std::shared_ptr<IGameStatistic> GameStatistic;
  bool HasUnlimitedProgress = false;
  int DailyFinished = 0;  // puzzles of that day
  int PlayerLevel = 1;
};

// The sheet that a game's card opens: the player's statistics, and the regular, the hard and an unlimited puzzle.
class SelectModalityController : public Dialogs::BaseModalController {
public:
  struct Statistic {
    void Show(std::string value, float fill);

    Ref<RingBarView> Ring;
    Ref<TextController> Value;
  };

  void Init(Play::GameLoadManager&, IGenericSceneManager&);
  // A player who has done all of the game's puzzles of today is first told of past days, a few times.
  void Offer(const GameOffer&);
  void Open(const GameOffer&);
  Task<> Hide() override;
  bool IsOpen() const { return isOpen_; }

  void Describe(const GameOffer&, const Wire::ConfigModel&);  // fills the sheet without opening it

  // For developers: the hard puzzle in spite of its lock, and an unlimited one.
  void DebugLoadHardPuzzle() { LoadDailyPuzzle(PuzzleDifficulty::Hard, offer_.DailyStatus.HardModeStatus); }
  void DebugLoadUnlimitedPuzzle() { LoadUnlimitedPuzzle(); }

  struct {
    Ref<Dialogs::OverlayVfx> Overlay;
    Ref<ButtonController> OverlayClickArea, CloseButton;
    Ref<DsImageSolid> GamePatch;
    Ref<DsImage> GameIcon;
    Ref<TextController> Title, Date;
    Statistic TotalPlayed, WinPercent, CurrentWin, BestWin;
    Ref<ModalityButtonController> DailyButton, HardModeButton, UnlimitedButton;
    Ref<FeedbackController> Feedback;
  } Parts;

private:
  void ShowStatistics();
  void ShowButtons(const Wire::ConfigModel&);
  void ShowHardButton(const Wire::ConfigModel&);
  void LockHardButton(const Words& label, Words reason);
  void LoadDailyPuzzle(PuzzleDifficulty, PuzzleStatus);
  void LoadUnlimitedPuzzle();

  Ref<Play::GameLoadManager> gameLoadManager_;
  IGenericSceneManager* screen_ = nullptr;
  GameOffer offer_;
  bool isOpen_ = false;
};

extern const Template<SelectModalityController> SelectModalityTemplate;

}
