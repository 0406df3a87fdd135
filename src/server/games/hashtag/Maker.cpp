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

bool FitsCrossings(const Board& board, Line line, const Letters& word) {
  auto fits = [&](int place) {
    auto cell = board.Cells[line.CellOf(place)];
    return cell == 0 || cell == word[place];
  };
  return fits(1) && fits(3);
}

// The word isn't on the board yet and fits those that it crosses. Returns false if there is none.
bool FillLine(Board& board, Line line, std::span<const Answer> words, Random& random) {
  std::vector<const Letters*> fitting;
  for (const auto& answer : words)
    if (FitsCrossings(board, line, answer.Word)) fitting.push_back(&answer.Word);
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

// The colors in which the game shows a board.
class Colors {
public:
  Colors(const Board& board, const Board& solution) : board_(board) {
    for (int tile : TilesOf(board))
      if (board.Cells[tile] == solution.Cells[tile]) colors_[tile] = Green;
    for (Line line : Lines)
      for (int place = 0; place < Size; ++place)
        if (int tile = line.CellOf(place); MissesTile(line, tile, solution.WordOn(line))) colors_[tile] = Yellow;
  }

  bool operator==(const Colors&) const = default;

  // True if the line could have these colors in a board whose solution has the word there.
  bool Fit(Line line, const Letters& word) const {
    for (int place = 0; place < Size; ++place) {
      int tile = line.CellOf(place);
      if ((word[place] == board_.Cells[tile]) != (colors_[tile] == Green)) return false;
      if (MissesTile(line, tile, word)) return false;
    }
    return true;
  }

private:
  enum Color { Grey, Yellow, Green };

  // True if the tile is grey although the word has its letter more often than the line has it in color.
  bool MissesTile(Line line, int tile, const Letters& word) const {
    if (colors_[tile] != Grey) return false;
    auto letter = board_.Cells[tile];
    auto missing = std::ranges::count(word, letter);
    for (int place = 0; place < Size && missing > 0; ++place)
      if (int other = line.CellOf(place); board_.Cells[other] == letter && colors_[other] != Grey) --missing;
    return missing > 0;
  }

  Board board_;
  std::array<Color, std::size_t{Size} * Size> colors_{};
};

// True if the letters of `whole` are enough for `part`. Its other cells are still empty.
bool HasLettersFor(Board part, Board whole) {
  std::ranges::sort(part.Cells);
  std::ranges::sort(whole.Cells);
  return std::ranges::includes(whole.Cells, part.Cells | std::views::drop(std::ranges::count(part.Cells, 0)));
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

bool HasRival(const Board& start, const Board& solution, const std::unordered_set<Letters>& known) {
  Colors colors(start, solution);
  std::vector<Board> boards(1);
  auto [upper, lower, left, right] = Lines;
  for (Line line : {upper, left, right, lower}) {
    std::vector<Board> longer;
    for (const auto& word : known) {
      if (!colors.Fit(line, word)) continue;
      for (auto board : boards) {
        if (!FitsCrossings(board, line, word)) continue;
        Write(board, line, word);
        if (HasLettersFor(board, start)) longer.push_back(board);
      }
    }
    boards = std::move(longer);
  }
  auto isRival = [&](const Board& board) { return board != solution && Colors(start, board) == colors; };
  return std::ranges::any_of(boards, isRival);
}

}
