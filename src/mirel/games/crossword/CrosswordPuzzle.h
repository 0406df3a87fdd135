#pragma once
#include <random>

#include "mirel/games/crossword/CrosswordAnalyticsStatistics.h"
#include "mirel/games/crossword/CrosswordGrid.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/GameStatistics.h"
#include "wire/puzzle/Crossword.h"

namespace Mirel::Crossword {

struct MoveResult {
  bool Changed = false;            // a letter came or went; otherwise at most the cursor has moved
  bool NewCifraValidated = false;  // by auto-check
};

// The rules. Every move acts on the selected tile of the selected entry. A solved grid takes no more moves.
class CrosswordPuzzle : public BasePuzzle, public CrosswordGrid {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzle";

  void Init(const Wire::CrosswordModel&);  // lays out an empty grid, with the cursor on its first tile

  const Cifra& SelectedCifra() const { return Cifras.at(SelectedCifraIndex); }
  const Tile& SelectedTile() const { return TileOf(SelectedCifra(), SelectedTileIndex()); }
  int SelectedTileIndex() const { return SelectedCifra().SelectedTileIndex; }
  CifraDirection CurrentDirection() const { return SelectedCifra().Transform.Direction; }
  bool TileBelongsToSelectedCifra(const Tile& tile) const {
    return SelectedCifra().IndexOf(tile.Coordinates).has_value();
  }

  void HandleTileSelection(Coordinates);  // on the selected tile it turns the direction
  // One tile forward (+1) or back (-1), skipping blocks. If the cursor runs in the other direction, it only turns.
  void MoveCursor(CifraDirection, int step);
  // To the nearest entry with an empty tile, else with one that isn't validated.
  void SelectNextCifra() { Cycle(+1); }
  void SelectPreviousCifra() { Cycle(-1); }

  MoveResult HandleInput(std::string_view letter);
  // Clears the selected tile, or else the open one before it. From an entry's start it only goes to the entry before.
  MoveResult HandleEraseInput(bool staysInEntry = false);

  // With auto-check on, a correct entry is validated. A hard puzzle has none.
  bool AutoCheckOn() const { return autoCheckOn_ && !IsDailyHard(); }
  void SetupPuzzle(bool autoCheckOn) { autoCheckOn_ = autoCheckOn; }
  MoveResult ToggleAutoCheck(bool on);  // checks all entries at once

  MoveResult RevealTile();
  // Reveals so many letters, spread evenly over the rows: empty tiles first, then wrong ones.
  MoveResult LetterBomb(int bombSize, std::mt19937& random);
  void RegisterPowerUpUse();
  CifraAnalyticsStatistics& CurrentCifraAnalyticsStatistics() {
    return AnalyticsStatistics.CifrasAnalyticsStatistics.at(SelectedCifraIndex);
  }

  // An unlock lasts for so much time of play, and isn't stored.
  void UnlockRevealTile(TimeSpan interval) { revealTileExpiration_ = ElapsedTime + interval; }
  void UnlockLetterBomb(TimeSpan interval) { letterBombExpiration_ = ElapsedTime + interval; }
  bool RevealTileUnlocked() const { return revealTileExpiration_ && ElapsedTime <= *revealTileExpiration_; }
  bool LetterBombUnlocked() const { return letterBombExpiration_ && ElapsedTime <= *letterBombExpiration_; }

  bool PuzzleCompleted() const;  // no tile is empty
  bool PuzzleFinished() const;   // every tile is right
  bool IsCompletedButNotFinished() const { return !AutoCheckOn() && PuzzleCompleted() && !PuzzleFinished(); }
  std::vector<Guid> GetCorrectCifrasId() const;
  bool IsMini() const { return Type() == PuzzleType::MiniCrossword; }
  CrosswordStatisticType StatisticType() const;  // an error for an unknown difficulty
  bool ApenasPowerUps() const { return UsouPowerUp && !UsouValidacao; }
  bool SemValidacao() const { return UsouValidacao && !UsouPowerUp; }

  PuzzleType Type() const override { return PuzzleType::RegularCrossword; }
  bool Vitoria() const override { return !GaveUp; }
  bool HasEnded() const override { return GaveUp || PuzzleFinished(); }
  bool HasPlayerInteraction() const override;
  int AttemptNumber() const override;  // the entries that are filled
  void ResetCursor() override;
  Guid BoardId() const override { return GridId; }

  MoveResult DebugAttemptFullWord();  // reveals the selected entry, or else the first that is open

  Guid GridId;
  Wire::CrosswordSize Size{};
  Wire::CrosswordDifficulty Difficulty{};
  int SelectedCifraIndex = 0;
  bool UsouPowerUp = false;
  bool UsouValidacao = false;                     // a letter was typed
  bool CompletedButNotFinishedEventSent = false;  // the player was told of a full grid that is wrong
  bool AutoCheckUnlocked = false;                 // as stored; the switch is there for everyone
  CrosswordAnalyticsStatistics AnalyticsStatistics;

private:
  Tile& Selected() { return TileOf(SelectedCifra(), SelectedTileIndex()); }
  void SelectTile(int index) { Cifras[SelectedCifraIndex].SelectedTileIndex = index; }
  void Select(const Cifra&, int tileIndex);
  const Cifra& CifraAfter(int steps) const;  // from the selected one, round the list
  void Cycle(int step);
  void SelectNextTile(bool tileWasEmpty);
  void SelectEndOfPreviousOpenCifra();
  bool AutoCheckAll();

  bool autoCheckOn_ = false;
  std::optional<TimeSpan> revealTileExpiration_, letterBombExpiration_;
};
BOOST_DESCRIBE_STRUCT(CrosswordPuzzle, (CrosswordGrid, BasePuzzle),
                      (Size, Difficulty, GridId, AnalyticsStatistics, CompletedButNotFinishedEventSent,
                       SelectedCifraIndex, AutoCheckUnlocked, UsouPowerUp, UsouValidacao))

// The same game on a small grid, with a store of its own.
class CrosswordPuzzleMini : public CrosswordPuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzleMini";

  PuzzleType Type() const override { return PuzzleType::MiniCrossword; }
};
BOOST_DESCRIBE_STRUCT(CrosswordPuzzleMini, (CrosswordPuzzle), ())

}
