/*
 * Stores how many puzzles count towards the Facebook group invitation and whether it was already
 * shown.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Tutorial {

struct FacebookGroupModalInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.FacebookGroupModalInfo";

  Guid Id;
  int PuzzlesPlayed = 0;
  /* Once true, the invitation isn't offered again, whatever the count. */
  bool WasShown = false;
};
BOOST_DESCRIBE_STRUCT(FacebookGroupModalInfo, (), (Id, PuzzlesPlayed, WasShown))

}
