#include "mirel/games/search/SearchService.h"

namespace Mirel::Search {

// If a position has several letters, the first one counts.
static SearchTilePosition AddTile(SearchPuzzle& puzzle, const Wire::SearchLetter& letter) {
  SearchTile tile{.Letter = letter.Letra, .Linha = letter.Posicao.X, .Coluna = letter.Posicao.Y};
  // Words that cross share a tile. The second word adds no tile but still gets the position.
  if (!std::ranges::count(puzzle.PuzzleBoard, tile.Position(), &SearchTile::Position))
    puzzle.PuzzleBoard.push_back(tile);
  return tile.Position();
}

SearchService::SearchService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Search, Wire::MirelApiEndpoint.Search) {}

// Only appends to the tiles and words, so it expects a puzzle that has none yet.
void SearchService::ToDomain(const Wire::SearchModel& model, SearchPuzzle& puzzle) const {
  puzzle.Theme = model.Theme;
  for (auto& letter : model.LooseLetters) AddTile(puzzle, letter);
  for (auto& hidden : model.Words) {
    auto& word = puzzle.PuzzleCorrectWords.emplace_back();
    word.Word = hidden.Palavra;
    word.NormalizedWord = hidden.PalavraNormalizada;
    for (auto& letter : hidden.Letras) word.TilePositions.push_back(AddTile(puzzle, letter));
  }
}

void SearchService::InitializePuzzleDomain(SearchPuzzle& puzzle) { puzzle.Init(); }

Wire::PlayerSearchPlayRequest SearchService::PrepareCompleteRequestData(const SearchPuzzle& puzzle) const {
  Wire::PlayerSearchPlayRequest play;
  for (auto& word : puzzle.PuzzleCorrectWords) play.Words.push_back({word.Word, word.Color});
  play.FoundInOrder = puzzle.FoundInOrder;
  return play;
}

void SearchService::InitializePuzzleResult(Result& result) const {
  auto& played = result.Play.Words;
  for (auto& word : result.Puzzle().PuzzleCorrectWords) {
    auto entry = std::ranges::find(played, word.Word, &Wire::PlayerWordSearchPlayWordInfo::Word);
    // A word that the play doesn't contain keeps the colour it has.
    if (entry != played.end()) word.Color = entry->Color;
  }
  result.Puzzle().Init();
  // There is no losing here: a finished play counts as won unless the player gave up.
  result.Vitoria = !result.Play.GaveUp;
}

}
