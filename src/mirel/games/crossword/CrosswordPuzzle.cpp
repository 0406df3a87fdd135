/*
 * Plays the crossword: moves the cursor, writes and erases letters, validates entries and gives
 * help. The cursor is the selected entry together with the tile index stored in that entry.
 * HandleInput compares a key with the letters at places_, writes it at the cursor and usually
 * moves on. Select sets places_ anew, and SelectTile clears waits_ and lastKey_, so methods that
 * still need the old values copy them first and put them back afterwards. SetupPuzzle has to run
 * before the first key.
 */
#include "mirel/games/crossword/CrosswordPuzzle.h"

#include "platform/log/Log.h"
#include "platform/text/Culture.h"

namespace Mirel::Crossword {

using enum CifraDirection;

namespace {

CifraDirection Opposite(CifraDirection direction) { return direction == Across ? Down : Across; }

// Rank puts entries with gaps before those that have only wrong letters, since false sorts before
// true. Within each group, an entry with 0 revealed letters precedes one with 1, and from 2 on
// they tie.
struct LetterBombTarget {
  bool Spent() const { return EmptyTiles.empty() && WrongTiles.empty(); }
  // The entry with the lowest rank is chosen.
  auto Rank() const { return std::pair(EmptyTiles.empty(), std::min(RevealedTilesCount, 2)); }

