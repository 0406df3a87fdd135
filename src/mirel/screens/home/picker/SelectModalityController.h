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

struct GameOffer {
  DateTime Date;
  Calendar::DailyPuzzleStatus DailyStatus;         // in the present language
  bool DailyCounted = false, HardCounted = false;  // completed in any language, so there is no XP for another win
  std::shared_ptr<IGameStatistic> GameStatistic;
  bool HasUnlimitedProgress = false;
  int DailyFinished = 0;  // how many puzzles of that day are finished
  int PlayerLevel = 1;
};

// The panel that opens when the player presses the card of a game.
class SelectModalityController : public Dialogs::BaseModalController {
public:
  struct Statistic {
    void Show(std::string value, float fill);

    Ref<RingBarView> Ring;
    Ref<TextController> Value;
  };

  void Init(Play::GameLoadManager&, IGenericSceneManager&);
  // If all of the game's puzzles of today are completed, a dialog first tells about past days, but only a few times.
  void Offer(const GameOffer&);
  void Open(const GameOffer&);
  Task<> Hide() override;
  bool IsOpen() const { return isOpen_; }

  void Describe(const GameOffer&, const Wire::ConfigModel&);  // fills the panel without opening it

  // The hard puzzle opens even if it is locked.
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
