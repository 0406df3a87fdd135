/*
 * Makes and judges a game in which words are formed from the letters of one wheel. Make takes a
 * wheel by turn; its answers cross on a board in the regular mode and stand in a plain list in the
 * hard one. IsWon, Count and CoinsForWin read the player's words, and TheGame hands these
 * functions over as one set of rules.
 */
#include "server/games/permuto/Permuto.h"

#include "server/content/Content.h"
#include "server/games/permuto/Board.h"
#include "server/games/permuto/Wheels.h"
#include "server/puzzles/Cycle.h"
#include "wire/config/PuzzleConfig.h"

namespace Server::Permuto {

namespace {

using Words = std::vector<Wire::PermutoWordModel>;

constexpr int Layouts = 40;

std::vector<const Answer*> Shuffled(const std::vector<Answer>& answers, Random& random) {
  std::vector<const Answer*> shuffled;
  for (const auto& answer : answers) shuffled.push_back(&answer);
  random.Shuffle(shuffled);
  return shuffled;
}

Board LayOut(const Wheel& wheel, Random& random) {
  Board board(wheel.Whole);
  // WordCount includes the whole word, so at most seven others join it. If Add finds no room for a
  // word, the next one is tried, and a board can end with fewer than eight.
  for (const auto* answer : Shuffled(wheel.Others, random))
    if (board.WordCount() < Wheels::RegularWords) board.Add(*answer, random);
  return board;
}

// Makes many layouts and returns the best one. More words are better, then longer words on a smaller board.
Words Crossed(const Wheel& wheel, Random& random) {
  // The second part only decides between boards with equally many words. There a letter weighs as
  // much as four cells: 30 letters on 56 cells give 64, and 31 letters on 63 cells only 61.
  auto merit = [](const Board& board) { return std::pair(board.WordCount(), 4 * board.LetterCount() - board.Area()); };
  Board best(wheel.Whole);
  for (int layout = 0; layout < Layouts; ++layout) {
    auto board = LayOut(wheel, random);
    if (merit(board) > merit(best)) best = std::move(board);
  }
  return best.Describe();
}

// These words don't cross. Rare ones are used only if there are too few common ones.
Words Listed(const Wheel& wheel, Random& random) {
  auto answers = Shuffled(wheel.Others, random);
  std::ranges::stable_sort(answers, {}, &Answer::Kind);
  // FindWheels keeps a hard wheel only if it has at least nine other words, so this never
  // lengthens the list. Otherwise it would add null pointers, which the loop below dereferences.
  answers.resize(Wheels::HardWords - 1);
  answers.push_back(&wheel.Whole);

  Words words;
  for (const auto* answer : answers) words.push_back(DescribeWord(*answer, {.Y = int(words.size())}));
  return words;
}

Wire::PermutoModel Make(Order& order) {
  bool isHard = order.Slot.Mode == Mode::Hard;
  const auto& all = order.Content.Load<Wheels>(order.Language);
  const auto& wheels = isHard ? all.Hard : all.Regular;
  const auto& wheel = wheels[TurnOf(order, int(wheels.size()))];

  auto letters = wheel.Whole.Word;
  // Sorted letters don't give away the whole word.
  std::ranges::sort(letters);
  return {.Seed = letters.ToString(), .Respostas = isHard ? Listed(wheel, order.Random) : Crossed(wheel, order.Random)};
}

bool IsWon(const Wire::PermutoModel& puzzle, const Wire::PlayerPermutoPlay& play) {
  auto isFound = [&](const auto& answer) { return std::ranges::count(play.Words, answer.RespostaNormalizada) > 0; };
  return std::ranges::all_of(puzzle.Respostas, isFound);
}

void Count(Wire::PermutoStatisticsModel& statistics, const Wire::PlayerPermutoPlay& play) {
  AddTo(statistics.TotalWords, int(play.Words.size()));
  AddTo(statistics.TotalBonusWords, int(play.BonusWords.size()));
  statistics.AverageWords = double(statistics.TotalWords) / statistics.GamesPlayed;
  statistics.AverageBonusWords = double(statistics.TotalBonusWords) / statistics.GamesPlayed;
}

int CoinsForWin(const Wire::PlayerPermutoPlay& play, const Wire::PuzzleConfigModel& config) {
  if (!config.Permuto.CoinsPerBonusEnabled) return 0;
  // The set pays for a repeated word once: of three bonus words, two of them the same, two count,
  // which makes 4 coins at 2 each.
  std::set words(play.BonusWords.begin(), play.BonusWords.end());
  return int(words.size()) * config.Permuto.CoinsPerBonusAmount;
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.Permuto = {.CoinsPerBonusEnabled = true, .CoinsPerBonusAmount = 2};
}

}

Game TheGame() {
  return Game(Rules<Wire::PermutoModel, Wire::PlayerPermutoPlay, Wire::PermutoStatisticsModel>{
      .Type = Wire::PuzzleType::Permuto,
      .Endpoints = &Wire::MirelApiEndpoint.Permuto,
      .Record = &Wire::PlayerStatisticsModel::Permuto,
      .Content = Answers::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "permuto",
      .Count = Count,
      .CoinsForWin = CoinsForWin,
      .Configure = Configure,
  });
}

}
