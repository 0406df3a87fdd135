/*
 * Holds the rules of the word chain: which word and tile are selected, where typed letters go, and
 * what an attempt or a power-up reveals. `InitPuzzle` must run first, because it prepares the rows
 * that the other methods index. Letters go through `InputLetter` into the tiles and also into
 * `typed_`, and `InputAnswer` accepts either of the two. Most moves of the cursor end in
 * `SelectColumn`, which forgets the typing history, so code that still needs this history must
 * copy it first.
 */
#include "mirel/games/wordchain/WordChainPuzzle.h"

#include "platform/text/Culture.h"
#include "platform/text/Spelling.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::WordChain {

void WordChainPuzzle::InitPuzzle(const Wire::WordChainConfigModel& limits) {
  if (WordsList.empty()) throw std::logic_error(fmt::format("wordsList cannot be empty! ID: {}", PuzzleId.ToString()));
  BaseMaximumMistakeAmount = limits.MaxMistakes;
  ChangeMoreMistakes(limits.MoreMistakes);
  LettersToShowByMistake = limits.LettersToShowByMistake;

  // The length is taken over all words before any row is made, so that all rows get the same
  // number of tiles.
  int length = WordMaxLength(), last = int(WordsList.size()) - 1;
  for (int i = 0; i <= last; i++)
    WordsList[i].Init(
        {.WordIndex = i, .WordMaxLength = length, .RevealWord = i == 0 || i == last, .GiveClues = !IsDailyHard()},
        CultureInfo());
  SelectFirstAvailableTile();
}

// If no word is open below, the player works up from the bottom.
void WordChainPuzzle::SelectFirstAvailableTile() {
  // Without this exit the loop below would run past the end of the list, as no open word would
  // stop it.
  if (Vitoria()) return;
  auto isOpen = [](auto& word) { return !word.Revealed; };
  // The current word counts as well, so an open one stays selected. With five words, of which 0, 3
  // and 4 are solved, a player on word 3 moves up to word 2.
  int step = std::ranges::any_of(WordsList | std::views::drop(currentWordIndex_), isOpen) ? 1 : -1;
  while (CurrentWord().Revealed) currentWordIndex_ += step;
  typed_ = {};
  // Relies on an open word having at least one tile that is not revealed.
  SelectColumn(std::ranges::find(CurrentWord().Tiles, false, &WordChainTile::IsRevealed)->X);
}

void WordChainPuzzle::SelectColumn(int column) {
  currentColumn_ = column;
  place_ = 0;
  waits_ = wordWasShort_ = false;
  lastKey_.reset();
}

// In English the lowest open word can be selected too, because English pairs can be guessed backwards.
bool WordChainPuzzle::CanSelectWord(int index) const {
  // With five words and only the first and last solved, word 1 can be selected in any language,
  // word 3 only in English, and word 2 in neither case.
  auto allSolved = [](auto words) { return std::ranges::all_of(words, &WordChainWord::Revealed); };
  if (allSolved(WordsList | std::views::take(index))) return true;
  return Language == "en" && allSolved(WordsList | std::views::drop(index + 1));
}

WordChainTileSelectionResult WordChainPuzzle::SelectTile(int x, int y) {
  using enum WordChainTileSelectionResult;
  auto& word = WordsList.at(y);
  auto& tile = word.Tiles.at(x);
  // The order of these checks decides which reason is reported when several apply: a solved word
  // comes first, then a word out of turn, then a revealed tile.
  if (word.Revealed) return WordSolved;
  if (!CanSelectWord(y)) return WrongWord;
  if (tile.IsRevealed) return Revealed;
  if (!word.TakesLetter(tile)) return None;

  currentWordIndex_ = y;
  // The word is open, so this stays in row `y`. It also empties `typed_`, even if the row was
  // selected already.
  SelectFirstAvailableTile();
  if (word.IsTyped()) SelectColumn(x);
  return Valid;
}

void WordChainPuzzle::SelectNextWord(int step) {
  // Index 0 is left out because the first word is given. Rows that can't be selected are skipped:
  // in English, going down from word 1 may pass word 2 and reach word 3.
  for (int index = currentWordIndex_ + step; index > 0 && index < std::ssize(WordsList); index += step) {
    if (WordsList[index].Revealed || !CanSelectWord(index)) continue;
    currentWordIndex_ = index;
    return SelectFirstAvailableTile();
  }
}

