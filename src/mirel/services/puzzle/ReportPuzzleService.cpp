/*
 * Sends a player's complaint about a puzzle, together with the puzzle's identity and data about
 * the player. SendReport checks the text first and turns the outcome into one of three results.
 */
#include "mirel/services/puzzle/ReportPuzzleService.h"

#include "mirel/services/share/PlayerData.h"
#include "platform/text/Letters.h"
#include "platform/text/Text.h"
#include "platform/time/DateTimeOffset.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Puzzle {

namespace {

constexpr int LeastCharacters = 3;

// Counts characters that aren't white space, wherever they stand: "a b" has two and is too short,
// "a b c" has three and passes.
bool IsLongEnough(const Letters& text) {
  auto isVisible = [](char32_t character) { return !IsBlank(Letters(std::u32string{character}).ToString()); };
  return std::ranges::count_if(text, isVisible) >= LeastCharacters;
}

}

// Any mode other than the two daily ones falls into Unlimited.
GameModeCategory CategoryOf(PuzzlePlayMode mode) {
  if (mode == PuzzlePlayMode::DailyHard) return GameModeCategory::HardMode;
  return mode == PuzzlePlayMode::DailyRegular ? GameModeCategory::Regular : GameModeCategory::Unlimited;
}

Task<ServiceResponse<ReportPuzzleResult>> ReportPuzzleService::SendReport(std::string feedback, Guid puzzleId,
                                                                          PuzzleType type, GameModeCategory category,
                                                                          DateTime puzzleDate) {
  using enum ReportPuzzleResult;
  using Response = ServiceResponse<ReportPuzzleResult>;
  constexpr auto call = Wire::MirelApiEndpoint.ReportPuzzle;
  if (!IsLongEnough(feedback)) co_return Response(Invalid, Failure(call));

  HttpData report{{"feedback", feedback},
                  {"puzzleId", puzzleId},
                  {"gameModeType", type},
                  {"gameModeCategory", category},
                  {"puzzleDate", DateTimeOffset(puzzleDate)},
                  {"playerData", Share::GetPlayerData(Utils, {})}};
  auto answer = co_await Api().Post(call, std::move(report));
  // Every failed answer becomes NetworkError, even if the server was reached and turned the report
  // down. The answer itself goes along for callers that need the cause.
  co_return Response(answer.Ok() ? Valid : NetworkError, answer);
}

}
