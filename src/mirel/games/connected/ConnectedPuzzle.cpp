/*
 * Holds the rules of the game: selection, attempts, found groups, card positions and power-ups.
 * SetBoard comes first, then InitPuzzle for play or InitResult for a replay; playing before that
 * throws. AttemptAnswer checks the selected words and either records a mistake or calls SetFound,
 * which moves the group up and lets CloseUp pack the rest. Words are addressed by their index in
 * _allWords, which never changes, while their positions do.
 */
#include "mirel/games/connected/ConnectedPuzzle.h"

#include <fmt/ranges.h>

namespace Mirel::Connected {

using enum ConnectedWordState;

// Picks evenly among the hidden items that fit, marks one as revealed and returns it. Returns
// null, without using the generator, when none is left.
template <class Item>
static Item* RevealOne(std::vector<Item>& items, std::mt19937& random, auto fits) {
  std::vector<Item*> hidden;
  for (auto& item : items)
    if (!item.Revealed && fits(item)) hidden.push_back(&item);
  if (hidden.empty()) return nullptr;

  auto* chosen = hidden[std::uniform_int_distribution<std::size_t>(0, hidden.size() - 1)(random)];
  chosen->Revealed = true;
  return chosen;
}

constexpr auto AnyOne = [](auto&) { return true; };

std::string ConnectedGroup::ConcatenatedWords() const { return fmt::format("{}", fmt::join(Words, ", ")); }

// Groups are added before words, because GroupOf looks up each word's colour and throws for an
// unknown number. The index is the size before the word is added, so it equals the word's place in
// the list. Both lists are appended to, so this expects an empty puzzle.
void ConnectedPuzzle::SetBoard(const Wire::ConnectedModel& model) {
  for (auto& group : model.Grupos)
    _allGroups.push_back({.Number = group.Numero, .Color = group.Cor, .Theme = group.Tema, .Words = group.Palavras});
  for (auto& word : model.Palavras)
    _allWords.push_back({.Index = int(_allWords.size()),
                         .Word = word.Palavra,
                         .StartingX = word.X,
                         .StartingY = word.Y,
                         .CurrentX = word.X,
                         .CurrentY = word.Y,
                         .GroupNumber = word.Grupo,
                         .GroupColor = GroupOf(word.Grupo).Color});
}

void ConnectedPuzzle::InitPuzzle(int baseMaximumMistakeAmount, int moreMovesValue) {
  // Stands before the early return so that a reopened puzzle also starts without a selection.
  UnselectAllWords();
  if (std::exchange(Initialized, true)) return;
  BaseMaximumMistakeAmount = baseMaximumMistakeAmount;
  ChangeMoreMistakes(moreMovesValue);
}

void ConnectedPuzzle::InitResult(const std::vector<int>& attemptHistory) {
  InitPuzzle(/*baseMaximumMistakeAmount=*/1, /*moreMovesValue=*/1);
  _attemptHistory = attemptHistory;
  // A 0 matches no word, so a mistake stays in the history and moves nothing. Found groups go
  // through SetFound in their old order and therefore land in the same rows.
  for (int move : attemptHistory)
    if (auto words = WordsOf(move); !words.empty()) SetFound(move, words);
}

void ConnectedPuzzle::CheckInPlay() const {
  if (!Initialized) throw std::logic_error("Must initialize puzzle before playing.");
  if (Finished()) throw std::logic_error("Game already finished.");
}

bool ConnectedPuzzle::SelectWord(int index) {
  CheckInPlay();
  auto& word = _allWords.at(index);
  if (word.State != Unselected)
    throw std::logic_error(
        fmt::format("Word ({}) cannot be selected and is ({}).", word.Word, word.Found() ? "Found" : "Selected"));
  // Comes after the state check, so a word that is found or already selected throws even when the
  // selection is full.
  if (CanAttempt()) return false;

  word.State = Selected;
  selectedWords_.push_back(index);
  return true;
}

void ConnectedPuzzle::UnselectWord(int index) {
  CheckInPlay();
  auto& word = _allWords.at(index);
  if (word.State != Selected)
    throw std::logic_error(
        fmt::format("Word ({}) is not selected and is ({}).", word.Word, word.Found() ? "Found" : "Unselected"));

  word.State = Unselected;
  // The remaining words keep their order of selection.
  std::erase(selectedWords_, index);
}

void ConnectedPuzzle::UnselectAllWords() {
  selectedWords_.clear();
  for (auto& word : _allWords)
    if (!word.Found()) word.State = Unselected;
}

ConnectedAttemptResult ConnectedPuzzle::AttemptAnswer() {
  CheckInPlay();
  if (!CanAttempt())
    throw std::logic_error(
        fmt::format("Words selected ({}) must be of group size ({}).", selectedWords_.size(), GroupSize));

  // Copied first, because the next call empties the selection. After a mistake the words are thus
  // free to be selected again.
  auto words = selectedWords_;
  UnselectAllWords();
  int group = _allWords[words.front()].GroupNumber;
  // All four must share the first word's group: words of groups 2, 2, 2 and 3 count as a mistake
  // and add 0 to the history.
  bool hit = std::ranges::all_of(words, [&](int index) { return _allWords[index].GroupNumber == group; });
  _attemptHistory.push_back(hit ? group : 0);
  if (hit)
    SetFound(group, words);
  else
    AddNumeroDeErros();
  return {_attemptHistory.back(), words};
}

// The number must belong to an existing group, since the search result is used without a check.
// Callers take it from words whose group SetBoard has looked up.
void ConnectedPuzzle::SetFound(int groupNumber, const std::vector<int>& words) {
  auto& group = *std::ranges::find(_allGroups, groupNumber, &ConnectedGroup::Number);
  group.Found = group.Revealed = true;
  _foundGroupIds.push_back(groupNumber);
  for (int x = 0; int index : words) {
    auto& word = _allWords[index];
    word.State = Found;
    word.Revealed = true;
    word.CurrentX = x++;
    // The group is already counted here, so with four groups the first one found gets row 4 - 1 =
    // 3, the top, and the next gets row 2.
    word.CurrentY = int(_allGroups.size() - _foundGroupIds.size());
  }
  // Must follow the loop: words not yet marked as found would still be packed among those in play.
  CloseUp();
}

// Fills the rows from the bottom left without gaps and keeps the cards' order. The card at place 5
// goes to column 1 of row 1. The order is worked out in full before the first position changes, so
// the writes cannot disturb it.
void ConnectedPuzzle::CloseUp() {
  for (int place = 0; int index : WordsInPlay()) {
    _allWords[index].CurrentX = place % GroupSize;
    _allWords[index].CurrentY = place / GroupSize;
    place++;
  }
}

std::vector<int> ConnectedPuzzle::WordsInPlay() const {
  std::vector<int> indices;
  for (auto& word : _allWords)
    if (!word.Found()) indices.push_back(word.Index);
  std::ranges::sort(indices, {}, [this](int index) {
    auto& word = _allWords[index];
    // The row is compared first and then the column, which gives the order from the bottom left to
    // the top right.
    return std::pair(word.CurrentY, word.CurrentX);
  });
  return indices;
}

std::vector<std::vector<ConnectedWord>> ConnectedPuzzle::BoardGrid() const {
  std::vector<std::vector<ConnectedWord>> rows;
  for (int index : WordsInPlay()) {
    // A row is opened only when a card needs it, so there is no empty last row, and a puzzle with
    // no cards in play gives an empty grid.
    if (rows.empty() || rows.back().size() == GroupSize) rows.emplace_back();
    rows.back().push_back(_allWords[index]);
  }
  return rows;
}

std::vector<ConnectedWord> ConnectedPuzzle::SelectedWords() const {
  std::vector<ConnectedWord> words;
  for (int index : selectedWords_) words.push_back(_allWords[index]);
  return words;
}

void ConnectedPuzzle::GetMoreMoves() {
  if (!Finished()) throw std::logic_error("Cannot get more moves in not finished game!");
  if (Vitoria()) throw std::logic_error("Cannot get more moves in game already won!");
  AcceptMoreMistakes();
}

bool ConnectedPuzzle::PowerUpShowGroup(std::mt19937& random) {
  // Found groups are already marked as revealed, so the power-up is not spent on them.
  if (!RevealOne(_allGroups, random, AnyOne)) return false;
  PowerUpsUsed++;
  return true;
}

bool ConnectedPuzzle::PowerUpShowWordConnections(std::mt19937& random) {
  auto isPartner = [this](const ConnectedWord& word) {
    return LastRevealedWordIndex >= 0 && word.GroupNumber == _allWords[LastRevealedWordIndex].GroupNumber;
  };
  // First looks for a hidden partner of the last anchor. If there is none, a random hidden word
  // becomes the new anchor and the search repeats. In a group of four, one call therefore reveals
  // two words and the next two calls one each; the call after that starts another group. The
  // anchor counts as no extra use.
  while (!RevealOne(_allWords, random, isPartner)) {
    auto* anchor = RevealOne(_allWords, random, AnyOne);
    if (!anchor) return false;
    LastRevealedWordIndex = anchor->Index;
  }
  PowerUpsUsed++;
  return true;
}

const ConnectedGroup& ConnectedPuzzle::GroupOf(int number) const {
  auto group = std::ranges::find(_allGroups, number, &ConnectedGroup::Number);
  if (group == _allGroups.end()) throw std::out_of_range(fmt::format("No group has the number {}.", number));
  return *group;
}

std::vector<int> ConnectedPuzzle::WordsOf(int groupNumber) const {
  std::vector<int> indices;
  for (auto& word : _allWords)
    if (word.GroupNumber == groupNumber) indices.push_back(word.Index);
  return indices;
}

bool ConnectedPuzzle::AllWordsRevealed() const { return std::ranges::all_of(_allWords, &ConnectedWord::Revealed); }
bool ConnectedPuzzle::AllGroupsRevealed() const { return std::ranges::all_of(_allGroups, &ConnectedGroup::Revealed); }
// Also true for an empty list, so a puzzle without groups counts as won and finished.
bool ConnectedPuzzle::Vitoria() const { return std::ranges::all_of(_allGroups, &ConnectedGroup::Found); }

void ConnectedPuzzle::DebugSelectGroup() {
  UnselectAllWords();
  auto group = std::ranges::find(_allGroups, false, &ConnectedGroup::Found);
  if (group == _allGroups.end()) return;
  // SelectWord does the checks, so this throws if the puzzle is lost or not initialized, but
  // returns quietly above when all groups are found.
  for (int index : WordsOf(group->Number)) SelectWord(index);
}

}
