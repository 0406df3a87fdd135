#include "mirel/games/crossword/CrosswordPuzzle.h"

#include "platform/log/Log.h"
#include "platform/text/Culture.h"

namespace Mirel::Crossword {

using enum CifraDirection;

namespace {

CifraDirection Opposite(CifraDirection direction) { return direction == Across ? Down : Across; }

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
  tiles.back()->Reveal();
  tiles.pop_back();
  target.RevealedTilesCount++;
}

}

void CrosswordPuzzle::Init(const Wire::CrosswordModel& model) {
  CrosswordGrid::operator=(From(model, CultureInfo()));
  Size = model.Dimensao.Tamanho;
  GridId = model.Grid;
  Difficulty = model.Difficulty;
  for (auto& cifra : Cifras) AnalyticsStatistics.CifrasAnalyticsStatistics.push_back({.CifraId = cifra.CifraId});
}

void CrosswordPuzzle::SetupPuzzle(bool autoCheckOn) {
  autoCheckOn_ = autoCheckOn;
  Select(SelectedCifra(), SelectedTileIndex());
}

void CrosswordPuzzle::SelectTile(int index) {
  Cifras[SelectedCifraIndex].SelectedTileIndex = index;
  tileWasEmpty_ = SelectedTile().Empty();
  steppedFrom_.reset();
}

void CrosswordPuzzle::Select(const Cifra& cifra, int tileIndex) {
  EndCifraBefore();
  skipped_ = {};
  SelectedCifraIndex = int(&cifra - Cifras.data());
  SelectTile(tileIndex);
  Skip(0, tileIndex);
}

void CrosswordPuzzle::HandleTileSelection(Coordinates place) {
  bool turns = place == SelectedTile().Coordinates;
  if (auto* cifra = CifraThrough(place, turns ? Opposite(CurrentDirection()) : CurrentDirection()))
    return Select(*cifra, *cifra->IndexOf(place));
  Log::Error("Crossword com board inválido. PuzzleId: {} Tile selecionado: ({}, {})", PuzzleId, place.X, place.Y);
}

void CrosswordPuzzle::MoveCursor(CifraDirection direction, int step) {
  if (direction != CurrentDirection()) return HandleTileSelection(SelectedTile().Coordinates);
  for (int distance = 1; distance < std::max(Width, Height); distance++) {
    auto place = SelectedCifra().At(SelectedTileIndex() + step * distance);
    if (FindTile(place)) return HandleTileSelection(place);
  }
}

const Cifra& CrosswordPuzzle::CifraAfter(int steps) const {
  int count = int(Cifras.size());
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
  Skip(SelectedTileIndex() + 1, next.value_or(SelectedCifra().Length()));
  if (next) return SelectTile(*next);

  auto skipped = skipped_;
  std::pair last(SelectedCifraIndex, SelectedTileIndex());
  SelectNextCifra();
  endOfCifraBefore_ = skipped;
  steppedFrom_ = last;
}

void CrosswordPuzzle::Skip(int start, int end) {
  for (int index = start; index < end; index++) skipped_.Add(TileOf(SelectedCifra(), index).AssignedLetter);
}

void CrosswordPuzzle::SelectEndOfPreviousOpenCifra() {
  for (int distance = 1; distance <= int(Cifras.size()); distance++) {
    auto& cifra = CifraAfter(-distance);
    if (auto index = Search(cifra, &Tile::Open, cifra.Length() - 1, -1)) return Select(cifra, *index);
  }
}

// Whoever types whole words also types the letters that stand at the end of the entry before. They fill no tile of this
// one, unless they are right there.
MoveResult CrosswordPuzzle::HandleInput(std::string_view letter) {
  if (PuzzleFinished()) return {};
  auto typed = CultureInfo().Upper(letter);
  if (skipped_.GoesOn(typed)) SelectNextTile();
  auto& tile = Selected();
  bool waits = false;
  if (endOfCifraBefore_ && endOfCifraBefore_->Take(typed)) {
    if (typed != tile.CorrectLetter) return {};
    skipped_.Add(typed);
  } else {
    EndCifraBefore();
    waits = skipped_.WaitsAfter(typed, tile.CorrectLetter);
  }

  MoveResult result{.Changed = tile.Open()};
  if (result.Changed) {
    tile.AssignedLetter = typed;
    UsouValidacao = true;
  }
  if (result.Changed && AutoCheckOn()) {
    result.NewCifraValidated = Check(SelectedCifra());
    if (auto* crossing = CifraThrough(tile.Coordinates, Opposite(CurrentDirection()))) Check(*crossing);
  }
  if (!waits) SelectNextTile();
  return result;
}

MoveResult CrosswordPuzzle::HandleEraseInput(bool staysInEntry) {
  if (PuzzleFinished()) return {};
  if (auto last = std::exchange(steppedFrom_, {}); last && TileOf(Cifras[last->first], last->second).Open()) {
    Select(Cifras[last->first], last->second);
    return {};
  }
  int start = SelectedTileIndex() - (SelectedTile().Empty() ? 1 : 0);
  auto index = Search(SelectedCifra(), &Tile::Open, start, -1);
  if (!index) {
    if (!staysInEntry) SelectEndOfPreviousOpenCifra();
    return {};
  }
  TileOf(SelectedCifra(), *index).AssignedLetter.clear();
  Select(SelectedCifra(), *index);
  return {.Changed = true};
}

bool CrosswordPuzzle::AutoCheckAll() {
  if (!AutoCheckOn()) return false;
  bool any = false;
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
  Selected().Reveal();
  MoveResult result{.Changed = true, .NewCifraValidated = AutoCheckAll()};
  skipped_.Add(SelectedTile().AssignedLetter);
  SelectNextTile();
  return result;
}

MoveResult CrosswordPuzzle::LetterBomb(int bombSize, std::mt19937& random) {
  if (PuzzleFinished()) return {};
  auto targets = TargetsIn(*this);
  for (int revealed = 0; revealed < bombSize && !targets.empty(); revealed++) {
    std::ranges::shuffle(targets, random);
    BombLetter(*std::ranges::min_element(targets, {}, &LetterBombTarget::Rank), random);
    std::erase_if(targets, std::mem_fn(&LetterBombTarget::Spent));
  }
  return {.Changed = bombSize > 0, .NewCifraValidated = AutoCheckAll()};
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
