#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Tutorial {

// After how many puzzles the player was last shown the way to the other players.
struct GoToSocialData {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.GoToSocialData";

  Guid Id;
  int LastPuzzleCompleteShown = 0;
};
BOOST_DESCRIBE_STRUCT(GoToSocialData, (), (Id, LastPuzzleCompleteShown))

}
