#include "server/games/hashtag/Maker.h"

namespace Server::Hashtag {

namespace {

constexpr int Tries = 200;
// The letters of a ring have moved on by one place. It takes n - 1 swaps to put a ring of n letters right.
constexpr int Rings = 4;

std::vector<int> TilesOf(const Board& board) {
  std::vector<int> tiles;
  for (int cell = 0; cell < std::ssize(board.Cells); ++cell)
    if (board.Cells[cell] != 0) tiles.push_back(cell);
  return tiles;
}

void Write(Board& board, Line line, const Letters& word) {
  for (int place = 0; place < Size; ++place) board.Cells[line.CellOf(place)] = word[place];
}

// The word isn't on the board yet and fits those that it crosses. Returns false if there is none.
bool FillLine(Board& board, Line line, std::span<const Answer> words, Random& random) {
  auto second = board.Cells[line.CellOf(1)];
  auto fourth = board.Cells[line.CellOf(3)];
  std::vector<const Letters*> fitting;
  for (const auto& answer : words) {
    const auto& word = answer.Word;
    if ((second == 0 || word[1] == second) && (fourth == 0 || word[3] == fourth)) fitting.push_back(&word);
  }
  if (fitting.empty()) return false;

  const auto& word = *random.Pick(fitting);
  if (std::ranges::any_of(Lines, [&](Line other) { return board.WordOn(other) == word; })) return false;
  Write(board, line, word);
  return true;
}

bool HasTwin(const Board& board, const std::unordered_set<Letters>& known) {
  auto tiles = TilesOf(board);
  for (int a : tiles)
    for (int b : tiles) {
      if (board.Cells[a] >= board.Cells[b]) continue;
      auto twin = board;
      std::swap(twin.Cells[a], twin.Cells[b]);
      if (std::ranges::all_of(Lines, [&](Line line) { return known.contains(twin.WordOn(line)); })) return true;
    }
  return false;
}

// Adds each tile to a ring by swapping its letter with that of the ring's first tile.
Board MoveInRings(Board board, std::span<const int> tiles, Random& random) {
  for (int next = Rings; next < std::ssize(tiles); ++next) {
    int ring = next < 2 * Rings ? next - Rings : random.Below(Rings);
    std::swap(board.Cells[tiles[ring]], board.Cells[tiles[next]]);
  }
  return board;
}

int LettersInPlace(const Board& board, const Board& solution, Line line) {
  int count = 0;
  for (int place = 0; place < Size; ++place)
    if (board.Cells[line.CellOf(place)] == solution.Cells[line.CellOf(place)]) ++count;
  return count;
}

}

Letters Board::WordOn(Line line) const {
  Letters word;
  for (int place = 0; place < Size; ++place) word.Codes += Cells[line.CellOf(place)];
  return word;
}

std::optional<Board> Cross(const Letters& first, std::span<const Answer> words,
                           const std::unordered_set<Letters>& known, Random& random) {
  auto [upper, lower, left, right] = Lines;
  for (int attempt = 0; attempt < Tries; ++attempt) {
    Board board;
    Write(board, upper, first);
    auto fill = [&](Line line) { return FillLine(board, line, words, random); };
    if (fill(left) && fill(right) && fill(lower) && !HasTwin(board, known)) return board;
  }
  return {};
}

// It tries again if a moved letter lands on a tile with the same letter, because the board would then need fewer swaps.
Board Scramble(const Board& solution, int swaps, Random& random) {
  auto tiles = TilesOf(solution);
  auto moved = std::span(tiles).first(swaps + Rings);
  Board board;
  for (int attempt = 0; attempt < Tries; ++attempt) {
    random.Shuffle(tiles);
    board = MoveInRings(solution, moved, random);
    auto isWrong = [&](int tile) { return board.Cells[tile] != solution.Cells[tile]; };
    auto isHidden = [&](Line line) { return LettersInPlace(board, solution, line) <= 2; };
    if (std::ranges::all_of(moved, isWrong) && std::ranges::all_of(Lines, isHidden)) break;
  }
  return board;
}

}
