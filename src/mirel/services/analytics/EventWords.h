#pragma once
#include <string>
#include <string_view>

#include "mirel/services/values/BadgeType.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/EventValues.h"

namespace Wire {
enum class FeedMessageActionType;
enum class FlameState;
enum class ReceivableSourceId;
}

// The words that events carry. Those who read the events know them as they are, misspellings included.
namespace Mirel::Analytics {

std::string GetPuzzleTypeName(PuzzleType);      // "sudoku"; empty for what is no game
std::string GetGameMode(const BasePuzzle&);     // "sudoku", "sudoku_hard", "sudoku_playtest"
std::string ToGameTypeName(const BasePuzzle&);  // "daily", "hard_mode", "playtest", "unlimited"
std::string ToEventDate(DateTime);              // "2024-03-05T00:00:00.0000000Z"

// A value without a word is an error.
std::string_view ToEventName(PowerUpAnalyticType);
std::string_view ToEventName(OnboardingType);
std::string_view ToEventName(CostType);
std::string_view ToEventName(MoreMistakesModalButton);
std::string_view ToEventName(FollowOrigin);
std::string_view ToEventName(Wire::FeedMessageActionType);

// A value without a word gives the empty text.
std::string_view ToEventName(Wire::FlameState);
std::string_view ToEventName(Wire::ReceivableSourceId);
std::string_view ToEventName(Missions::CollectableOrigin);

}
