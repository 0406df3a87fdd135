/*
 * Checks the rules of a word grid that is solved by swapping tiles: how tiles are colored, which
 * swaps are refused, when a game ends, what hints do and how a result is shared. Most tests start
 * from the same sample board and feed it the swaps in Solution and Idle, which depend on that
 * board's scrambled order. One test instead compares the game's colors with the server's own check
 * for a rival solution.
 */
#include "mirel/games/hashtag/HashtagGame.h"
#include "mirel/games/hashtag/HashtagSample.h"
#include "mirel/games/hashtag/HashtagService.h"
#include "server/games/hashtag/Maker.h"

namespace Mirel::Hashtag {

namespace {

static HashtagPuzzle Sample() { return SamplePuzzle({"plant", "juice", "cloud", "snack"}); }

// The sample's swaps that solve it, and one that puts nothing in place.
constexpr HashtagSwipe Solution[] = {{{0, 3}, {4, 3}}, {{1, 2}, {1, 4}}, {{3, 2}, {4, 1}}, {{3, 2}, {3, 0}}};
// A second Idle undoes the first, so only an even number of them leaves the board as Solution
// expects it. Neither cell may ever hold a correct tile, since such a swap throws.
constexpr HashtagSwipe Idle{{0, 3}, {1, 2}};

// Across on line 1, then down in column 1.
std::vector<HashtagWord> Crossing(std::vector<std::string> texts) {
  std::vector<HashtagWord> words{{WordOrientation::Horizontal, 1, texts[0]}};
  if (texts.size() > 1) words.push_back({WordOrientation::Vertical, 1, texts[1]});
  return words;
}

int CorrectTiles(const HashtagPuzzle& puzzle) {
  return int(std::ranges::count_if(puzzle.Tiles, &HashtagTile::IsCorrect));
}

}

// Green tiles use up their letters before yellow ones are given out. For "abcde" against "aaxxx"
// the first a is green and takes the only a, so the second stays grey. With "xaaxx" no a is in
// place, and the first one from the left turns yellow.
TEST(Hashtag, ALetterLightsNoMoreTilesThanItsWordHasOfIt) {
  struct {
    std::vector<std::string> solution, board;
    std::string colors;  // Green, Yellow or grey; the crossing stands only in the first word
  } cases[] = {
      {{"geese"}, {"eegxs"}, "YGY.Y"},
      {{"abcda"}, {"aaxxx"}, "GY..."},
      {{"abcde"}, {"xaaxx"}, ".Y..."},
      {{"abcde"}, {"aaxxx"}, "G...."},
      {{"çaõde"}, {"õaçxx"}, "YGY.."},
      {{"abcde", "fbagh"}, {"aaxxx", "xaxxx"}, "GY......."},  // the other word wants it
      {{"abcde", "fbagh"}, {"xaxxx", "axxxa"}, ".Y......."},  // the crossing counts for both
  };
  for (auto& [solution, board, expected] : cases) {
    std::string colors;
    for (auto& tile : BuildTiles(Crossing(board), Crossing(solution))) colors += ".YG"[int(tile.State)];
    EXPECT_EQ(colors, expected) << board[0];
  }
}

// Nobody could tell which of the two solutions is meant. The server has its own rule for the colors.
TEST(Hashtag, TheServerKnowsWhenTheColorsFitTwoSolutions) {
  using Server::Hashtag::Board, Server::Hashtag::Lines;
  auto read = [](std::vector<Letters> words) {
    Board board;
    // The four lines cross, so four cells are written twice. The words must agree on those
    // letters, or the later line would win.
    for (int line = 0; line < 4; line++)
      for (int place = 0; place < 5; place++) board.Cells[Lines[line].CellOf(place)] = words[line][place];
    return board;
  };
  auto wordsOf = [](const Board& board) {
    std::vector<HashtagWord> words;
    for (auto line : Lines)
      words.push_back({line.IsRow ? WordOrientation::Horizontal : WordOrientation::Vertical, line.Index,
                       board.WordOn(line).ToString()});
    return words;
  };
  // "torso" and "roost" have the same letters and agree on both crossings, the second and fourth,
  // so either fits the other three words.
  auto solution = read({"aorta", "usurp", "torso", "stork"}), other = read({"aorta", "usurp", "roost", "stork"});

  Server::Random random("shuffles");
  std::set<bool> results;
  for (int shuffle = 0; shuffle < 100; shuffle++) {
    auto start = Server::Hashtag::Scramble(solution, 9, random);
    auto colors = BuildTiles(wordsOf(start), wordsOf(solution)), others = BuildTiles(wordsOf(start), wordsOf(other));
    // The start is ambiguous just when each tile gets the same color under both solutions.
    // HasRival has to come to that answer from the word list.
    bool isSame = std::ranges::equal(colors, others, {}, &HashtagTile::State, &HashtagTile::State);
    EXPECT_EQ(Server::Hashtag::HasRival(start, solution, {"aorta", "usurp", "torso", "stork", "roost"}), isSame);
    results.insert(isSame);
  }
  // Both answers must have come up in the hundred shuffles, or a HasRival that returned a constant
  // could pass.
  EXPECT_EQ(results.size(), 2);
}

TEST(Hashtag, EndsWithTheLastMoveOrTheLastLetter) {
  struct {
    int idle, good, movesLeft;
    bool finished, won;
  } cases[] = {{0, 3, 9, false, false}, {0, 4, 8, true, true}, {8, 4, 0, true, true}, {10, 2, 0, true, false}};
  // The sample starts with 12 moves. Eight idle swaps and four good ones use them up and still
  // win, because the last move solves the board; ten and two lose.
  for (auto [idle, good, movesLeft, finished, won] : cases) {
    auto puzzle = Sample();
    for (int move = 0; move < idle; move++) puzzle.SwipeTiles(Idle);
    for (int move = 0; move < good; move++) puzzle.SwipeTiles(Solution[move]);
    EXPECT_EQ(std::tuple(puzzle.Moves(), puzzle.Finished, puzzle.Vitoria()), std::tuple(movesLeft, finished, won));
  }
}

TEST(Hashtag, MovesThatAreLeftOutlastNewLimits) {
  auto puzzle = Sample();
  while (!puzzle.Finished) puzzle.SwipeTiles(Idle);
  // A higher starting number does not reopen a lost game. Only AcceptMoreMoves does, and it grants
  // the 3 new moves alone: one swap later 2 are left.
  puzzle.SetMovesConfig(/*startingMoves=*/20, /*moreMoves=*/3);
  EXPECT_THROW(puzzle.SwipeTiles(Idle), std::logic_error);

  puzzle.AcceptMoreMoves();
  puzzle.SwipeTiles(Idle);
  EXPECT_EQ(puzzle.Moves(), 2);
}

TEST(Hashtag, RefusesSwapsWithACorrectTileAnEmptyCellOrTheTileItself) {
  auto puzzle = Sample();
  // Cells are given as row and column. The targets are a correct tile, the hole in the middle and
  // the dragged tile itself.
  for (HashtagCell target : {HashtagCell{1, 1}, {2, 2}, {0, 3}})
    EXPECT_THROW(puzzle.SwipeTiles({{0, 3}, target}), std::logic_error);
  EXPECT_FALSE(puzzle.HasPlayerInteraction());
}

TEST(Hashtag, EveryHintPlacesALetterAndCostsNoMove) {
  for (unsigned seed = 0; seed < 20; seed++) {
    std::mt19937 random(seed);
    auto puzzle = Sample();
    while (puzzle.CanCorrectSwipe()) {
      int before = CorrectTiles(puzzle);
      EXPECT_TRUE(puzzle.TileAt(puzzle.RandomCorrectSwipe(random).To).IsCorrect());
      // An ASSERT, because a hint that made no progress would keep this loop running forever.
      ASSERT_GT(CorrectTiles(puzzle), before);
    }
    EXPECT_TRUE(puzzle.Finished && puzzle.Vitoria());
    EXPECT_EQ(puzzle.Moves(), 12);
  }
}

TEST(Hashtag, NoHintIsSoldForLettersThatBelongNowhere) {
  HashtagPuzzle puzzle;
  puzzle.Words = Crossing({"abcde"});
  // The first three letters are in place already, and x and y have no place in "abcde", so no swap
  // could make a tile correct.
  puzzle.ScrambledWords = Crossing({"abcxy"});
  puzzle.BuildBoard();
  EXPECT_FALSE(puzzle.CanCorrectSwipe());
}

TEST(Hashtag, ALostBoardIsSharedAsItWasLeft) {
  auto puzzle = Sample();
  puzzle.SwipeTiles(Solution[0]);
  HashtagResult result;
  result.Play.Respostas = ToModels(puzzle.Words);
  result.Play.EstadoFinal = ToModels(puzzle.GetWordsFromCurrentBoard());

  auto lines = ShareLines(result);
  // The first line is judged only by its ending and then dropped. In the grid that follows, a
  // white square is a cell without a tile and a black one is a letter that fits nowhere.
  EXPECT_TRUE(lines.front().ends_with(" 0\uFE0F\u20E3"));
  lines.erase(lines.begin());
  EXPECT_EQ(lines, (std::vector<std::string>{"⬜ 🟩 ⬜ 🟩 ⬜", "🟩 🟩 🟨 🟩 🟨", "⬜ 🟩 😵 🟩 ⬜", "🟨 🟩 ⬛ 🟩 🟩",
                                             "⬜ ⬛ ⬜ 🟩 ⬜", ""}));
}

}
