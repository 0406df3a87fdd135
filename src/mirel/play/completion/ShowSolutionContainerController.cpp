/*
 * Shows a finished puzzle as a column of parts, with the solution kept out of sight until it is
 * asked for. Add creates the empty parts and Init lets the game fill them, so Add has to come
 * first. After that the two buttons drive everything through SetSolutionVisible, which keeps
 * exactly one state: either the solution and its hide button are active, or at most the show
 * button is.
 */
#include "mirel/play/completion/ShowSolutionContainerController.h"

#include "mirel/play/Game.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Play {

ShowSolutionContainerController& ShowSolutionContainerController::Add(Builder& column) {
  auto addPart = [&](std::string name) -> Node& { return column.Column({.Spacing = 12}).Named(std::move(name)).Here; };
  auto addButton = [&](std::string name, std::string icon, TextKey text) -> ButtonController& {
    auto row = column.Row({.Height = 66, .Stretch = false});
    return Clickable(std::move(name), row.Button("Secondary", {.Text = text, .Icon = std::move(icon), .Height = 56}));
  };

  auto& boards = column.Add<ShowSolutionContainerController>();
  boards.summary_ = addPart("Summary");
  boards.showButton_ = addButton("ShowSolution", "eye", TextKey::puzzle_complete_show_solution);
  boards.player_ = addPart("PlayerBoard");
  boards.hideButton_ = addButton("HideSolution", "eye-off", TextKey::puzzle_complete_hide_solution);
  boards.solution_ = addPart("SolutionBoard");
  boards.solution_->Add<CanvasGroup>();
  boards.extras_ = addPart("Extras");
  return boards;
}

void ShowSolutionContainerController::Init(const Game& game, const BasePuzzleResult& result,
                                           IGenericSceneManager& screen, bool justPlayed) {
  ResultPage page{.Summary = Builder(*summary_),
                  .Player = Builder(*player_),
                  .Solution = Builder(*solution_),
                  .Extras = Builder(*extras_),
                  .Screen = screen,
                  .JustPlayed = justPlayed};
  game.BuildBoard(result, page);
  // Parts that the game left empty are switched off. The solution is left out here because
  // SetSolutionVisible decides about it.
  for (auto& part : {summary_, player_, extras_}) part->SetActive(!part->Children().empty());

  showButton_->SetLabel(page.SolutionButton);
  showButton_->SetClick([this] { ShowSolution(); });
  hideButton_->SetClick([this] { SetSolutionVisible(false); });
  SetSolutionVisible(false);
}

void ShowSolutionContainerController::ShowSolution() {
  // exchange returns the old value, so the signal goes out on the first showing only.
  if (!std::exchange(solutionShowedOnce_, true)) SolutionFirstShown.Emit();
  SetSolutionVisible(true);
  ScrollToSolution();

  auto& fade = *solution_->Find<CanvasGroup>();
  fade.SetAlpha(0);
  Animate(fade).Alpha(1, 0.2f);
}

void ShowSolutionContainerController::SetSolutionVisible(bool visible) {
  // A scroll still under way would go on moving the page after the solution is hidden.
  scroll_.Kill();
  solution_->SetActive(visible);
  hideButton_->Owner().Parent()->SetActive(visible);
  // Each button sits in a row of its own, and the whole row is switched. Without a solution there
  // is nothing to show, so this button stays away too.
  showButton_->Owner().Parent()->SetActive(!visible && !solution_->Children().empty());
}

// Scrolls until the button that hides the solution is at the top, or the page is at its end.
void ShowSolutionContainerController::ScrollToSolution() {
  // The solution and the hide button have only just become active, so their places must be
  // computed before they are read.
  LayoutNow();
  auto& view = *FindAbove<ScrollView>();
  auto& button = hideButton_->Owner().Parent()->Place;
  float buttonTop = -button.OffsetMax().Y;
  // With a page of 1500 and a view of 800 the end is 700, so a button at 900 scrolls to 700 and
  // one at 400 to 400. A page shorter than the view gives 0.
  float end = std::max(0.f, Place().Size().Y - view.Viewport->Place.Size().Y);
  view.StopMovement();
  scroll_ = Animate(*this).AnchoredY(std::min(buttonTop, end), 0.4f);
}

}