  std::vector<Tile*> EmptyTiles, WrongTiles;
  int RevealedTilesCount = 0;
};

std::vector<LetterBombTarget> TargetsIn(CrosswordGrid& grid) {
  std::vector<LetterBombTarget> targets;
  for (auto& cifra : grid.Cifras) {
    // A tile lies in one entry across, so leaving out the entries that run down keeps any tile
    // from being listed twice.
    if (!cifra.IsAcross() || grid.Correct(cifra)) continue;
    auto& target = targets.emplace_back();
    for (int index = 0; index < cifra.Length(); index++) {
      auto& tile = grid.TileOf(cifra, index);
      if (tile.Empty()) target.EmptyTiles.push_back(&tile);
      if (tile.WronglyAssigned()) target.WrongTiles.push_back(&tile);
    }
  }
  return targets;
}

void BombLetter(LetterBombTarget& target, std::mt19937& random) {
  auto& tiles = target.EmptyTiles.empty() ? target.WrongTiles : target.EmptyTiles;
  std::ranges::shuffle(tiles, random);
  // The target must not be Spent, as back() needs a tile. LetterBomb therefore removes spent
  // targets after each letter.
  tiles.back()->Reveal();
  tiles.pop_back();
  target.RevealedTilesCount++;
}

}

void CrosswordPuzzle::Init(const Wire::CrosswordModel& model) {
  // From builds the whole grid before the assignment, so if it throws, the puzzle keeps its old
  // grid.
  CrosswordGrid::operator=(From(model, CultureInfo()));
  Size = model.Dimensao.Tamanho;
  GridId = model.Grid;
  Difficulty = model.Difficulty;
  // The records follow the order of Cifras, because CurrentCifraAnalyticsStatistics finds them by
  // SelectedCifraIndex.
  for (auto& cifra : Cifras) AnalyticsStatistics.CifrasAnalyticsStatistics.push_back({.CifraId = cifra.CifraId});
}

void CrosswordPuzzle::SetupPuzzle(bool autoCheckOn) {
  autoCheckOn_ = autoCheckOn;
  // Selecting the same tile again fills places_ and tileWasEmpty_, which aren't among the
  // described members.
  Select(SelectedCifra(), SelectedTileIndex());
}

void CrosswordPuzzle::SelectTile(int index) {
  Cifras[SelectedCifraIndex].SelectedTileIndex = index;
  tileWasEmpty_ = SelectedTile().Empty();
  waits_ = false;
  lastKey_.reset();
}

void CrosswordPuzzle::Select(const Cifra& cifra, int tileIndex) {
  // The index is computed from the address, so the entry must be an element of Cifras and not a
  // copy.
  SelectedCifraIndex = int(&cifra - Cifras.data());
  SelectTile(tileIndex);
  places_ = {{SelectedCifraIndex, 0}, Cursor()};
}

void CrosswordPuzzle::HandleTileSelection(Coordinates place) {
  bool turns = place == SelectedTile().Coordinates;
  if (auto* cifra = CifraThrough(place, turns ? Opposite(CurrentDirection()) : CurrentDirection()))
    return Select(*cifra, *cifra->IndexOf(place));
  Log::Error("Crossword com board inválido. PuzzleId: {} Tile selecionado: ({}, {})", PuzzleId, place.X, place.Y);
}

void CrosswordPuzzle::MoveCursor(CifraDirection direction, int step) {
  if (direction != CurrentDirection()) return HandleTileSelection(SelectedTile().Coordinates);
  // The line goes on past the ends of the entry, so the cursor jumps over blocks to the next tile.
  // In a 5 by 5 grid, 4 steps are enough to reach the far edge. If there is no tile on the way,
  // the cursor stays.
  for (int distance = 1; distance < std::max(Width, Height); distance++) {
    auto place = SelectedCifra().At(SelectedTileIndex() + step * distance);
    if (FindTile(place)) return HandleTileSelection(place);
  }
}

const Cifra& CrosswordPuzzle::CifraAfter(int steps) const {
  int count = int(Cifras.size());
  // Adding count keeps the remainder from being negative: among 10 entries, 3 steps back from
  // index 1 give (1 - 3 + 10) % 10 = 8. Steps may go down to -count.
  return Cifras[(SelectedCifraIndex + steps + count) % count];
}

void CrosswordPuzzle::Cycle(int step) {
  for (auto wanted : {&Tile::Empty, &Tile::Open})
    for (int distance = 1; distance < int(Cifras.size()); distance++) {
      auto& cifra = CifraAfter(step * distance);
      if (auto index = Search(cifra, wanted)) return Select(cifra, *index);
    }
  Select(CifraAfter(step), 0);
}

// If the player replaces a letter and the entry has no gap further on, the cursor moves to the next tile.
void CrosswordPuzzle::SelectNextTile() {
  auto next = Search(SelectedCifra(), &Tile::Empty, SelectedTileIndex() + 1);
  if (!next && !tileWasEmpty_) next = Search(SelectedCifra(), &Tile::Open, SelectedTileIndex() + 1);
  if (next) return SelectTile(*next);

  // Select resets places_, but the rest of the word may still be typed. If S and E of HOUSE stand
  // already, U leads on to another entry, and an S and E typed next are still matched with HOUSE.
  auto places = places_;
  SelectNextCifra();
  places_ = places;
}

CrosswordPuzzle::Places CrosswordPuzzle::PlacesAfter(const std::string& letter) const {
  Places next;
  for (auto place : places_) {
    auto& cifra = Cifras[place.Cifra];
    // Next() doesn't check the length, so a place may lie one past the last tile.
    if (place.Tile >= cifra.Length()) continue;
    auto& tile = TileOf(cifra, place.Tile);
    if (letter == (place == Cursor() ? tile.CorrectLetter : tile.AssignedLetter)) next.insert(place.Next());
  }
  return next;
}

bool CrosswordPuzzle::EndCifraBefore() {
  if (std::ranges::all_of(places_, [this](Place place) { return place.Cifra == SelectedCifraIndex; })) return false;
  places_ = {{SelectedCifraIndex, 0}, Cursor()};
  return true;
}

void CrosswordPuzzle::SelectEndOfPreviousOpenCifra() {
  // The distance goes up to the number of entries, so the selected entry itself is tried last.
  for (int distance = 1; distance <= int(Cifras.size()); distance++) {
    auto& cifra = CifraAfter(-distance);
    if (auto index = Search(cifra, &Tile::Open, cifra.Length() - 1, -1)) return Select(cifra, *index);
  }
}

// A key that repeats a letter at one of `places_` is written too, but the cursor waits there: the next key replaces
// that letter, or goes on after it if only the missing letters are typed. In the entry after a full one, such a key
// writes nothing. A letter that is right at the cursor is always written, and the cursor goes on.
MoveResult CrosswordPuzzle::HandleInput(std::string_view letter) {
  if (PuzzleFinished()) return {};
  auto typed = CultureInfo().Upper(letter);
  LastKey key{.CursorBefore = Cursor(), .PlacesBefore = places_};
  auto next = PlacesAfter(typed);
  // If the key doesn't continue the entry before, that entry is given up and the key is matched
  // once more, now with the selected entry.
  if (next.empty() && EndCifraBefore()) next = PlacesAfter(typed);
  bool repeats = !next.empty();
  // Take HOUSE with H and O standing and the cursor at the gap for U. A typed H is written there
  // and waits, with places_ at tile 1; an X after it isn't expected at the cursor and goes on to
  // the next tile. After H and O, places_ holds the cursor, and X replaces the O.
  if (!repeats && waits_ && !places_.contains(Cursor())) SelectNextTile();
  places_ = repeats ? next : Places{Cursor().Next()};

  bool isWrongRepeat = repeats && typed != SelectedTile().CorrectLetter;
  if (isWrongRepeat && places_.begin()->Cifra != SelectedCifraIndex) return {};
  waits_ = isWrongRepeat;
  key.Written = Cursor();
  auto result = Write(typed);
  if (!waits_) SelectNextTile();
  // This has to come after SelectNextTile, which clears lastKey_.
  lastKey_ = key;
  return result;
}

MoveResult CrosswordPuzzle::Write(const std::string& letter) {
  auto& tile = TileAt(Cursor());
  if (!tile.Open()) return {};
  tile.AssignedLetter = letter;
  UsouValidacao = true;
  if (!AutoCheckOn()) return {.Changed = true};

  auto* crossing = CifraThrough(tile.Coordinates, Opposite(CurrentDirection()));
  // The result tells only about the selected entry; the crossing one is validated without being
  // reported.
  bool validated = Check(SelectedCifra());
  if (crossing) Check(*crossing);
  return {.Changed = true, .NewCifraValidated = validated};
}

MoveResult CrosswordPuzzle::HandleEraseInput(bool staysInEntry) {
  if (PuzzleFinished()) return {};
  auto key = lastKey_;
  if (key && key->Written.Cifra != SelectedCifraIndex && TileAt(key->Written).Open()) {
    Select(Cifras[key->Written.Cifra], key->Written.Tile);
    // Select has just cleared lastKey_. With it restored, the next erase can remove the letter and
    // take back the key.
    lastKey_ = key;
    return {};
  }
  // A filled tile is cleared itself. From an empty tile at index 3 the search starts at 2 and
  // passes over validated tiles.
  int start = SelectedTileIndex() - (SelectedTile().Empty() ? 1 : 0);
  auto index = Search(SelectedCifra(), &Tile::Open, start, -1);
  if (!index) {
    if (!staysInEntry) SelectEndOfPreviousOpenCifra();
    return {};
  }
  TileOf(SelectedCifra(), *index).AssignedLetter.clear();
  Select(SelectedCifra(), *index);
  if (key && key->Written == Cursor()) TakeBack(*key);
  return {.Changed = true};
}

void CrosswordPuzzle::TakeBack(const LastKey& key) {
  Select(Cifras[key.CursorBefore.Cifra], key.CursorBefore.Tile);
  places_ = key.PlacesBefore;
  places_.insert({SelectedCifraIndex, 0});
  // The tile is filled here if the key had gone on from a waiting letter, so that letter waits
  // again.
  waits_ = SelectedTile().Filled();
}

bool CrosswordPuzzle::AutoCheckAll() {
  if (!AutoCheckOn()) return false;
  bool any = false;
  // The |= calls Check for every entry, while a short-circuiting || would stop after the first
  // success.
  for (auto& cifra : Cifras) any |= Check(cifra);
  return any;
}

MoveResult CrosswordPuzzle::ToggleAutoCheck(bool on) {
  if (IsDailyHard()) throw std::logic_error("can not autocheck doing in hard mode");
  autoCheckOn_ = on;
  return {.NewCifraValidated = AutoCheckAll()};
}

MoveResult CrosswordPuzzle::RevealTile() {
  if (PuzzleFinished() || SelectedTile().Validated) return {};
  TileAt(Cursor()).Reveal();
  return GoOnAfterHelp();
}

MoveResult CrosswordPuzzle::LetterBomb(int bombSize, std::mt19937& random) {
  if (PuzzleFinished()) return {};
  auto targets = TargetsIn(*this);
  for (int revealed = 0; revealed < bombSize && !targets.empty(); revealed++) {
    // min_element takes the first of several equals, so shuffling beforehand makes the choice
    // among them random.
    std::ranges::shuffle(targets, random);
    BombLetter(*std::ranges::min_element(targets, {}, &LetterBombTarget::Rank), random);
    std::erase_if(targets, std::mem_fn(&LetterBombTarget::Spent));
  }
  return GoOnAfterHelp();
}

// The player goes on with the letter that came, with the one after it, or begins the word again.
MoveResult CrosswordPuzzle::GoOnAfterHelp() {
  MoveResult result{.Changed = true, .NewCifraValidated = AutoCheckAll()};
  EndCifraBefore();
  places_.insert({{SelectedCifraIndex, 0}, Cursor(), Cursor().Next()});
  if (SelectedTile().Open()) return result;
  SelectNextTile();
  // If the help led on to another entry, the next keys are no longer matched with the one before.
  EndCifraBefore();
  return result;
}

void CrosswordPuzzle::RegisterPowerUpUse() {
  CurrentCifraAnalyticsStatistics().RegisterPowerUpUse();
  UsouPowerUp = true;
}

bool CrosswordPuzzle::PuzzleCompleted() const { return std::ranges::all_of(Tiles, &Tile::Filled); }
bool CrosswordPuzzle::PuzzleFinished() const { return std::ranges::all_of(Tiles, &Tile::CorrectlyAssigned); }
bool CrosswordPuzzle::HasPlayerInteraction() const { return std::ranges::any_of(Tiles, &Tile::Filled); }

int CrosswordPuzzle::AttemptNumber() const {
  return int(std::ranges::count_if(Cifras, [this](const Cifra& cifra) { return Complete(cifra); }));
}

CrosswordStatisticType CrosswordPuzzle::StatisticType() const {
  if (IsMini()) return CrosswordStatisticType::Mini;
  switch (Difficulty) {
    case Wire::CrosswordDifficulty::Easy: return CrosswordStatisticType::Easy;
    case Wire::CrosswordDifficulty::Medium: return CrosswordStatisticType::Medium;
    case Wire::CrosswordDifficulty::Hard: return CrosswordStatisticType::Hard;
    default: throw std::out_of_range("Dificuldade inválida");
  }
}

// Compares the letters and not the validation, so it also finds entries while auto-check is off.
std::vector<Guid> CrosswordPuzzle::GetCorrectCifrasId() const {
  std::vector<Guid> ids;
  for (auto& cifra : Cifras)
    if (Correct(cifra)) ids.push_back(cifra.CifraId);
  return ids;
}

MoveResult CrosswordPuzzle::DebugAttemptFullWord() {
  if (PuzzleFinished()) return {};
  auto isOpen = [this](const Cifra& cifra) { return !Validated(cifra); };
  auto& cifra = isOpen(SelectedCifra()) ? SelectedCifra() : *std::ranges::find_if(Cifras, isOpen);
  for (int index = 0; index < cifra.Length(); index++) TileOf(cifra, index).Reveal();
  return {.Changed = true, .NewCifraValidated = AutoCheckAll()};
}

}
