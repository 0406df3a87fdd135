/*
 * Takes the result of a puzzle, checks it, counts and rewards it, and builds the answer. Judge
 * compares the request with the puzzle on the shelf and makes an Ending of it. Complete passes a
 * new ending to CountAndReward and skips that for a repetition; in both cases it then reads the
 * stored play back and describes it. CompleteUnlimited also provides the next puzzle and clears an
 * old one from the shelf. EarlierResult only describes a stored play.
 */
#include "server/puzzles/Completion.h"

#include "server/Deeds.h"
#include "server/calendar/Calendar.h"
#include "server/coins/Wallet.h"
#include "server/config/Config.h"
#include "server/flame/Flame.h"
#include "server/levels/Experience.h"
#include "server/missions/FixedMissions.h"
#include "server/prizes/Prizes.h"
#include "server/puzzles/Game.h"
#include "server/puzzles/Plays.h"
#include "server/puzzles/Statistics.h"
#include "wire/puzzle/Completion.h"

namespace Server {

namespace {

// How a puzzle has ended. The play was checked against the puzzle.
struct Ending {
  Server::Slot Slot;
  Day Today = 0;    // the date on the player's clock when the puzzle ended
  Day HeardOn = 0;  // the date on which the server got the result, which may be later
  CompletedPlay Play;
};

Reply<Ending> Judge(const Game& game, const Call& call, const Json& request) {
  auto sent = request.value("result", Json());
  auto common = FromWire<Wire::BasePuzzlePlay>(sent);
  if (!common) return std::unexpected(common.error());

  auto puzzle = Shelf(call).Find(common->Puzzle);
  // The puzzle must be on the shelf, belong to this game and have the signature that was sent.
  // Otherwise a result could be counted for another puzzle.
  if (!puzzle || puzzle->Slot.Game != game.Type || puzzle->Signature != common->Assinatura)
    return Refuse("This puzzle was not handed out here", ApiResponseStatus::InputError);
  auto won = game.IsWon(puzzle->Model, sent);
  if (!won) return std::unexpected(won.error());

  // A puzzle that the player gave up is no win, whatever the play says, and a negative time
  // becomes zero.
  CompletedPlay play{
      .Puzzle = puzzle->Id,
      .Won = *won && !common->GaveUp,
      .Elapsed = std::max(common->Elapsed, TimeSpan::Zero),
      .Play = std::move(sent),
  };
  auto today = DayOf(common->DataDoPlayer);
  // The server's time is moved to the offset of the player's clock before the days are compared.
  // The max keeps HeardOn from being before Today when the player's clock is ahead.
  auto heardOn = std::max(today, DayOf(call.Now + common->DataDoPlayer.Offset()));
  return Ending{.Slot = puzzle->Slot, .Today = today, .HeardOn = heardOn, .Play = std::move(play)};
}

// True for a daily puzzle that was begun on its day and ended on the next. It counts for both days.
bool IsSinceYesterday(const Player& player, const Ending& ending) {
  Day yesterday = ending.Today - 1;
  return ending.Slot.IsDaily() && ending.Slot.Number == yesterday && Plays(player).WasStartedOn(yesterday, ending.Slot);
}

int XpForWin(const Wire::LevelConfigModel& xp, const Ending& ending, bool sinceYesterday) {
  if (!ending.Slot.IsDaily()) return xp.UnlimitedWin;
  // A daily puzzle of an earlier day brings the XP of the calendar, unless it was begun on its day
  // and ended on the next.
  bool isTodays = ending.Slot.Number == ending.Today || sinceYesterday;
  if (ending.Slot.Mode == Mode::Hard) return isTodays ? xp.HardModeDailyWin : xp.HardModeCalendarWin;
  return isTodays ? xp.DailyWin : xp.CalendarWin;
}

void CountAndReward(const Game& game, Call call, const Player& player, const Ending& ending) {
  // The call is passed by value, so the shift ends with this function. A result of day 100 that is
  // heard on day 102 moves the time back by two days.
  call.Now = call.Now.AddDays(ending.Today - ending.HeardOn);  // the result counts as if it had come on its day
  auto play = ending.Play;
  bool sinceYesterday = IsSinceYesterday(player, ending);
  Plays plays(player);
  // This must be asked before the play is stored below. A win is the first if the slot was never
  // won; a loss is the first if the slot has no completed play in this language.
  bool isFirst = play.Won ? !plays.HasWon(ending.Slot) : !plays.Completed(ending.Slot, call.Language);
  int coins = 0;
  if (play.Won && isFirst) {
    auto config = ConfigFor(call, player);
    play.Xp = XpForWin(config.Level, ending, sinceYesterday);
    coins = game.CoinsForWin(play.Play, config.Puzzle);
  }
  // The play is stored with its XP, because Complete reads it back to describe the gain, also for
  // a repetition.
  plays.Complete(ending.Slot, play);
  Statistics(player).Count(game, play.Play);
  if (isFirst) Announce(call, player, Deeds::PuzzleEnded{.Slot = ending.Slot, .Won = play.Won, .Today = ending.Today});

  Wallet wallet(player);
  wallet.Add(coins);
  wallet.OfferAgain(coins);

  Experience experience(player);
  experience.Add(call, play.Xp);
  experience.OfferAgain(play.Xp);

  // Unlimited puzzles count neither for the flame nor for the prizes of a day.
  if (!ending.Slot.IsDaily()) return;
  Flame(player).Play(call, ending.Today, sinceYesterday);
  // The prizes belong to the day of the puzzle, which for a calendar puzzle is not the day on
  // which it was played.
  AwardDayPrizes(call, player, ending.Slot.Number);
}

// Returns a `Wire::BasePuzzleResultModel`.
Json DescribeResult(const Game& game, const Call& call, const Player& player, const CompletedPlay& play,
                    const Json& statistics) {
  // The puzzle must still be on the shelf, or value() throws. That is why CompleteUnlimited keeps
  // the puzzle that has just ended.
  auto puzzle = Shelf(call).Find(play.Puzzle).value().Model;
  return {
      {"Play", game.Describe(play.Play, puzzle)},
      {"Stats", statistics},
      {"Puzzle", puzzle},
      {"TotalGamesPlayed", Plays(player).Count()},
      {"TotalDaysCompleted", Prizes(player).Count(Wire::PrizeType::Estrela)},
      {"TotalDailyGoalCompleted", Prizes(player).Count(Wire::PrizeType::Meta)},
  };
}

// Returns a `Wire::BasePlayerCompleteResult`.
Json Complete(const Game& game, const Call& call, const Player& player, const Ending& ending) {
  Plays plays(player);
  // The id of the puzzle tells a repetition from another play of the same slot. This has to be
  // known before CountAndReward stores the play.
  bool isRepetition = plays.Completed(ending.Slot, ending.Play.Puzzle).has_value();
  if (!isRepetition) CountAndReward(game, call, player, ending);

  // Reading the stored play instead of the sent one gives a repeated call the first play and its
  // XP.
  auto play = plays.Completed(ending.Slot, ending.Play.Puzzle).value();
  auto statistics = Statistics(player).Of(game, Statistics::NewRecords::OfLastPlay);
  return {
      {"PlayResult", DescribeResult(game, call, player, play, statistics)},
      {"Carteira", ToWire(Wallet(player).Contents())},
      {"XpComputeResult", ToWire(Experience(player).DescribeGain(call, play.Xp))},
      {"UpdatedFixedMissions", ToWire(FixedMissions(call, player).TakeChanged(isRepetition))},
      {"Chama", ToWire(Flame(player).On(ending.Today))},
      {"Prizes", ToWire(Prizes(player).Unclaimed())},
  };
}

}

Reply<Json> CompleteDaily(const Game& game, const Call& call, const Player& player, const Json& request) {
  auto ending = Judge(game, call, request);
  if (!ending) return std::unexpected(ending.error());
  if (!ending->Slot.IsDaily()) return Refuse("This is not a daily puzzle");
  return Complete(game, call, player, *ending);
}

Reply<Json> CompleteUnlimited(const Game& game, const Call& call, const Player& player, const Json& request) {
  auto ending = Judge(game, call, request);
  if (!ending) return std::unexpected(ending.error());
  if (ending->Slot.IsDaily()) return Refuse("This is not an unlimited puzzle");

  auto nextSlot = Plays(player).NextUnlimited(game.Type, call.Language);
  // The slot that is ending may itself be the next one, as its play isn't stored yet. If both have
  // number 7, the next puzzle gets number 8.
  if (nextSlot == ending->Slot) ++nextSlot.Number;
  // The next puzzle is obtained before anything is counted, so if making it throws, the result
  // hasn't been recorded and can be sent again.
  auto next = Shelf(call).Obtain(game, nextSlot);

  auto answer = Complete(game, call, player, *ending);
  Plays(player).Start(next.Slot, DayOf(call.Now.ToLocal()));
  answer["NextPuzzle"] = std::move(next.Model);

  auto before = ending->Slot;  // the puzzle itself is kept, because its completion may be repeated
  // When number 7 ends, number 6 is let go.
  --before.Number;
  Shelf(call).LetGo(before);
  return answer;
}

Reply<Json> EarlierResult(const Game& game, const Call& call, const Player& player, Slot slot) {
  auto play = Plays(player).Completed(slot, call.Language);
  if (!play) return Refuse("This puzzle has not been completed");
  // The play and the statistics are only read here, so looking at an old result brings no reward.
  return DescribeResult(game, call, player, *play, Statistics(player).Of(game, Statistics::NewRecords::Hidden));
}

}
