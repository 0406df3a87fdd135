#pragma once
#include <random>
#include <set>

#include "mirel/games/crossword/CrosswordAnalyticsStatistics.h"
#include "mirel/games/crossword/CrosswordGrid.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/GameStatistics.h"
#include "wire/puzzle/Crossword.h"

namespace Mirel::Crossword {

struct MoveResult {
  bool Changed = false;  // a letter was added or removed
  bool NewCifraValidated = false;
};

// Every move changes the selected tile of the selected entry. After the grid is solved, moves have no effect.
class CrosswordPuzzle : public BasePuzzle, public CrosswordGrid {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzle";

  void Init(const Wire::CrosswordModel&);

  const Cifra& SelectedCifra() const { return Cifras.at(SelectedCifraIndex); }
  const Tile& SelectedTile() const { return TileOf(SelectedCifra(), SelectedTileIndex()); }
  int SelectedTileIndex() const { return SelectedCifra().SelectedTileIndex; }
  CifraDirection CurrentDirection() const { return SelectedCifra().Transform.Direction; }
  bool TileBelongsToSelectedCifra(const Tile& tile) const {
    return SelectedCifra().IndexOf(tile.Coordinates).has_value();
  }

  void HandleTileSelection(Coordinates);  // a second press on the selected tile changes the direction
  // `step` is +1 or -1. If the cursor runs in the other direction, only its direction changes.
  void MoveCursor(CifraDirection, int step);
  // Both functions select the nearest entry with an empty tile, or else the nearest one that isn't validated.
  void SelectNextCifra() { Cycle(+1); }
  void SelectPreviousCifra() { Cycle(-1); }
  // After the last letter of an entry has led on to another one, the next keys may still be meant for the first. This
  // function ends that, and returns false if there is nothing to end.
  bool EndCifraBefore();
  bool CursorWaits() const { return waits_; }  // the next letter may replace the one there

  MoveResult HandleInput(std::string_view letter);
  // If the selected tile is empty, the last tile before it that can be changed is cleared. If the last letter has just
  // led on to another entry, the cursor only returns to that letter.
  MoveResult HandleEraseInput(bool staysInEntry = false);

  // While auto-check is on, an entry is validated as soon as it is correct. Hard puzzles have no auto-check.
  bool AutoCheckOn() const { return autoCheckOn_ && !IsDailyHard(); }
  void SetupPuzzle(bool autoCheckOn);
  MoveResult ToggleAutoCheck(bool on);  // switching it on checks all entries at once

  MoveResult RevealTile();
  // Reveals `bombSize` letters, spread evenly over the rows. Empty tiles come first, then wrong letters.
  MoveResult LetterBomb(int bombSize, std::mt19937& random);
  void RegisterPowerUpUse();
  CifraAnalyticsStatistics& CurrentCifraAnalyticsStatistics() {
    return AnalyticsStatistics.CifrasAnalyticsStatistics.at(SelectedCifraIndex);
  }

  // The unlocked help lasts for `interval` of playing time and isn't stored.
  void UnlockRevealTile(TimeSpan interval) { revealTileExpiration_ = ElapsedTime + interval; }
  void UnlockLetterBomb(TimeSpan interval) { letterBombExpiration_ = ElapsedTime + interval; }
  bool RevealTileUnlocked() const { return revealTileExpiration_ && ElapsedTime <= *revealTileExpiration_; }
  bool LetterBombUnlocked() const { return letterBombExpiration_ && ElapsedTime <= *letterBombExpiration_; }

  bool PuzzleCompleted() const;  // no tile is empty
  bool PuzzleFinished() const;   // every tile is right
  bool IsCompletedButNotFinished() const { return !AutoCheckOn() && PuzzleCompleted() && !PuzzleFinished(); }
  std::vector<Guid> GetCorrectCifrasId() const;
  bool IsMini() const { return Type() == PuzzleType::MiniCrossword; }
  CrosswordStatisticType StatisticType() const;
  bool ApenasPowerUps() const { return UsouPowerUp && !UsouValidacao; }
  bool SemValidacao() const { return UsouValidacao && !UsouPowerUp; }

  PuzzleType Type() const override { return PuzzleType::RegularCrossword; }
  bool Vitoria() const override { return !GaveUp; }
  bool HasEnded() const override { return GaveUp || PuzzleFinished(); }
  bool HasPlayerInteraction() const override;
  int AttemptNumber() const override;  // the number of filled entries
  Guid BoardId() const override { return GridId; }

  MoveResult DebugAttemptFullWord();

  Guid GridId;
  Wire::CrosswordSize Size{};
  Wire::CrosswordDifficulty Difficulty{};
  int SelectedCifraIndex = 0;
  bool UsouPowerUp = false;
  bool UsouValidacao = false;                     // the player has typed a letter
  bool CompletedButNotFinishedEventSent = false;  // the player was told that the full grid has mistakes
  bool AutoCheckUnlocked = false;                 // kept for older files; every player has the switch
  CrosswordAnalyticsStatistics AnalyticsStatistics;

private:
  struct Place {
    auto operator<=>(const Place&) const = default;
    Place Next() const { return {Cifra, Tile + 1}; }
    int Cifra = 0, Tile = 0;
  };
  using Places = std::set<Place>;
  struct LastKey {
    Place Written, CursorBefore;
    Places PlacesBefore;
  };

  Place Cursor() const { return {SelectedCifraIndex, SelectedTileIndex()}; }
  Tile& TileAt(Place place) { return TileOf(Cifras[place.Cifra], place.Tile); }
  void SelectTile(int index);
  void Select(const Cifra&, int tileIndex);
  const Cifra& CifraAfter(int steps) const;  // counts from the selected entry; the first follows the last
  void Cycle(int step);
  void SelectNextTile();
  // Returns what follows each of `places_` where the letter stands. At the cursor, the right letter counts.
  Places PlacesAfter(const std::string& letter) const;
  MoveResult Write(const std::string& letter);
  void TakeBack(const LastKey&);
  void SelectEndOfPreviousOpenCifra();
  MoveResult GoOnAfterHelp();
  bool AutoCheckAll();

  bool autoCheckOn_ = false;
  // Some letters of an entry stand already, and the cursor skips them. Some players type the whole word nevertheless,
  // others only what is missing. Here the former may type next, in this entry or in the one before.
  Places places_;
  bool waits_ = false;
  std::optional<LastKey> lastKey_;  // set until the cursor is moved otherwise
  bool tileWasEmpty_ = false;       // when it was selected
  std::optional<TimeSpan> revealTileExpiration_, letterBombExpiration_;
};
BOOST_DESCRIBE_STRUCT(CrosswordPuzzle, (CrosswordGrid, BasePuzzle),
                      (Size, Difficulty, GridId, AnalyticsStatistics, CompletedButNotFinishedEventSent,
                       SelectedCifraIndex, AutoCheckUnlocked, UsouPowerUp, UsouValidacao))

// The same game on a small grid. It is a type of its own, so that its puzzles are stored separately.
class CrosswordPuzzleMini : public CrosswordPuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzleMini";

  PuzzleType Type() const override { return PuzzleType::MiniCrossword; }
};
BOOST_DESCRIBE_STRUCT(CrosswordPuzzleMini, (CrosswordPuzzle), ())

}