// Accepts both ways of typing. With the CA of CASA shown and the cursor on the third tile, CASA
// writes C there, then A and S over it, and the last A on the fourth tile. Typing only SA gives
// the same row.
void WordChainPuzzle::InputLetter(const std::string& letter) {
  if (!CurrentTile()) return;
  auto& word = CurrentWord();
  typed_.Codes += Letters(letter).Codes;
  // A short row of three letters out of five has room for two more, so a third one means another
  // word. `typed_` then holds these three, and they are typed again into the emptied row. The copy
  // is needed because selecting the tile clears `typed_`; it also clears `wordWasShort_`, which
  // ends the recursion.
  if (wordWasShort_ && Letters(word.Attempt()).Count() == Letters(word.N).Count()) {
    Letters another = typed_;
    word.EraseAttempt();
    SelectFirstAvailableTile();
    for (char32_t each : another) InputLetter(ToUtf8(each));
    return;
  }

  LastKey key{.CursorBefore = currentColumn_, .PlaceBefore = place_};
  auto stands = [&](int place) { return place < std::ssize(word.Tiles) && word.Tiles[place].Letter() == letter; };
  if (!lastKey_ && !stands(place_)) place_ = 0;  // after Backspace, the word may be begun again
  bool isApart = place_ != currentColumn_, repeats = isApart && stands(place_);
  // The waiting letter was meant for its tile after all, so it is kept. With CA shown, C waits on
  // the third tile, and a following O goes to the fourth, giving CACO.
  if (!repeats && isApart && waits_) SelectNextTile();
  place_ = (repeats ? place_ : currentColumn_) + 1;

  auto& tile = word.Tiles[currentColumn_];
  tile.InputLetter = letter;
  waits_ = repeats && letter != tile.N;
  key.Written = currentColumn_;
  if (!waits_) SelectNextTile();
  // Letters that replace one another on a tile keep the record of the first, so one Backspace
  // returns to the state before all of them.
  if (!lastKey_ || lastKey_->Written != key.Written) lastKey_ = key;
}

void WordChainPuzzle::SelectNextTile() {
  auto& word = CurrentWord();
  auto toTheRight = word.Tiles | std::views::drop(currentColumn_ + 1);
  auto next = std::ranges::find_if(toTheRight, [&](auto& tile) { return word.TakesLetter(tile); });
  // At the end of the row the cursor stays, and a further letter replaces the last one.
  if (next != toTheRight.end()) currentColumn_ = next->X;
}

void WordChainPuzzle::EraseLetter() {
  auto& tiles = CurrentWord().Tiles;
  if (tiles[currentColumn_].InputLetter.empty()) {
    auto toTheLeft = tiles | std::views::take(currentColumn_) | std::views::reverse;
    auto previous = std::ranges::find(toTheLeft, false, &WordChainTile::IsRevealed);
    if (previous != toTheLeft.end()) currentColumn_ = previous->X;
  }
  tiles[currentColumn_].InputLetter.clear();
  if (!typed_.Empty()) typed_.Codes.pop_back();
  // Copied first, because `SelectColumn` resets it.
  auto key = lastKey_;
  SelectColumn(currentColumn_);
  if (!key || key->Written != currentColumn_) return;
  currentColumn_ = key->CursorBefore;
  place_ = key->PlaceBefore;
  // A letter still on this tile was waiting when the erased key moved past it, so it may be
  // replaced again.
  waits_ = !tiles[currentColumn_].InputLetter.empty();
}

bool WordChainPuzzle::CanSubmitInput() const {
  // Counts groups of filled tiles. An empty row has none and CA_A has two, so neither can be sent.
  int runs = 0;
  for (bool inRun = false; auto& tile : GetCurrentWord().Tiles) {
    if (tile.IsFilled() && !inRun) runs++;
    inRun = tile.IsFilled();
  }
  return runs == 1;
}

