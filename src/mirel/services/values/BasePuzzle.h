#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"
#include "wire/puzzle/PuzzleType.h"

namespace Platform {
class Culture;
}

namespace Mirel {

using Wire::PuzzleDifficulty, Wire::PuzzleStatus, Wire::PuzzleType;

enum class PuzzlePlayMode { Unknown, Unlimited, DailyRegular, DailyHard, PlayTest };

PuzzlePlayMode DailyModeOf(PuzzleDifficulty);
PuzzleDifficulty GetDifficulty(PuzzlePlayMode);  // of the two daily modes; any other is an error

// What all puzzles have in common. It is stored while the player is at it.
struct BasePuzzle {
  virtual ~BasePuzzle() = default;

  virtual PuzzleType Type() const = 0;
  virtual bool Vitoria() const = 0;  // it is won
  // There is nothing left to do, and only the completion is still to be sent.
  virtual bool HasEnded() const { return Vitoria() || GaveUp; }
  virtual bool HasPlayerInteraction() const = 0;
  virtual int AttemptNumber() const = 0;  // as the game counts attempts
  virtual void GiveUp() { GaveUp = true; }
  virtual Guid BoardId() const { return {}; }  // for analytics: the grid that several puzzles may share

  bool IsDailyRegular() const { return PuzzlePlayMode == PuzzlePlayMode::DailyRegular; }
  bool IsDailyHard() const { return PuzzlePlayMode == PuzzlePlayMode::DailyHard; }
  bool IsDailyRegularOrHard() const { return IsDailyRegular() || IsDailyHard(); }
  bool IsUnlimited() const { return PuzzlePlayMode == PuzzlePlayMode::Unlimited; }
  bool IsPlayTest() const { return PuzzlePlayMode == PuzzlePlayMode::PlayTest; }

  // Its language's. Every letter of a puzzle changes its case through this, and every word is sorted by it.
  const Culture& CultureInfo() const;

  Guid Id = Guid::Random();  // of the stored document
  Guid PuzzleId;             // on the server
  Guid Assinatura;           // the server's signature; it is sent back with the solution
  DateTime Date;
  std::string Language, Country;
  Mirel::PuzzlePlayMode PuzzlePlayMode{};
  DateTime LastTimeOpened;  // in UTC
  bool GaveUp = false;
  TimeSpan ElapsedTime;
  DateTime EndedOn;              // the player's day, if it was in this run
  bool IsOnGoingPuzzle = false;  // the player has left it for another screen in this run
};
BOOST_DESCRIBE_STRUCT(BasePuzzle, (),
                      (Id, PuzzleId, Assinatura, Date, Language, Country, PuzzlePlayMode, LastTimeOpened, GaveUp,
                       ElapsedTime))

}
