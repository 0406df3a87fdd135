/*
 * Fills the completion page of a Hashtag and writes the lines that a player can share. Both start
 * from the result's words, which TilesOf compares with the answers to get a letter and a state for
 * each cell. The page then draws these tiles on a normal board, and the shared text turns their
 * states into emoji.
 */
#include "mirel/games/hashtag/HashtagGame.h"

#include "mirel/games/hashtag/HashtagBoardController.h"
#include "mirel/games/hashtag/HashtagService.h"
#include "mirel/play/completion/AttemptsChart.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/play/completion/ShareText.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Hashtag {

namespace {

using namespace Play::Emoji;

// The first argument gives the letters to show and the second the answers, so passing the answers
// as words yields the solved board.
std::vector<HashtagTile> TilesOf(const std::vector<Wire::HashtagWordModel>& words, const HashtagResult& result) {
  return BuildTiles(ToWords(words), ToWords(result.Play.Respostas));
}

void AddBoard(Builder& column, const std::vector<Wire::HashtagWordModel>& words, const HashtagResult& result) {
  auto area = column.Child("Room", {.Height = 440}).Boxed("hashtag-panel").Filling("Board", 18);
  HashtagBoardController::In(area).DrawBoard(TilesOf(words, result), result.Puzzle().CultureInfo());
}

std::string MovesLine(int moves) {
  // Three moves left give three stars. With none left the loop adds nothing, so a zero stands
  // there instead.
  std::string stars = moves < 1 ? Play::FromNumberToEmoji(0) : "";
  for (int star = 0; star < moves; star++) stars += Star;
  return Words(TextKey::share_hashtag_remaining_moves) + " " + stars;
}

const char* SquareAt(HashtagCell cell, std::span<const HashtagTile> tiles, bool won) {
  constexpr const char* squares[] = {Black, Yellow, Green};  // in the order of TileState
  // The centre tells of the win or loss and is tested before the search. Other cells without a
  // tile become white.
  if (cell == HashtagCell{BoardSide / 2, BoardSide / 2}) return won ? Star : Dizzy;
  auto tile = std::ranges::find(tiles, cell, &HashtagTile::Cell);
  return tile == tiles.end() ? White : squares[int(tile->State)];
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  // The cast is to a reference, so a result of another game throws std::bad_cast.
  auto& result = dynamic_cast<const HashtagResult&>(played);
  AddBoard(page.Player, result.Play.EstadoFinal, result);
  // The solution is drawn only after a loss, since after a win the player's board already shows
  // it.
  if (!result.Vitoria) AddBoard(page.Solution, result.Play.Respostas, result);

  Play::AttemptsChart chart{.Title = TextKey::hashtag_movement_distribution, .First = 0, .Last = 4};
  if (result.Stats().JogadasByTentativas) chart.Wins = *result.Stats().JogadasByTentativas;
  // The bars count the moves left at the end of a won game, so a loss marks none.
  if (result.Vitoria) chart.JustWon = result.Play.MovimentosRestantes;
  Play::AddAttemptsChart(page.Extras, chart);
}

std::vector<std::string> ShareLines(const BasePuzzleResult& played) {
  auto& result = dynamic_cast<const HashtagResult&>(played);
  auto tiles = TilesOf(result.Play.EstadoFinal, result);
  std::vector lines{MovesLine(result.Play.MovimentosRestantes)};
  for (int line = 0; line < BoardSide; line++) {
    std::vector<std::string> squares;
    for (int column = 0; column < BoardSide; column++)
      squares.push_back(SquareAt({line, column}, tiles, played.Vitoria));
    lines.push_back(fmt::format("{}", fmt::join(squares, " ")));
  }
  // The empty string ends the text with a blank line, after the line of stars and the BoardSide
  // lines of squares.
  lines.emplace_back();
  return lines;
}

}
