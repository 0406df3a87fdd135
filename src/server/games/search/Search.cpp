/*
 * Hides ten words of a theme in a grid and describes the result for the player. MakeGrid has
 * HideWords build whole grids from new random picks until one holds all its words and passes the
 * check for words spelled by accident. Describe then splits it into the hidden words and the loose
 * letters. IsWon and Count later look at the colours of the words in the play.
 */
#include "server/games/search/Search.h"

#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "server/content/Content.h"
#include "server/content/ContentFile.h"
#include "server/games/search/Grid.h"
#include "server/games/search/Themes.h"
#include "server/puzzles/Cycle.h"
#include "wire/puzzle/Search.h"

namespace Server::Search {

namespace {

constexpr int WordCount = 10;
constexpr int MostInOneDirection = 3;
constexpr int MostTries = 1000;

struct Shape {
  int Size;
  int DirectionCount;
};
constexpr Shape RegularShape{.Size = 10, .DirectionCount = 4};
constexpr Shape HardShape{.Size = 11, .DirectionCount = 8};

// Looks for the part backwards too, since a line of letters can be read from either end.
bool Includes(const Letters& word, const Letters& part) {
  return word.Codes.contains(part.Codes) || word.Codes.contains(std::u32string(part.Codes.rbegin(), part.Codes.rend()));
}

// Returns the words, the longest first. No word is part of another.
std::vector<Letters> PickWords(std::vector<Letters> candidates, int longest, Random& random) {
  random.Shuffle(candidates);
  std::vector<Letters> words;
  for (const auto& word : candidates) {
    if (words.size() == WordCount) break;
    auto clashes = [&](const Letters& other) { return Includes(word, other) || Includes(other, word); };
    if (word.Count() <= longest && std::ranges::none_of(words, clashes)) words.push_back(word);
  }
  // Long words have the fewest places to go, so they are hidden while the grid is still emptiest.
  // The stable sort keeps the shuffled order among words of equal length.
  std::ranges::stable_sort(words, std::greater(), &Letters::Count);
  return words;
}

// Uses all directions in turn, so that every grid has a mix of them.
std::optional<Grid> HideWords(const Theme& theme, Shape shape, Random& random) {
  // Directions lists the forward ones first, so a regular grid, which takes four, has no word
  // hidden backwards.
  std::vector<Point> steps(Directions, Directions + shape.DirectionCount);
  random.Shuffle(steps);

  Grid grid(shape.Size);
  for (const auto& word : PickWords(theme.Words, shape.Size, random)) {
    auto hides = [&](Point step) {
      // Hide changes the grid, so the limit must be tested before it. The search stops at the
      // first direction that takes the word.
      return grid.WordsAlong(step) < MostInOneDirection && grid.Hide(word, step, random);
    };
    auto taken = std::ranges::find_if(steps, hides);
    if (taken == steps.end()) return {};
    // Moves the direction just used to the end and keeps the others in order, so skipped ones are
    // still tried first: if B takes the word, A B C D becomes A C D B.
    std::rotate(taken, taken + 1, steps.end());
  }
  if (grid.Words.size() < WordCount) return {};
  grid.Fill(random);
  return grid;
}

// A player who finds one of the theme's other words in the grid by accident wouldn't be rewarded for it.
Grid MakeGrid(const Theme& theme, const std::vector<Letters>& blocked, Shape shape, Random& random) {
  for (int tried = 0; tried < MostTries; ++tried) {
    auto grid = HideWords(theme, shape, random);
    auto isSpelled = [&](const Letters& word) { return grid->SpellsByAccident(word); };
    auto isClean = [&](const auto& words) { return std::ranges::none_of(words, isSpelled); };
    // The words are checked in the filled grid, because the added letters can complete one. The
    // lambdas read the optional grid without a test, so `grid` must come first here.
    if (grid && isClean(blocked) && isClean(theme.Words) && isClean(theme.NeverHidden)) return *grid;
  }
  throw ContentError(fmt::format("The words of \"{}\" don't fit a grid: it needs more short ones", theme.Title));
}

Wire::SearchModel Describe(const Grid& grid, const Theme& theme, const Culture& culture) {
  auto letterAt = [&](Point cell) { return Wire::SearchLetter{ToUtf8(grid.At(cell)), {cell.X, cell.Y}}; };

  Wire::SearchModel model{.Theme = theme.Title};
  for (const auto& [word, run] : grid.Words) {
    Wire::SearchWord described{.Palavra = theme.ShownAs.at(word).ToString(), .PalavraNormalizada = word.ToString()};
    for (int place = 0; place < run.Length; ++place) described.Letras.push_back(letterAt(run[place]));
    model.Words.push_back(std::move(described));
  }
  std::ranges::sort(model.Words, culture.Before(), &Wire::SearchWord::Palavra);

  for (int index = 0; index < grid.Size * grid.Size; ++index) {
    Point cell{index % grid.Size, index / grid.Size};
    // A letter where words cross is listed under each of them; only a cell that no word covers is
    // loose.
    if (std::ranges::none_of(grid.Words, [&](const HiddenWord& hidden) { return hidden.Run.Covers(cell); }))
      model.LooseLetters.push_back(letterAt(cell));
  }
  return model;
}

Wire::SearchModel Make(Order& order) {
  const auto& themes = order.Content.Load<Themes>(order.Language);
  const auto& theme = themes.All[TurnOf(order, int(themes.All.size()))];
  auto shape = order.Slot.Mode == Mode::Hard ? HardShape : RegularShape;
  return Describe(MakeGrid(theme, themes.Blocked, shape, order.Random), theme, Culture::Of(order.Language, ""));
}

bool IsFound(const Wire::PlayerWordSearchPlayWordInfo& word) { return word.Color != Wire::SearchSnakeColor::None; }

bool IsWon(const Wire::SearchModel& puzzle, const Wire::PlayerSearchPlay& play) {
  // Each hidden word must be in the play in its shown spelling and with a colour. Further words in
  // the play make no difference.
  return std::ranges::all_of(puzzle.Words, [&](const Wire::SearchWord& hidden) {
    return std::ranges::any_of(play.Words,
                               [&](const auto& word) { return word.Word == hidden.Palavra && IsFound(word); });
  });
}

void Count(Wire::PlayerSearchStats& statistics, const Wire::PlayerSearchPlay& play) {
  AddTo(statistics.TotalWords, int(std::ranges::count_if(play.Words, IsFound)));
}

}

Game TheGame() {
  return Game(Rules<Wire::SearchModel, Wire::PlayerSearchPlay, Wire::PlayerSearchStats>{
      .Type = Wire::PuzzleType::Search,
      .Endpoints = &Wire::MirelApiEndpoint.Search,
      .Record = &Wire::PlayerStatisticsModel::WordSearch,
      .Content = Themes::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "search",
      .Count = Count,
  });
}

}
