#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

// The games that the player knows. All others are marked as new.
struct OldGameModesInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.FavoriteGames.OldGameModesInfo";

  Guid Id;
  std::vector<Wire::PuzzleType> OldGames;
};
BOOST_DESCRIBE_STRUCT(OldGameModesInfo, (), (Id, OldGames))

}
