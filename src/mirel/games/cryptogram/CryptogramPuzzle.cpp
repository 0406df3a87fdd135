/*
 * Holds the rules of play: selecting cells, judging typed letters, opening locked cells and
 * detecting the win. InitPuzzle must come first, since CheckInPlay throws without it. A correct
 * letter or the power-up goes through FillSelected, which fills cells, renews the full-reveal and
 * lock flags and then moves the selection. These steps treat a letter's Index as its position in
 * _allLetters.
 */
#include "mirel/games/cryptogram/CryptogramPuzzle.h"

#include "pelto/util/Lists.h"
#include "platform/text/Culture.h"

namespace Mirel::Cryptogram {

using enum CryptogramLockState;

static bool IsOpen(const CryptogramLetter& letter) { return letter.IsMissing() && !letter.BeginLocked; }

void CryptogramPuzzle::InitPuzzle(int baseMaximumMistakeAmount, int moreAttemptsValue, bool autoFill) {
  auto first = std::ranges::find_if(_allLetters, IsOpen);
  // Initialized is stored with the puzzle, so a resumed one keeps its selection. passedFrom_ is
  // not stored and starts again from there.
  if (!Initialized && first != _allLetters.end()) _selectedLetterIndex = first->Index;
  passedFrom_ = _selectedLetterIndex;

  BaseMaximumMistakeAmount = baseMaximumMistakeAmount;
  ChangeMoreMistakes(moreAttemptsValue);
  AutoFill = autoFill;
  CheckLockers();
  CheckPossibleFullReveals();
  Initialized = true;
}

bool CryptogramPuzzle::SelectLetter(int index) {
  auto& letter = GetTile(index);
  if (!Initialized || Finished() || letter.IsLocked() || !letter.IsLetter()) return false;
  passedFrom_ = index;
  // Choosing the selected cell again also returns false, yet it still resets passedFrom_.
  return std::exchange(_selectedLetterIndex, index) != index;
}

const CryptogramLetter& CryptogramPuzzle::GetAdjacentLetter(bool next) {
  int count = int(_allLetters.size());
  const CryptogramLetter* locked = nullptr;
  // The last step comes back to the selected cell itself, so it is found even when it is the only
  // open one.
  for (int step = 1; step <= count; step++) {
    auto& letter = GetTile(Pelto::CycleIndex(_selectedLetterIndex, next ? step : -step, count));
    if (IsOpen(letter)) {
      _selectedLetterIndex = passedFrom_ = letter.Index;
      return letter;
    }
    if (letter.IsMissing()) locked = &letter;
  }
  if (locked) return *locked;

  _selectedLetterIndex = std::ranges::find_if(_allLetters, &CryptogramLetter::IsLetter)->Index;
  return GetSelectedLetter();
}

CryptogramAttemptResult CryptogramPuzzle::AttemptAnswer(const std::string& attemptWord) {
  using enum CryptoAttemptResult;
  CheckInPlay();
  auto& cell = GetSelectedLetter();
  auto typed = CultureInfo().Upper(attemptWord);
  // The order of these checks matters: a filled cell or a used-up letter is ignored before the
  // lock is reported, and a letter counts as a mistake only if WasPassed does not excuse it.
  if (cell.Revealed || GreyKeys().contains(typed)) return {None, typed, cell.Index};
  if (cell.BeginLocked) return {Locked, typed, cell.Index};
  if (CultureInfo().Upper(cell.CharacterNormalized) == typed) return FillSelected();
  if (WasPassed(typed)) return {None, typed, cell.Index};

  AddNumeroDeErros();
  return {Wrong, typed, cell.Index};
}

// Many players type a whole word, with the letters that it shows already or that are locked. Those are no mistakes.
bool CryptogramPuzzle::WasPassed(const std::string& capital) const {
  // Example: in CAT the player has filled C, A is shown already and T is selected. Typing A, while
  // another A is still empty elsewhere, finds it between the start of the word and T, so it is
  // ignored.
  int start = passedFrom_;
  while (start > 0 && !GetTile(start - 1).IsSpace()) start--;
  for (int i = start; i != _selectedLetterIndex; i = Pelto::CycleIndex(i, 1, int(_allLetters.size()))) {
    auto& cell = GetTile(i);
    if ((cell.Revealed || cell.BeginLocked) && CultureInfo().Upper(cell.CharacterNormalized) == capital) return true;
  }
  return false;
}

// Fills the selected cell without looking at it, so the caller must check that it is empty and not
// locked.
CryptogramAttemptResult CryptogramPuzzle::PowerUpRevealLetter() {
  CheckInPlay();
  RevealedLetters++;
  return FillSelected();
}

void CryptogramPuzzle::GetMoreAttempts() {
  if (!Finished()) throw std::logic_error("Cannot get more attempts in not finished game!");
  if (Vitoria()) throw std::logic_error("Cannot get more attempts in game already won!");
  AcceptMoreMistakes();
}

void CryptogramPuzzle::CheckInPlay() const {
  if (!Initialized) throw std::logic_error("Must initialize puzzle before playing.");
  if (Finished()) throw std::logic_error("Game already finished.");
}

CryptogramAttemptResult CryptogramPuzzle::FillSelected() {
  auto& cell = _allLetters.at(_selectedLetterIndex);
  cell.Revealed = true;
  for (auto& other : _allLetters)
    if (AutoFill && other.IsLetter() && other.CryptoNumber == cell.CryptoNumber) other.Revealed = true;

  CheckPossibleFullReveals();
  CheckLockers();
  // Must follow CheckLockers, so that a cell that has just opened can be selected.
  GetAdjacentLetter(/*next=*/true);
  // GetAdjacentLetter has set this to the new cell. WasPassed needs the one just filled, to cover
  // the cells in between.
  passedFrom_ = cell.Index;
  return {CryptoAttemptResult::Correct, cell.Character, cell.Index};
}

void CryptogramPuzzle::CheckPossibleFullReveals() {
  std::set<int> missing;
  for (auto& letter : _allLetters)
    if (letter.IsMissing()) missing.insert(letter.CryptoNumber);
  for (auto& letter : _allLetters) letter.FullRevealed = letter.IsLetter() && !missing.contains(letter.CryptoNumber);
}

void CryptogramPuzzle::CheckLockers() {
  for (auto& letter : _allLetters) {
    if (!letter.BeginLocked) continue;
    letter.LockState = LetterLockStatus(letter);
    letter.BeginLocked = letter.LockState != ToUnlock;
  }
}

// A cell may be locked although its neighbours are filled from the start. It opens at the next check.
CryptogramLockState CryptogramPuzzle::LetterLockStatus(const CryptogramLetter& letter) const {
  auto holds = [this](int index) {
    // Spaces, punctuation and the ends of the quotation hold nothing back.
    return index >= 0 && index < std::ssize(_allLetters) && GetTile(index).IsMissing();
  };
  bool left = holds(letter.Index - 1), right = holds(letter.Index + 1);
  if (left != right) return left ? LeftLocked : RightLocked;
  // A first check finds LockState still at Unlocked, so IsLocked is false and even a cell with
  // both neighbours filled becomes FullLocked.
  return !left && letter.IsLocked() ? ToUnlock : FullLocked;
}

void CryptogramPuzzle::RevealAll() {
  for (auto& letter : _allLetters) {
    letter.Revealed = letter.FullRevealed = letter.IsLetter();
    letter.BeginLocked = false;
  }
}

// The spans point into _allLetters, so they must not be used after it is replaced. Leading and
// repeated spaces fall out: "Hi,", two spaces and "you" give the cells 0 to 3 and 5 to 7.
std::vector<CryptogramWord> CryptogramPuzzle::AllWords() const {
  auto isWritten = [](auto& cell) { return cell.IsLetter() || cell.Type == CryptogramLetterType::Punctuation; };
  std::vector<CryptogramWord> words;
  auto last = _allLetters.end();
  for (auto start = std::ranges::find_if(_allLetters, isWritten); start != last;) {
    auto end = std::find_if_not(start, last, isWritten);
    if (end != last && end->IsSpace()) ++end;
    words.emplace_back(start, end);
    start = std::find_if(end, last, isWritten);
  }
  return words;
}

int CryptogramPuzzle::BiggestWord() const {
  int biggest = MaxLettersAtColumnBase;
  for (auto word : AllWords()) biggest = std::max(biggest, int(word.size()) - word.back().IsSpace());
  return biggest;
}

std::set<std::string> CryptogramPuzzle::GreyKeys() const {
  std::set<std::string> letters;
  for (auto& letter : _allLetters)
    if (letter.FullRevealed) letters.insert(CultureInfo().Upper(letter.CharacterNormalized));
  return letters;
}

std::vector<CryptogramLetter> CryptogramPuzzle::CellsWithLetterOf(bool CryptogramLetter::* filled) const {
  std::set<std::string_view> letters;
  for (auto& letter : _allLetters)
    if (letter.IsLetter() && letter.*filled) letters.insert(letter.CharacterNormalized);
  auto cells = _allLetters;
  // Empty cells stay too if their letter is filled elsewhere. The views in the set point into
  // _allLetters, so erasing from the copy leaves them valid.
  std::erase_if(cells, [&](auto& cell) { return !letters.contains(cell.CharacterNormalized); });
  return cells;
}

std::vector<CryptogramLetter> CryptogramPuzzle::AllWhiteLetters() const {
  std::set<std::string_view> seen;
  std::vector<CryptogramLetter> cells;
  for (auto& letter : _allLetters)
    if (letter.IsLetter() && seen.insert(letter.CharacterNormalized).second) cells.push_back(letter);
  return cells;
}

bool CryptogramPuzzle::Vitoria() const { return std::ranges::none_of(_allLetters, &CryptogramLetter::IsMissing); }

}
