/*
 * Ties the hashtag game to the shared puzzle service: the base class gets the types of puzzle,
 * result and request, and the overrides supply the steps in which this game has its own data.
 */
#pragma once
#include "mirel/games/hashtag/HashtagPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::Hashtag {

class HashtagService
    : public Puzzle::BasePuzzleService<HashtagPuzzle, Wire::PlayerHashtagPlayResult, Wire::PlayerHashtagComplete> {
public:
  explicit HashtagService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::HashtagModel&, HashtagPuzzle&) const override;
  void InitializePuzzleDomain(HashtagPuzzle&) override;
  Wire::PlayerHashtagComplete PrepareCompleteRequestData(const HashtagPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using HashtagResult = HashtagService::Result;

}
