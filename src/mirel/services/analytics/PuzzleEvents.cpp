/*
 * Reports what happens around a puzzle: opening and finishing it, power-ups, help, surveys and
 * feedback. Small helpers turn a puzzle into ready parameters, so that the same key gets the same
 * kind of value across events. Event functions combine these with their own values and pass the
 * list to Track. Finishing an older puzzle and declining another chance each send two events.
 */
#include "mirel/services/analytics/EventWords.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/values/MemberName.h"
#include "pelto/analytics/AnalyticsEvent.h"
#include "platform/time/WallClock.h"

namespace Mirel::Analytics {

namespace {

AnalyticsParameter Id(const BasePuzzle& puzzle) { return {"puzzle_id", puzzle.PuzzleId}; }
// Sends the mode as GetGameMode names it. The events that have no BasePuzzle use GetPuzzleTypeName
// for the same key instead.
AnalyticsParameter Mode(const BasePuzzle& puzzle) { return {"game_mode", GetGameMode(puzzle)}; }
AnalyticsParameter Type(const BasePuzzle& puzzle) { return {"game_type", ToGameTypeName(puzzle)}; }
AnalyticsParameter Day(const BasePuzzle& puzzle) { return {"puzzle_date", ToEventDate(puzzle.Date)}; }
// The cast drops the fraction, so 59.9 seconds are sent as 59.
AnalyticsParameter Elapsed(TimeSpan time) { return {"time_elapsed", int(time.TotalSeconds())}; }

// Gives 0 for a victory, 1 for a loss and 2 for giving up. Victory is tested first, so an outcome
// with both flags set counts as 0.
int ResultCode(const PuzzleOutcome& outcome) {
  if (outcome.Victory) return 0;
  return outcome.GaveUp ? 2 : 1;
}

// The event of the tutorial video names the modes differently from all other events.
std::string_view VideoGameType(const BasePuzzle& puzzle) {
  // The special daily modes are tested first. A puzzle that is neither hard nor regular daily, nor
  // a play test, ends up as "Unlimited".
  if (puzzle.IsDailyHard()) return "Hard";
  if (puzzle.IsDailyRegular()) return "Daily";
  return puzzle.IsPlayTest() ? "PlayTest" : "Unlimited";
}

}

// For a puzzle without a board id, the default empty Guid is sent under board_id.
void MirelAnalyticsService::gameplay_open(const BasePuzzle& puzzle, Guid boardId) {
  Track("gameplay_open",
        {Id(puzzle), {"lang", puzzle.Language}, {"board_id", boardId}, Mode(puzzle), Day(puzzle), Type(puzzle)});
}

void MirelAnalyticsService::puzzle_complete(const BasePuzzle& puzzle, const PuzzleOutcome& outcome) {
  // The is_success parameter is not a yes or no but the number from ResultCode, where 0 means won.
  // The number of completed puzzles is sent as text, unlike the other counts here.
  Track("puzzle_complete", {Elapsed(outcome.TimeSpent),
                            Id(puzzle),
                            {"lang", outcome.Language},
                            Mode(puzzle),
                            {"powerups_used", outcome.PowerUpsUsed},
                            {"is_success", ResultCode(outcome)},
                            Day(puzzle),
                            Type(puzzle),
                            {"progress", std::to_string(outcome.PuzzlesCompleted)},
                            {"sudoku_mistake", outcome.SudokuMistakes},
                            {"permuto_bonus_clicked", outcome.PermutoBonusClicked}});

  // The day is read when the game ends, not when it began. A puzzle dated today that is finished
  // after midnight is therefore already one day old.
  auto today = WallClock::Today();
  // Puzzles of today or of a later date send no second event, so delta_calendar is not negative.
  if (puzzle.Date >= today) return;
  // A puzzle dated three days before today gives 3.
  Track("previous_puzzle", {{"delta_calendar", int((today - puzzle.Date).TotalDays())}, Mode(puzzle), Type(puzzle)});
}

void MirelAnalyticsService::back_button_click(const BasePuzzle& puzzle, TimeSpan elapsed) {
  Track("back_button_click", {Id(puzzle), Elapsed(elapsed), Mode(puzzle)});
}

void MirelAnalyticsService::modal_give_up_accepted(const BasePuzzle& puzzle) {
  // The attempt number comes from the puzzle itself, so the puzzle must still be in the state of
  // the attempt that was given up.
  Track("modal_give_up_accepted",
        {Id(puzzle), Mode(puzzle), {"attempts_number", puzzle.AttemptNumber()}, Type(puzzle)});
}

void MirelAnalyticsService::see_puzzle_click(const BasePuzzle& puzzle) {
  Track("see_puzzle_click", {Id(puzzle), Mode(puzzle), Type(puzzle)});
}

void MirelAnalyticsService::show_solution(const BasePuzzle& puzzle) {
  Track("show_solution", {Id(puzzle), Mode(puzzle), Type(puzzle)});
}

void MirelAnalyticsService::word_direction_button_click(const BasePuzzle& puzzle, const CrosswordBoard& board) {
  // Both ids come from the board: CifraId is sent as cifra_id, and GridId as board_id, the key
  // that gameplay_open fills from its boardId argument.
  Track("word_direction_button_click", {Id(puzzle),
                                        {"cifra_id", board.CifraId},
                                        {"board_width", board.Width},
                                        {"board_height", board.Height},
                                        {"difficulty", board.Difficulty},
                                        {"board_id", board.GridId},
                                        Mode(puzzle)});
}

void MirelAnalyticsService::powerup_used(PowerUpAnalyticType powerUp, const BasePuzzle& puzzle, CostType cost,
                                         Guid cifraId) {
  // RecoverFlame sends this event too, with the same keys but no puzzle. A key that is added or
  // renamed here must be changed there as well.
  Track("powerup_used", {{"powerup_type", ToEventName(powerUp)},
                         Id(puzzle),
                         {"cifra_id", cifraId},
                         Mode(puzzle),
                         Type(puzzle),
                         {"powerup_cost", ToEventName(cost)}});
}

void MirelAnalyticsService::powerup_unable(PowerUpAnalyticType powerUp, const BasePuzzle& puzzle) {
  // Nothing was paid, so this event has no cost, and it does not name the puzzle either.
  Track("powerup_unable", {{"powerup_type", ToEventName(powerUp)}, Mode(puzzle), Type(puzzle)});
}

void MirelAnalyticsService::modal_more_chance_appeared(MoreMistakesModalButton button, const BasePuzzle& puzzle,
                                                       std::optional<CostType> cost) {
  // No cost is sent as empty text. The variable is only a view, so the text from ToEventName has
  // to outlive this statement.
  Text paid = cost ? ToEventName(*cost) : "";
  Track("modal_more_chance_appeared",
        {{"feedback_push", ToEventName(button)}, Mode(puzzle), Type(puzzle), {"moves_cost", paid}});
}

void MirelAnalyticsService::modal_more_chance_declined(const BasePuzzle& puzzle) {
  Track("modal_more_chance_declined", {Mode(puzzle), Type(puzzle)});
  // The refusal is also reported as one of the answers to the modal, so modal_more_chance_appeared
  // covers every button through feedback_push. No cost is passed because nothing was bought.
  modal_more_chance_appeared(MoreMistakesModalButton::Decline, puzzle, std::nullopt);
}

void MirelAnalyticsService::gameplay_help(const BasePuzzle& puzzle, OriginScreen origin) {
  Track("gameplay_help", {Mode(puzzle), {"origin_screen", MemberName(origin)}, Type(puzzle)});
}

void MirelAnalyticsService::gameplay_help_closed(const BasePuzzle& puzzle, OriginScreen origin, Text step) {
  // The step is passed on as text, for instance "2/5", and is not split into its two numbers.
  Track("gameplay_help_closed", {Mode(puzzle), {"origin_screen", MemberName(origin)}, Type(puzzle), {"n_step", step}});
}

void MirelAnalyticsService::onboarding_video_clicked(const BasePuzzle& puzzle, int puzzlesPlayed) {
  // The onboarding name is the same for each call. The mode is the plain name of the puzzle's type
  // rather than the result of GetGameMode, and the type comes from VideoGameType, so these values
  // can't be matched directly with those of gameplay_open.
  Track("onboarding_video_clicked", {{"onboarding_name", ToEventName(OnboardingType::OnboardingVideoClicked)},
                                     Id(puzzle),
                                     {"game_mode", MemberName(puzzle.Type())},
                                     {"game_type", VideoGameType(puzzle)},
                                     {"gamemode_puzzles_played", puzzlesPlayed}});
}

void MirelAnalyticsService::ReportContent(PuzzleType game, Guid puzzleId, Text language, GameModeCategory category,
                                          Text message) {
  // There is no BasePuzzle here, so the caller gives the type, id, language and category one by
  // one. The category is sent as game_type.
  Track("report_content", {{"game_mode", GetPuzzleTypeName(game)},
                           {"puzzle_id", puzzleId},
                           {"lang", language},
                           {"game_type", MemberName(category)},
                           {"message", message}});
}

void MirelAnalyticsService::consensus_survey_tooltip_appeared(Text language, Text country) {
  // The three survey events carry the same two keys, so the steps from tooltip to answer can be
  // compared by language and country.
  Track("consensus_survey_tooltip_appeared", {{"lang", language}, {"country", country}});
}

void MirelAnalyticsService::consensus_survey_tooltip_clicked(Text language, Text country) {
  Track("consensus_survey_tooltip_clicked", {{"lang", language}, {"country", country}});
}

void MirelAnalyticsService::consensus_survey_modal_answered(Text language, Text country) {
  Track("consensus_survey_modal_answered", {{"lang", language}, {"country", country}});
}

void MirelAnalyticsService::modal_playtest_appeared(Text origin, Text originScreen, PuzzleType game) {
  Track("modal_playtest_appeared",
        {{"origin", origin}, {"origin_screen", originScreen}, {"game_mode", GetPuzzleTypeName(game)}});
}

void MirelAnalyticsService::modal_playtest_clicked(Text origin, Text originScreen, PuzzleType game) {
  // Has the same keys as modal_playtest_appeared, which lets clicks be set against appearances.
  Track("modal_playtest_clicked",
        {{"origin", origin}, {"origin_screen", originScreen}, {"game_mode", GetPuzzleTypeName(game)}});
}

void MirelAnalyticsService::modal_feedback_appeared(Text origin, Text originScreen, Text subject) {
  Track("modal_feedback_appeared", {{"origin", origin}, {"origin_screen", originScreen}, {"subject", subject}});
}

void MirelAnalyticsService::modal_feedback_answered(Text origin, Text originScreen, Text subject, Text playerAction) {
  // Repeats the keys of modal_feedback_appeared and adds what the player did.
  Track("modal_feedback_answered",
        {{"origin", origin}, {"origin_screen", originScreen}, {"subject", subject}, {"player_action", playerAction}});
}

}
