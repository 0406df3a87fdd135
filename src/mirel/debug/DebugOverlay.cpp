/*
 * Builds the debug tools that lie over the game and keeps them up to date. Started adds the
 * buttons, the log console and the info line, and subscribes to scene loads to hand each new scene
 * to AddPuzzleTools. From then on EachFrame refreshes the info line and an open console, while
 * presses lead to OpenMenu and TogglePanel. The console and the info line share one node that
 * follows the debug switch as a whole; the buttons sit outside it and follow the switch one by
 * one.
 */
#include "mirel/debug/DebugOverlay.h"

#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugService.h"
#include "mirel/debug/LogBook.h"
#include "mirel/debug/LogView.h"
#include "mirel/debug/Panels.h"
#include "mirel/debug/PuzzleTools.h"
#include "mirel/screens/launch/LaunchScene.h"
#include "mirel/services/dictionary/WordDictionaryService.h"
#include "mirel/services/session/ApplicationService.h"
#include "pelto/app/BaseApplication.h"
#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Debug {

DebugOverlay::DebugOverlay(IApplication& application) : application_(application), log_(LogBook::OfThisProgram()) {}

void DebugOverlay::Started() {
  auto& debug = application_.GetService<DebugService>();
  // Asked once and kept, because CommitHash reads a file on each call and UpdateGameInfo needs the
  // value in every frame.
  commitHash_ = debug.CommitHash();
  Owner().BuildBelow([&] {
    auto page = Builder(Owner()).Child("Canvas");
    page.Add<Canvas>(/*order=*/0, SortingLayer::Debug);
    AddButtons(page);

    auto hideable = page.Filling("Hideable");
    FollowDebugVisibility(hideable.Here, debug, DisableMode::Disable);
    AddLogConsole(hideable);
    AddInfoLine(hideable);
  });
  Engine::Current().Scenes.OnLoaded.Subscribe(*this,
                                              [&debug](Node& scene, Scenes::Mode) { AddPuzzleTools(scene, debug); });
}

// The menu's button takes presses even while it is hidden, because it is the only way to show the tools again.
void DebugOverlay::AddButtons(Builder& page) {
  auto& debug = application_.GetService<DebugService>();
  auto row = page.Pinned("Buttons", Anchors::At(0, 1), {200, 26}, {4, 0});
  row.Add<Row>(Row::Options{.Spacing = 4});
  auto add = [&](const char* name, const char* label, DisableMode mode, Action action) {
    auto& chip = AddChip(row, name, label);
    chip.SetClick(std::move(action));
    FollowDebugVisibility(chip.Owner(), debug, mode);
  };
  add("DebugMenu", "Debug", DisableMode::Hide, [this] { OpenMenu(); });
  add("DebugLog", "Log", DisableMode::Disable, [this] { TogglePanel(); });
  add("DebugReset", "Restart", DisableMode::Disable,
      [this] { application_.GetService<ApplicationService>().ResetApp(); });
}

void DebugOverlay::AddLogConsole(Builder& page) {
  auto area = AddConsoleArea(page);
  console_ = area.Add(LogViewTemplate(application_.GetService<DebugService>(), "log_mirel"));
  console_->Lines = [this] { return log_->ShareLines(); };
  console_->Owner().SetActive(false);
  Builder buttons(*console_->Parts.Buttons);
  AddChip(buttons, "Clear", "Clear").SetClick([this] { log_->Clear(); });
}

void DebugOverlay::AddInfoLine(Builder& page) {
  auto line = page.Pinned("GameInfo", Anchors::At(0.5f, 0), {Canvas::Reference.X, 18});
  line.Add<Column>(Column::Options{.ChildAlignment = Align::Center, .ExpandWidth = true});
  infoLine_ = line.Text("tiny", "");
  infoLine_->CatchesPointer = false;
}

// Tests a single point, the middle of the screen. Covered means that the topmost node there lies
// below a BaseApplication; with nothing there the answer is false.
static bool ScreenIsCovered() {
  auto* hit = TopmostAt(Engine::Current().ScreenSize * 0.5f);
  return hit && hit->FindAbove<BaseApplication>();
}

// The menu doesn't open while the game is changing its screen, because no screen can be changed below an overlay.
void DebugOverlay::OpenMenu() {
  auto& scenes = application_.GetManager<SceneManager>();
  auto& root = Engine::Current().Tree.Root();
  // A DebugPanel that is already open keeps a second press from opening another.
  if (scenes.CheckLoaded<Launch::LaunchScene>() || root.FindBelow<DebugPanel>() || ScreenIsCovered()) return;
  if (!root.FindBelow<SceneTransitions>()->Transitioning()) scenes.PushOverlay(DebugTools()).Detach();
}

void DebugOverlay::TogglePanel() {
  auto& panel = console_->Owner();
  panel.SetActive(!panel.IsSetActive());
  if (!panel.IsActive()) return;
  // EachFrame leaves a closed console alone, so its text can be out of date when it opens.
  console_->Show(log_->OnScreenText());
  console_->ScrollToEnd();
}

void DebugOverlay::EachFrame() {
  UpdateFps();
  UpdateGameInfo();
  // The order matters: a closed console ends the test before the exchange, so Changed stays set
  // until there is an open console to show it.
  if (console_->Owner().IsActive() && std::exchange(log_->Changed, false)) console_->Show(log_->OnScreenText());
}

// Smooths the rate, with a weight that grows with the frame's length. At 60 frames a second the
// weight is 5/60, so the first frame lifts 0 to 5. From 0.2 seconds on the weight is 1 and the new
// rate is taken as it is: 0.25 seconds gives 4. A delta of 0 is left out, as it can't be divided
// by.
void DebugOverlay::UpdateFps() {
  float seconds = Engine::Current().Time.Delta();
  if (seconds > 0) currentFps_ = std::lerp(currentFps_, 1 / seconds, std::min(5 * seconds, 1.0f));
}

void DebugOverlay::UpdateGameInfo() {
  auto line = fmt::format(" Fps: {:02.0f};", currentFps_);
  if (auto dictionary = application_.GetService<Puzzle::WordDictionaryService>().WordDictionary())
    line += fmt::format(" Dic.: {};", dictionary->CurrentVersion);
  line += fmt::format(" Ver.: {};", application_.GetService<ApplicationService>().GetVersionAndBuildNumber());
  line += fmt::format(" Com.: {};", commitHash_);
  if (line != infoLine_->Text()) infoLine_->SetText(line);
}

}