WordChainAttemptResult WordChainPuzzle::InputAnswer() {
  auto& word = CurrentWord();
  if (!word.IsTyped()) {
    SelectFirstAvailableTile();
    return {WordChainInputResult::Empty, word.WordIndex};
  }

  Letters attempt = word.Attempt(), answer = word.N;
  if (word.UnavailableLettersDisabled) {
    if (attempt.Count() < answer.Count()) {
      // The short letters stay in the row, but `typed_` restarts so that it holds only what comes
      // next. No mistake is counted.
      typed_ = {};
      wordWasShort_ = true;
      return {WordChainInputResult::NotFullWord, word.WordIndex};
    }
    attempt.Codes.resize(answer.Codes.size());
  }
  // After a slip the row may show some letters twice, but whoever has typed the answer is right.
  auto result = IsAnswer(attempt.ToString()) || IsAnswer(typed_.ToString()) ? OnAttemptIsCorrect() : OnAttemptIsWrong();
  SelectFirstAvailableTile();
  return result;
}

// An expression may inflect the word, so МЫСЛИ counts for МЫСЛЬ, as in "мысли вслух". If it has other words too, as in
// "la ropa", only the one that begins most like the answer counts.
bool WordChainPuzzle::IsAnswer(const std::string& attempt) const {
  std::vector<std::string> forms{GetCurrentWord().N};
  // Word 2 is the first part of expression 2 and the second part of expression 1, so both of these
  // forms are accepted.
  for (int row = 0; auto& [firstPart, secondPart] : ExpressionsList) {
    if (row == currentWordIndex_) forms.push_back(firstPart);
    if (++row == currentWordIndex_) forms.push_back(secondPart);
  }

  Spelling spelling(Language);
  auto answer = spelling.Typed(forms.front()), typed = spelling.Typed(attempt);
  // Counts the letters that a word shares with the answer from its start. For ROPA, "la" scores 0
  // and "ropa" 4, so "ropa" is the one compared with the attempt.
  auto likeness = [&](auto word) { return std::ranges::mismatch(word, answer).in1 - word.begin(); };
  return std::ranges::any_of(forms, [&](auto& form) {
    auto words = std::views::split(spelling.Typed(form).Codes, U' ');
    return std::ranges::equal(*std::ranges::max_element(words, {}, likeness), typed);
  });
}

WordChainAttemptResult WordChainPuzzle::OnAttemptIsCorrect() {
  OnlyPowerUps = false;
  return {WordChainInputResult::Correct, currentWordIndex_, CurrentWord().RevealAll()};
}

// A mistake never reveals the last hidden letter.
WordChainAttemptResult WordChainPuzzle::OnAttemptIsWrong() {
  if (!IsPlayTest()) AddNumeroDeErros();
  auto& word = CurrentWord();
  // From the first mistake on, a word that is too short is turned back in `InputAnswer` instead of
  // costing another mistake.
  word.UnavailableLettersDisabled = true;
  int amount = std::min(LettersToShowByMistake, word.HiddenLetters() - 1);
  return {WordChainInputResult::Wrong, word.WordIndex, word.RevealLetters(amount)};
}

WordChainAttemptResult WordChainPuzzle::RevealLetters(int amount) {
  // Counts uses, not letters, so a power-up that reveals three letters adds one.
  RevealedLetters++;
  WordChainAttemptResult result{WordChainInputResult::Revealing, currentWordIndex_,
                                CurrentWord().RevealLetters(amount)};
  SelectFirstAvailableTile();
  return result;
}

void WordChainPuzzle::GetMoreAttempts() {
  if (!Finished()) throw std::logic_error("Cannot get more attempts in not finished game!");
  if (Vitoria()) throw std::logic_error("Cannot get more attempts in game already won!");
  AcceptMoreMistakes();
}

const WordChainTile* WordChainPuzzle::CurrentTile() const {
  auto& word = GetCurrentWord();
  // Once the chain is solved, the selection rests on a solved word, which gives null here and
  // makes `InputLetter` do nothing.
  return word.Revealed || word.Tiles.empty() ? nullptr : &word.Tiles.at(currentColumn_);
}

int WordChainPuzzle::WordMaxLength() const {
  int length = WordMinLenghtBase;
  for (auto& word : WordsList) length = std::max({length, Letters(word.W).Count(), Letters(word.N).Count()});
  return length;
}

bool WordChainPuzzle::Vitoria() const { return std::ranges::all_of(WordsList, &WordChainWord::Revealed); }

}
