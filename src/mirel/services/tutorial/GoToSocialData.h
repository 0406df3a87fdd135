#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Tutorial {

// The number of puzzles after which the player was last invited to the social tab.
struct GoToSocialData {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.GoToSocialData";

  Guid Id;
  int LastPuzzleCompleteShown = 0;
};
BOOST_DESCRIBE_STRUCT(GoToSocialData, (), (Id, LastPuzzleCompleteShown))

}
