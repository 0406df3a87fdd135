/*
 * Adds a bar of debug chips to a puzzle scene: four trigger debug events of its state machine, and
 * one opens a console about its states. At each state change, a listener component updates the
 * label of that chip and writes the current state, the stack and the history into the console. The
 * same lines serve the console's copy and share chips. The bar follows the debug visibility.
 */
#include "mirel/debug/PuzzleTools.h"

#include <fmt/ranges.h>

#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugService.h"
#include "mirel/debug/LogView.h"
#include "mirel/play/scene/BasePuzzleScene.h"
#include "platform/time/WallClock.h"

namespace Mirel::Debug {

namespace {

using Play::StateMachineManager;

class DebugStateMachineListener : public Component {
public:
  DebugStateMachineListener(StateMachineManager& states, ButtonController& stateButton, LogView& details)
      : states_(states), stateButton_(stateButton), details_(details) {}

  void UpdateState(const std::string& name);
  std::vector<std::string> StatusLines() const;

private:
  // The shared pointer keeps a state alive after the state machine has dropped it, so that it can
  // still be asked whether it is gone.
  struct Arrival {
    std::shared_ptr<Play::BaseGameplayState> State;
    std::string Line;
  };

  StateMachineManager& states_;
  Ref<ButtonController> stateButton_;
  Ref<LogView> details_;
  // The states that weren't gone at the last change, in the order of their arrival. `history_`
  // keeps the line of every change and is never shortened.
  std::vector<Arrival> stack_;
  std::vector<std::string> history_;
};

void DebugStateMachineListener::UpdateState(const std::string& name) {
  auto current = states_.CurrentState();
  auto line = fmt::format("[{}] {}", WallClock::Now().ToString("HH:mm:ss.ffff"), name);
  history_.push_back(line);
  // States that have gone must leave before the comparison below. If B was on top of A and is
  // gone, A is the last entry again. It equals the current state, so it isn't pushed twice and
  // keeps the time of its first arrival.
  std::erase_if(stack_, [](const Arrival& arrival) { return arrival.State->Gone(); });
  if (stack_.empty() || stack_.back().State != current) stack_.push_back({current, line});

  stateButton_->SetLabel(name);
  details_->Show(fmt::to_string(fmt::join(StatusLines(), "\n")));
}

std::vector<std::string> DebugStateMachineListener::StatusLines() const {
  // Before the first change there is no last entry to read, so the result is empty.
  if (stack_.empty()) return {};
  std::vector<std::string> lines{"Current State: ", stack_.back().Line, "", "Stack: "};
  for (const auto& arrival : stack_) lines.push_back(arrival.Line);
  lines.insert(lines.end(), {"", "History: "});
  lines.insert(lines.end(), history_.begin(), history_.end());
  return lines;
}

void AddInspector(Builder& page, Builder& row, StateMachineManager& states, DebugService& debug) {
  auto& button = AddChip(row, "DebugState", "State");
  auto& details = AddConsoleArea(page).Add(LogViewTemplate(debug, "state_machine_mirel"));
  auto toggle = [&node = details.Owner()] { node.SetActive(!node.IsSetActive()); };
  // Called once while building, so that the console starts hidden. Afterwards the state chip and
  // the console's own "Close" chip share it.
  toggle();
  button.SetClick(toggle);
  Builder buttons(*details.Parts.Buttons);
  AddChip(buttons, "CloseDetails", "Close").SetClick(toggle);

  auto& listener = page.Add<DebugStateMachineListener>(states, button, details);
  // The console's chips call this, so it must be set before they are pressed.
  details.Lines = [&listener] { return listener.StatusLines(); };
  states.OnStateChanged.Subscribe(listener, [&listener](const std::string& name) { listener.UpdateState(name); });
}

}

void AddPuzzleTools(Node& scene, DebugService& debug) {
  auto* puzzle = scene.FindBelow<Play::BasePuzzleScene>();
  if (!puzzle) return;

  auto& states = puzzle->States;
  puzzle->Owner().BuildBelow([&] {
    auto page = Builder(puzzle->Owner()).Filling("DebugPuzzleTools");
    auto row = page.Pinned("Buttons", Anchors::At(1, 1), {400, 26}, {-4, 0});
    row.Add<Row>(Row::Options{.Spacing = 4, .ChildAlignment = Align::Right});
    AddInspector(page, row, states, debug);
    // The handlers refer to the puzzle's own state machine. The chips are built below the puzzle's
    // node and so don't outlive it.
    AddChip(row, "DebugWin", "Win").SetClick([&states] { states.OnDebugWinPuzzle(); });
    AddChip(row, "DebugLose", "Lose").SetClick([&states] { states.OnDebugLosePuzzle(); });
    AddChip(row, "DebugShowGuess", "Show").SetClick([&states] { states.OnDebugShowValidGuess(); });
    AddChip(row, "DebugAttemptGuess", "Try").SetClick([&states] { states.OnDebugAttemptGuess(); });
    // With `Disable` the chips take no presses while the tools are hidden. With `Hide` an
    // invisible "Win" could still be pressed.
    FollowDebugVisibility(page.Here, debug, DisableMode::Disable);
  });
}

}
