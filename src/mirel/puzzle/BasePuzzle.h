#pragma once
#include "mirel/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Puzzle {

enum class PuzzlePlayMode { Unknown, Unlimited, DailyRegular, DailyHard, PlayTest };

// What all puzzles have in common, as it is kept while the player is at it.
struct BasePuzzle {
  Guid Id = Guid::Random();
  Guid PuzzleId;    // on the server …
  Guid Assinatura;  // … which gets this back with the solution
  DateTime Date;
  std::string Language, Country;
  Puzzle::PuzzlePlayMode PuzzlePlayMode{};
  DateTime LastTimeOpened;  // in UTC
  bool GaveUp = false;
  TimeSpan ElapsedTime;
  bool IsOnGoingPuzzle = false;  // the player has been away from it in this run
};
BOOST_DESCRIBE_STRUCT(BasePuzzle, (),
                      (Id, PuzzleId, Assinatura, Date, Language, Country, PuzzlePlayMode, LastTimeOpened, GaveUp,
                       ElapsedTime))

}
