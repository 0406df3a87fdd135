/*
 * Binds the shared puzzle service to the messages of the search game. The base class supplies the
 * public flow, and the protected overrides supply the steps that differ for this puzzle.
 */
#pragma once
#include "mirel/games/search/SearchPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::Search {

class SearchService
    : public Puzzle::BasePuzzleService<SearchPuzzle, Wire::PlayerSearchPlayResult, Wire::PlayerSearchPlayRequest> {
public:
  explicit SearchService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::SearchModel&, SearchPuzzle&) const override;
  void InitializePuzzleDomain(SearchPuzzle&) override;
  Wire::PlayerSearchPlayRequest PrepareCompleteRequestData(const SearchPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using SearchResult = SearchService::Result;

}
