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
PuzzleDifficulty GetDifficulty(PuzzlePlayMode);  // throws unless the mode is one of the two daily ones

// A puzzle is stored until it is completed.
struct BasePuzzle {
  virtual ~BasePuzzle() = default;

  virtual PuzzleType Type() const = 0;
  virtual bool Vitoria() const = 0;  // the puzzle is won
  // The player can do nothing more, and only the completion must still be sent.
  virtual bool HasEnded() const { return Vitoria() || GaveUp; }
  virtual bool HasPlayerInteraction() const = 0;
  virtual int AttemptNumber() const = 0;  // each game has its own way to count attempts
  virtual void GiveUp() { GaveUp = true; }
  virtual Guid BoardId() const { return {}; }  // the grid, which several puzzles may share; for analytics

  bool IsDailyRegular() const { return PuzzlePlayMode == PuzzlePlayMode::DailyRegular; }
  bool IsDailyHard() const { return PuzzlePlayMode == PuzzlePlayMode::DailyHard; }
  bool IsDailyRegularOrHard() const { return IsDailyRegular() || IsDailyHard(); }
  bool IsUnlimited() const { return PuzzlePlayMode == PuzzlePlayMode::Unlimited; }
  bool IsPlayTest() const { return PuzzlePlayMode == PuzzlePlayMode::PlayTest; }

  // Decides how letters change their case and how words are sorted.
  const Culture& CultureInfo() const;

  Guid Id = Guid::Random();  // the id of the stored document
  Guid PuzzleId;             // the id on the server
  Guid Assinatura;           // the server's signature, which is sent back with the solution
  DateTime Date;
  std::string Language, Country;
  Mirel::PuzzlePlayMode PuzzlePlayMode{};
  DateTime LastTimeOpened;  // in UTC
  bool GaveUp = false;
  TimeSpan ElapsedTime;
  DateTime EndedOn;              // the player's date; empty if the puzzle ended before the game was last started
  bool IsOnGoingPuzzle = false;  // the player has left the puzzle since the game was started
};
BOOST_DESCRIBE_STRUCT(BasePuzzle, (),
                      (Id, PuzzleId, Assinatura, Date, Language, Country, PuzzlePlayMode, LastTimeOpened, GaveUp,
                       ElapsedTime))

}
