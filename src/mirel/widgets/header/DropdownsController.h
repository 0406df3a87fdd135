#pragma once
#include <array>

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/SwitchRow.h"
#include "mirel/widgets/header/HeaderContext.h"
#include "pelto/ui/Template.h"
#include "platform/motion/Motion.h"

namespace Platform {
class Visual;
}

namespace Wire {
struct PlayerLevelModel;
}

namespace Mirel {

struct HeaderSceneData;

// Three panels that open below the header, one at a time: quick settings, the level, and ways to leave a puzzle.
class DropdownsController : public Component {
public:
  void Init(const HeaderContext&);
  void RefreshLevelDropDown(const Wire::PlayerLevelModel&);

  void OpenOverlay(DropdownType);
  void CloseOverlay();
  bool IsOpen() const { return openBox_ && !closing_; }

  Action LockRedFlagPlayer;  // called when a panel has closed, except in a puzzle

  struct Dropdown {
    Ref<Node> Box;      // its height changes when the panel opens or closes
    Ref<Node> Content;  // its height doesn't change
  };
  struct {
    Ref<Node> Layer;
    Ref<Visual> Shade;
    Ref<Button> DropdownOverlay;
    std::array<Dropdown, 3> Dropdowns;  // in the order of DropdownType
    SwitchRow Audio, DarkMode, HighContrast;
    Ref<ButtonController> ReportPuzzleButton, MoreSettingsButton, BackButton, GiveUpButton;
    Ref<TextController> LevelNumber, LevelGoal, LevelPercent;
    Ref<ProgressBar> LevelBar;
  } Parts;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override {
    if (openBox_) CoverScreen();  // the window was resized
  }

private:
  void SetupSettingsToggles();
  HeaderSceneData& SceneData() const;
  void CoverScreen();
  void OnOverlayClicked();
  Task<> ReloadScreen();
  Motion Unfold(float height, float shade);

  HeaderContext context_;
  Ref<Node> openBox_;
  Motion motion_;
  bool closing_ = false;
};

extern const Template<DropdownsController> DropdownsTemplate;

}
