#pragma once
#include <functional>
#include <optional>
#include <vector>

#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Tutorial {

// A short text and its picture.
struct TutorialStep {
  TextKey Text;
  // Fills a column whose members are centred and as wide as it is. Nothing in it takes presses.
  std::function<void(Builder picture)> BuildPicture;
  std::optional<TextKey> OldUserText;  // replaces Text for players who know an earlier version of the game
};

// The steps that explain one game, by play mode. The video is not among them.
struct PuzzleOnboardingConfig {
  const std::vector<TutorialStep>& GetTutorial(PuzzlePlayMode) const;

  std::vector<TutorialStep> Regular;
  std::vector<TutorialStep> Hard, PlayTest;  // if empty, Regular is shown
  std::optional<PuzzlePlayMode> VideoOf;     // if the puzzle is played by the rules of another mode than its own
};

// The video of a tutorial's last step.
struct TutorialVideo {
  std::string Url;
  bool AudioOn = true;
  std::function<void()> OnFirstPlay;  // once for each opening of the tutorial
};

// All that the panel shows.
struct TutorialData {
  TextKey Title;
  std::optional<TextKey> Subtitle;
  std::string Icon, Color;
  bool Hard = false;
  std::vector<TutorialStep> Steps;
  std::optional<TutorialVideo> Video;  // covers the last step's picture when it has loaded
};

// What a game's tutorial depends on, besides its steps.
struct PuzzleTutorialContext {
  PuzzleType Type;
  PuzzlePlayMode Mode;
  bool IsOldUser = false;
  TutorialVideo Video;
};

// Ends in a step with the video, except in a play test.
TutorialData GetTutorialData(const PuzzleOnboardingConfig&, const PuzzleTutorialContext&);

// "<base>Sudoku/pt_Sudoku_Hard.mp4". A language that the game doesn't speak gets the English video.
std::string GetVideoPath(std::string_view baseUrl, std::string_view language, PuzzleType, PuzzlePlayMode);

}
