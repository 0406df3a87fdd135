/*
 * Connects the puzzle with the wire data and the settings. Received cells become letters, the
 * configuration sets the mistake limits and auto-fill, and a completed puzzle is turned back into
 * cells.
 */
#include "mirel/games/cryptogram/CryptogramService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Cryptogram {

CryptogramService::CryptogramService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Cryptogram, Wire::MirelApiEndpoint.Cryptogram) {}

void CryptogramService::ToDomain(const Wire::CryptogramModel& model, CryptogramPuzzle& puzzle) const {
  puzzle.SetLetters(ToLetters(model.Cells));
  puzzle.Author = model.Author;
  puzzle.AuthorTitle = model.AuthorTitle;
}

void CryptogramService::InitializePuzzleDomain(CryptogramPuzzle& puzzle) {
  auto& config = GetService<Config::ConfigService>();
  auto& limits = puzzle.IsDailyHard() ? config.Config().Puzzle.CryptogramHard : config.Config().Puzzle.Cryptogram;
  puzzle.InitPuzzle(limits.MaxMistakes, limits.MoreMistakes, config.LocalGameConfig().CryptogramAutoFillOn);
}

Wire::PlayerCryptogramPlayRequest CryptogramService::PrepareCompleteRequestData(const CryptogramPuzzle& puzzle) const {
  Wire::PlayerCryptogramPlayRequest play;
  // AllWords leaves out leading and repeated spaces, so the request may hold fewer cells than the
  // puzzle, and their indices may have gaps.
  for (auto& letter : puzzle.AllWords() | std::views::join) play.Cells.push_back(ToCell(letter));
  play.TotalMistakes = puzzle.CurrentMistakes;
  return play;
}

void CryptogramService::InitializePuzzleResult(Result& result) const {
  // The win is worked out from the cells: one unfilled letter makes it false.
  result.Vitoria = std::ranges::none_of(ToLetters(result.Play.Cells), &CryptogramLetter::IsMissing);
}

}
