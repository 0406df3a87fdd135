/*
 * Makes hashtag boards, checks whether they were solved and keeps the statistics of moves. Make
 * crosses four words, scrambles their letters and drops the result if its colors would also suit
 * another solution. Solution and scrambled board go out as lists of words in the order of Lines,
 * and EndsOn relies on that order when it compares the final state of a play with the solution.
 */
#include "server/games/hashtag/Hashtag.h"

#include "server/content/Content.h"
#include "server/content/ContentFile.h"
#include "server/content/Dictionary.h"
#include "server/content/Language.h"
#include "server/games/hashtag/Maker.h"
#include "server/puzzles/Cycle.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Hashtag.h"

namespace Server {

// The record of this game's statistics has its own names for the common figures.
static void CopyTally(const Tally& tally, Wire::PlayerHashtagStats& statistics) {
  // The figures for moves aren't among these; Count keeps them.
  statistics.GamesPlayed = tally.GamesPlayed;
  statistics.Wins = tally.Wins;
  statistics.WinPercent = tally.WinPercent;
  statistics.AverageTime = tally.AverageTime;
  statistics.BestTime = tally.BestTime;
  statistics.NewBestTime = tally.NewBestTime;
  statistics.CurrentWinSequence = tally.Streak;
  statistics.BestWinSequence = tally.BestStreak;
  statistics.NewBestWinSequence = tally.NewBestStreak;
}

}

namespace Server::Hashtag {

namespace {

using enum WordKind;
using Words = std::vector<Wire::HashtagWordModel>;

// Scramble moves four letters more than it needs swaps, here 11 and 13. A board has 16 tiles, so
// 12 swaps are the most it could be asked for.
constexpr int RegularSwaps = 7, HardSwaps = 9;

// The dictionary's words, and the rude ones that it leaves out. A board has no other solution made of these words.
struct KnownWords {
  // Words are kept as they are typed, like those on a board, and only in the board's length, so a
  // whole line can be looked up directly.
  explicit KnownWords(const std::filesystem::path& languageFolder) {
    for (auto& word : Dictionary(languageFolder).TypedWords(Size)) All.insert(std::move(word));
    auto spelling = SpellingOf(languageFolder);
    for (const auto& line : ContentFile(languageFolder / "refused.txt").Lines)
      if (auto word = spelling.Typed(line.Fields.front()); word.Count() == Size) All.insert(std::move(word));
  }

  std::unordered_set<Letters> All;
};

// Gives the upper and lower row, then the left and right column. A letter at a crossing is in two
// of the words.
Words Describe(const Board& board) {
  Words words;
  for (auto line : Lines) {
    Wire::PositionModel row{.Y = line.Index, .Direction = Wire::DirectionModel::Horizontal};
    Wire::PositionModel column{.X = line.Index, .Direction = Wire::DirectionModel::Vertical};
    words.push_back(
        {.RespostaNormalizada = board.WordOn(line).ToString(), .Length = Size, .Posicao = line.IsRow ? row : column});
  }
  return words;
}

Wire::HashtagModel Make(Order& order) {
  bool isHard = order.Slot.Mode == Mode::Hard;
  const auto& answers = order.Content.Load<Answers>(order.Language);
  // A hard board starts from a rare word, but common ones may cross it. A regular board has only
  // common words.
  auto firsts = answers.Of(Size, {isHard ? Rare : Common});
  auto words = isHard ? answers.Of(Size, {Common, Rare}) : firsts;

  const auto& known = order.Content.Load<KnownWords>(order.Language).All;

  // An empty result means that this first word gave no usable board, either because no words cross
  // it or because the scrambled board has a rival.
  return MakeInTurn(order, firsts, [&](const Answer& first) -> std::optional<Wire::HashtagModel> {
    auto solution = Cross(first.Word, words, known, order.Random);
    if (!solution) return {};
    auto start = Scramble(*solution, isHard ? HardSwaps : RegularSwaps, order.Random);
    if (HasRival(start, *solution, known)) return {};
    return Wire::HashtagModel{.Respostas = Describe(*solution), .RespostasEmbaralhadas = Describe(start)};
  });
}

// The words must match one by one in the same order, and a list of another length never matches.
bool EndsOn(const Words& solution, const Wire::PlayerHashtagPlay& play) {
  constexpr auto text = &Wire::HashtagWordModel::RespostaNormalizada;
  return !play.GaveUp && std::ranges::equal(play.EstadoFinal, solution, {}, text, text);
}

bool IsWon(const Wire::HashtagModel& puzzle, const Wire::PlayerHashtagPlay& play) {
  return EndsOn(puzzle.Respostas, play);
}

// Only games that were won count for the moves. A play doesn't say how many of its moves were bought.
void Count(Wire::PlayerHashtagStats& statistics, const Wire::PlayerHashtagPlay& play) {
  // No puzzle is passed in here, so the solution is the one that the play carries.
  if (!EndsOn(play.Respostas, play)) return;
  // Kept within 0 to 12 to give a valid place in the chart. With 4 moves left, the game counts
  // under 4 and adds 8 to the total.
  int movesLeft = std::clamp(play.MovimentosRestantes, 0, MaxMoves);
  ++statistics.JogadasByTentativas.value()[movesLeft];
  AddTo(statistics.TotalMoves, MaxMoves - movesLeft);
  // The divisor is at least 1, so there is no division by zero while Wins is still 0.
  statistics.AverageMoves = double(statistics.TotalMoves) / std::max(statistics.Wins, 1);
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.Hashtag = {.MaxMoves = MaxMoves, .MoreMoves = 5};
  config.HashtagHard = {.MaxMoves = MaxMoves, .MoreMoves = 4};
}

}

Game TheGame() {
  return Game(Rules<Wire::HashtagModel, Wire::PlayerHashtagPlay, Wire::PlayerHashtagStats>{
      .Type = Wire::PuzzleType::Hashtag,
      .Endpoints = &Wire::MirelApiEndpoint.Hashtag,
      .Record = &Wire::PlayerStatisticsModel::Hashtag,
      .Content = Answers::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "hashtag",
      .Count = Count,
      .Configure = Configure,
  });
}

}
