#pragma once
#include <set>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "pelto/service/BaseService.h"
#include "platform/data/Guid.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

struct UnsentResult {
  HttpData Request() const { return {{"result", Result}, {"difficulty", Difficulty}}; }

  Guid Puzzle;  // the id of the stored puzzle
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

// Stores each result until the server has confirmed it. The next login sends the results that are left.
class UnsentResultsService : public BaseService {
public:
  using BaseService::BaseService;

  void Keep(UnsentResult);  // replaces an earlier result of the same puzzle
  void Forget(const Guid& puzzle);
  Task<> Send();
  bool HasSent(const Guid& puzzle) const { return sent_.contains(puzzle); }

private:
  UnsentResults& Unsent();

  std::shared_ptr<UnsentResults> unsent_;
  std::set<Guid> sent_;
};

}
