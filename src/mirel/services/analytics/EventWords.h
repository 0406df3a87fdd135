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

// The words in analytics events. Existing reports depend on them, so misspelled words stay as they are.
namespace Mirel::Analytics {

std::string GetPuzzleTypeName(PuzzleType);      // such as "sudoku"; empty for a type that is no game
std::string GetGameMode(const BasePuzzle&);     // "sudoku", "sudoku_hard", "sudoku_playtest"
std::string ToGameTypeName(const BasePuzzle&);  // "daily", "hard_mode", "playtest", "unlimited"
std::string ToEventDate(DateTime);              // "2024-03-05T00:00:00.0000000Z"

// Throws an exception for a value that has no word.
std::string_view ToEventName(PowerUpAnalyticType);
std::string_view ToEventName(OnboardingType);
std::string_view ToEventName(CostType);
std::string_view ToEventName(MoreMistakesModalButton);
std::string_view ToEventName(FollowOrigin);
std::string_view ToEventName(Wire::FeedMessageActionType);

// Returns an empty text for a value that has no word.
std::string_view ToEventName(Wire::FlameState);
std::string_view ToEventName(Wire::ReceivableSourceId);
std::string_view ToEventName(Missions::CollectableOrigin);

}
