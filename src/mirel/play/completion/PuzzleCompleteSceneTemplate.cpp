/*
 * Builds the nodes of the completion screen and stores every entry of scene.Parts, which the
 * scene's methods use without checking. The parts are still empty here, and DidLoad fills them
 * afterwards. The order matters where one part hangs on another.
 */
#include "mirel/play/completion/ExpOverlayController.h"
#include "mirel/play/completion/FooterController.h"
#include "mirel/play/completion/LevelCompleteController.h"
#include "mirel/play/completion/MissionTooltips.h"
#include "mirel/play/completion/PuzzleCompleteScene.h"
#include "mirel/play/completion/ResultBannerController.h"
#include "mirel/play/completion/ShowSolutionContainerController.h"
#include "mirel/play/completion/StatisticsController.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Play {

static TextController& AddBonusText(Builder& column) {
  // Starts empty and inactive, and UpdateCustomData decides whether it shows. AllowAmounts lets
  // the line contain the star and coin icons.
  auto& text = column.Text("strong", "");
  AllowAmounts(text);
  text.Owner().Name = "Bonus";
  text.Owner().SetActive(false);
  return text;
}

const Template<PuzzleCompleteScene> PuzzleCompleteSceneTemplate = [](Builder& ui) -> PuzzleCompleteScene& {
  auto page = ui.Filling("PuzzleComplete");
  auto& scene = page.Add<PuzzleCompleteScene>();
  auto& parts = scene.Parts;
  parts.Fade = page.Add<EntryLeaveVfx>();
  parts.Banner = page.Add<Ads::TabSceneBannerController>();

  auto sky = page.Filling("Sky");
  auto content = page.Filling("Content");
  content.Add<Column>(Column::Options{.ExpandWidth = true});
  parts.Banner->ScreenContent = content.Here;
  parts.Header = content.Add(HeaderTemplate);

  // Only this column scrolls. Header and footer are its siblings in the content, so they stay in
  // place.
  auto column = content.Scrolling({.Grow = 1, .Spacing = 12, .Padding = {.Left = 22, .Right = 22, .Bottom = 22}});
  parts.ResultBanner = ResultBannerController::Add(column, sky);
  parts.BonusText = AddBonusText(column);
  parts.Level = LevelCompleteController::Add(column);
  parts.Statistics = StatisticsController::Add(column);
  parts.Boards = ShowSolutionContainerController::Add(column);

  parts.Footer = FooterController::Add(content);
  // The cards are attached to the footer's node, so the footer has to be made first.
  parts.MissionTooltips = MissionTooltipContainerController::Add(parts.Footer->Owner());
  // Added to the page and not to the content, whose column would otherwise give it a place between
  // the other parts.
  parts.ExpOverlay = ExpOverlayController::Add(page);
  return scene;
};

}
