#pragma once
#include <set>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "pelto/service/BaseService.h"
#include "platform/data/Guid.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

// How a puzzle has ended, as the server is to hear of it.
struct UnsentResult {
  HttpData Request() const { return {{"result", Result}, {"difficulty", Difficulty}}; }

  Guid Puzzle;  // the stored document
  std::string Call;
  int SupportCode = 0;
  Json Result;
  Wire::PuzzleDifficulty Difficulty{};
};
BOOST_DESCRIBE_STRUCT(UnsentResult, (), (Puzzle, Call, SupportCode, Result, Difficulty))

struct UnsentResults {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.UnsentResults";

  Guid Id;
  std::vector<UnsentResult> Results;
};
BOOST_DESCRIBE_STRUCT(UnsentResults, (), (Id, Results))

// Keeps each result until the server has it. The game may be closed in the moment after the last move, or the server
// be out of reach: then the next login sends it, and it counts for the day on which it was reached.
class UnsentResultsService : public BaseService {
public:
  using BaseService::BaseService;

  void Keep(UnsentResult);  // in place of an earlier one of that puzzle
  void Forget(const Guid& puzzle);
  Task<> Send();
  bool HasSent(const Guid& puzzle) const { return sent_.contains(puzzle); }

private:
  UnsentResults& Unsent();

  std::shared_ptr<UnsentResults> unsent_;
  std::set<Guid> sent_;
};

}
