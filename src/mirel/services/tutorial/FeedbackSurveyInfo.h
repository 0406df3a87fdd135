#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Tutorial {

// The number of puzzles after which the player was last asked for an opinion of the game.
struct FeedbackSurveyInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.FeedbackSurveyInfo";

  void SetPuzzlesPlayed(int count) { PuzzlesPlayed = count; }

  Guid Id;
  int PuzzlesPlayed = 0;
};
BOOST_DESCRIBE_STRUCT(FeedbackSurveyInfo, (), (Id, PuzzlesPlayed))

}
