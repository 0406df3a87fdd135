#pragma once
#include "mirel/play/completion/PuzzleCompleteModalsController.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/widgets/routes/PuzzleCompleteSceneData.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class EntryLeaveVfx;
class HeaderController;
}

namespace Mirel::Ads {
class TabSceneBannerController;
}

namespace Mirel::Play {

class ExpOverlayController;
class FooterController;
class GameLoadManager;
class LevelCompleteController;
class MissionTooltipContainerController;
class ResultBannerController;
class ShowSolutionContainerController;
class StatisticsController;
struct Game;

// Shows how a puzzle has ended. Everything that differs between the games comes from the Game record.
class PuzzleCompleteScene : public MirelBaseScene<PuzzleCompleteSceneData> {
public:
  using MirelBaseScene::SceneData;
  const BasePuzzleResult& Result() { return *SceneData().Result; }
  const BasePuzzle& Puzzle();
  ResultBonus Bonus();  // empty without XP, and for a day that is opened again

  void ShowResult(const Game&, const BasePuzzleResult&, bool justPlayed);  // shows everything that needs no service
  void UpdateCustomData();
  void Release();  // lets header and footer take presses, and the banner appear
  void OnBackToHomeClicked();

  PuzzleCompleteModalsController Modals{*this};

  struct {
    Ref<EntryLeaveVfx> Fade;
    Ref<Ads::TabSceneBannerController> Banner;
    Ref<HeaderController> Header;
    Ref<ResultBannerController> ResultBanner;
    Ref<TextController> BonusText;
    Ref<LevelCompleteController> Level;
    Ref<StatisticsController> Statistics;
    Ref<ShowSolutionContainerController> Boards;
    Ref<FooterController> Footer;
    Ref<MissionTooltipContainerController> MissionTooltips;
    Ref<ExpOverlayController> ExpOverlay;
  } Parts;

protected:
  Task<> DidLoad() override;
  Task<> WillAppear() override;
  Task<> DidAppear() override;
  Task<> WillDisappear() override;
  void PerformNativeBackClick() override { OnBackToHomeClicked(); }

private:
  const Game& PlayedGame();
  bool JustPlayed() { return SceneData().OriginScene == OriginScreen::GamePlay; }

  void InitBanner();
  void InitHeader();
  void InitFooter();
  void ClaimXp();
  void PuzzleCompleteAnalytics();

  void ClickNextPuzzle();
  Task<> OnShareClicked();

  Ref<GameLoadManager> gameLoadManager_;
  bool claimsXp_ = false;
};

extern const Template<PuzzleCompleteScene> PuzzleCompleteSceneTemplate;

}
