#pragma once
#include <functional>
#include <optional>
#include <vector>

#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Tutorial {

struct TutorialStep {
  TextKey Text;
  // Draws the picture into a column, whose members are centred and fill its width. They don't react to presses.
  std::function<void(Builder picture)> BuildPicture;
  std::optional<TextKey> OldUserText;  // replaces Text for players who know an older version of the game
};

struct PuzzleOnboardingConfig {
  const std::vector<TutorialStep>& GetTutorial(PuzzlePlayMode) const;

  std::vector<TutorialStep> Regular;
  std::vector<TutorialStep> Hard, PlayTest;  // if these are empty, Regular is shown
  std::optional<PuzzlePlayMode> VideoOf;     // set if the puzzle has the rules of another mode
};

struct TutorialVideo {
  std::string Url;
  bool AudioOn = true;
  std::function<void()> OnFirstPlay;  // called once each time the tutorial is open
};

struct TutorialData {
  TextKey Title;
  std::optional<TextKey> Subtitle;
  std::string Icon, Color;
  bool Hard = false;
  std::vector<TutorialStep> Steps;
  std::optional<TutorialVideo> Video;  // covers the picture of the last step when it is loaded
};

struct PuzzleTutorialContext {
  PuzzleType Type;
  PuzzlePlayMode Mode;
  bool IsOldUser = false;
  TutorialVideo Video;
};

// The last step has the video, except in a play test.
TutorialData GetTutorialData(const PuzzleOnboardingConfig&, const PuzzleTutorialContext&);

// Returns a path such as "<base>Sudoku/pt_Sudoku_Hard.mp4". English replaces a language that the game lacks.
std::string GetVideoPath(std::string_view baseUrl, std::string_view language, PuzzleType, PuzzlePlayMode);

}
