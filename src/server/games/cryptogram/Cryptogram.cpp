/*
 * Makes cryptograms from a language's sentences and tells whether a play has won. Make takes the
 * sentence whose turn it is, places locks in hard mode, draws a number for each letter and then
 * gives letters until Solver can find the others. Cells, locks and the sentence's text share one
 * index, so a cell's Index also leads to its neighbours. Solver has its own copy of the locks and
 * learns of shown letters only through Give, so GiveLetters must report each letter it reveals.
 */
#include "server/games/cryptogram/Cryptogram.h"

#include <numeric>

#include "platform/text/Letters.h"
#include "platform/text/Utf.h"
#include "server/content/Content.h"
#include "server/games/cryptogram/Solver.h"
#include "server/puzzles/Cycle.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Cryptogram.h"

namespace Server::Cryptogram {

namespace {

using Cell = Wire::CryptogramCell;
using CellType = Wire::CryptogramLetterType;

// A sentence with 15 different letters still draws its numbers from 1 to 26.
constexpr int AlphabetSize = 26;
constexpr int ShortestLockedWord = 3;

struct Difficulty {
  Cryptogram::Skill Skill;
  int PercentGiven;  // at least this part of the cells without a lock is given
  bool HasLocks;
};
// With 60 percent, a word of six letters is considered once four are filled, as three are only 50.
// The hard game already considers it at three.
constexpr Difficulty Regular{
    .Skill = {.PercentFilled = 60, .MostCandidates = 2}, .PercentGiven = 40, .HasLocks = false};
constexpr Difficulty Hard{.Skill = {.PercentFilled = 50, .MostCandidates = 2}, .PercentGiven = 30, .HasLocks = true};

// Puts a lock inside each word that is long enough. Two locks are never side by side.
std::vector<bool> PlaceLocks(const Sentence& sentence, Random& random) {
  std::vector<bool> locked(sentence.Text.size());
  // The first and last letters stay unlocked, so a lock has a letter of its own word on either
  // side. In a word of three letters only the middle one can be locked.
  for (auto [start, length] : sentence.Words)
    if (length >= ShortestLockedWord) locked[start + 1 + random.Below(length - 2)] = true;
  return locked;
}

std::vector<Cell> Encipher(const Sentence& sentence, const std::vector<bool>& locked, Random& random) {
  const auto& text = sentence.Text;
  std::map<char32_t, int> numberOf;
  for (char32_t character : text)
    if (IsLetter(character)) numberOf[character] = 0;
  // Some languages have more than 26 letters. A sentence with 30 different ones gets the numbers 1
  // to 30.
  std::vector<int> numbers(std::max<std::size_t>(AlphabetSize, numberOf.size()));
  std::iota(numbers.begin(), numbers.end(), 1);
  random.Shuffle(numbers);
  for (int next = 0; int& number : numberOf | std::views::values) number = numbers[next++];

  std::vector<Cell> cells;
  for (int index = 0; index < std::ssize(text); ++index) {
    char32_t character = text[index];
    auto otherType = character == U' ' ? CellType::Space : CellType::Punctuation;
    // Blanks and punctuation were given no number above, so numberOf adds them here with 0, which
    // no letter has.
    cells.push_back({
        .Index = index,
        .Type = IsLetter(character) ? CellType::Letter : otherType,
        .Character = ToUtf8(sentence.Shown[index]),
        .NormalizedChar = ToUtf8(character),
        .Number = numberOf[character],
        .Locked = locked[index],
    });
  }
  return cells;
}

// Gives letters, each in all its cells, until the player can find the others. Locks between two filled cells are
// removed.
void GiveLetters(std::vector<Cell>& cells, Solver solver, const Difficulty& difficulty, Random& random) {
  std::vector<int> unlocked;
  for (const auto& cell : cells)
    if (cell.Type == CellType::Letter && !cell.Locked) unlocked.push_back(cell.Index);

  // Rounded down: of 83 unlocked cells, 40 percent are 33. More may end up shown, since a letter
  // fills all its cells at once.
  auto fewestShown = std::ssize(unlocked) * difficulty.PercentGiven / 100;
  while (std::ranges::count(cells, true, &Cell::Revealed) < fewestShown || !solver.EmptyCells().empty()) {
    auto empty = solver.EmptyCells();
    // Once the solver has found everything, any cell without a lock at the start may be picked
    // until enough are shown, even one that is shown already.
    auto& shown = cells[random.Pick(empty.empty() ? unlocked : empty)];
    for (auto& cell : cells) {
      if (cell.Number != shown.Number) continue;
      cell.Revealed = true;
      cell.Locked = false;
    }
    solver.Give(ToCodePoints(shown.NormalizedChar).front());
  }
  for (auto& cell : cells)
    if (cell.Locked) cell.Locked = !cells[cell.Index - 1].Revealed || !cells[cell.Index + 1].Revealed;
}

Wire::CryptogramModel Make(Order& order) {
  const auto& sentences = order.Content.Load<Sentences>(order.Language);
  const auto& sentence = sentences.All[TurnOf(order, int(sentences.All.size()))];
  const auto& difficulty = order.Slot.Mode == Mode::Hard ? Hard : Regular;

  std::vector<Cell> cells;
  // Giving letters can remove every lock, so a hard puzzle is made anew until at least one is
  // left.
  do {
    auto locked = difficulty.HasLocks ? PlaceLocks(sentence, order.Random) : std::vector<bool>(sentence.Text.size());
    cells = Encipher(sentence, locked, order.Random);
    GiveLetters(cells, Solver(sentences, sentence, locked, difficulty.Skill), difficulty, order.Random);
  } while (difficulty.HasLocks && std::ranges::none_of(cells, &Cell::Locked));
  return {.Cells = std::move(cells), .Author = "Mirel", .AuthorTitle = sentence.Subject};
}

// The game may leave out blanks in its play.
bool IsWon(const Wire::CryptogramModel& puzzle, const Wire::PlayerCryptogramPlay& play) {
  auto isFilledLetter = [](const Cell& cell) { return cell.Type == CellType::Letter && cell.Revealed; };
  return std::ranges::count_if(play.Cells, isFilledLetter) ==
         std::ranges::count(puzzle.Cells, CellType::Letter, &Cell::Type);
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.Cryptogram = {.MaxMistakes = 3, .MoreMistakes = 2};
  config.CryptogramHard = {.MaxMistakes = 3, .MoreMistakes = 2};
}

}

Game TheGame() {
  return Game(Rules<Wire::CryptogramModel, Wire::PlayerCryptogramPlay, Wire::CryptogramStatisticsModel>{
      .Type = Wire::PuzzleType::Cryptogram,
      .Endpoints = &Wire::MirelApiEndpoint.Cryptogram,
      .Record = &Wire::PlayerStatisticsModel::Cryptogram,
      .Content = Sentences::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "cryptogram",
      .Configure = Configure,
  });
}

}
