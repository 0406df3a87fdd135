/*
 * Builds the wheel and the tiles of a puzzle, judges attempts and records progress. AttemptWord
 * looks for an answer first, then for a bonus word already found, and then in the dictionary, so
 * an answer is not booked as a bonus word. Words are matched by their normalized form in lower
 * case. Victory is read from the tiles, however they were filled, unless the player gave up.
 */
#include "mirel/games/permuto/PermutoPuzzle.h"

#include <set>

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Permuto {

using enum PermutoValidationResult;

void PermutoPuzzle::Create(std::string seed, std::vector<PermutoWord> words, std::mt19937& random) {
  using enum PermutoColor;
  // PermutoColor has no value 1, so the color is picked from a list and not by number. The draw
  // precedes the shuffle; swapping them would change what a given random state produces.
  constexpr std::array colors{BlueBolt, BrilliantRose, DarkLemonLime, DeepLilac, BlueMunsell};
  Color = colors[random() % colors.size()];

  Seed = std::move(seed);
  for (char32_t letter : Platform::Letters(Seed)) Letters.push_back({ToUtf8(letter)});
  ShuffleLetters(random);

  CorrectWords = std::move(words);
  if (IsDailyHard()) StackInColumns(CultureInfo());
  CreateTiles();
}

PermutoAttemptResult PermutoPuzzle::AttemptWord(const Slots& slots, const WordDictionary& dictionary) {
  if (slots.size() < ShortestWord) throw std::logic_error("Não pode haver palavras com menos de 3 letras");
  // Two slots may hold the same letter, but one place on the wheel can't be used twice.
  if (std::set(slots.begin(), slots.end()).size() < slots.size())
    throw std::logic_error("Não podem haver letras repetidas");

  std::string text;
  for (int slot : slots) text += CultureInfo().Lower(Letters.at(slot).Letter);
  if (auto* answer = FindAnswer(text)) return AcceptAnswer(*answer);
  if (HasBonusWord(text)) return {RepeatedWord};

  auto words = dictionary.GetValidDictionaryWordsBySize(int(slots.size()));
  auto word = std::ranges::find(words, text, &WordDictionaryWord::NormalizedWord);
  if (word == words.end()) {
    InputInvalidWords[text]++;
    return {Invalid};
  }
  AddBonusWord(*word);
  return {Bonus};
}

const PermutoWord* PermutoPuzzle::FindAnswer(const std::string& text) const {
  for (auto& word : CorrectWords)
    if (CultureInfo().Lower(word.NormalizedWord) == text) return &word;
  return nullptr;
}

bool PermutoPuzzle::HasBonusWord(const std::string& text) const {
  return std::ranges::count(FoundBonusWords, text, &WordDictionaryWord::NormalizedWord) > 0;
}

PermutoAttemptResult PermutoPuzzle::AcceptAnswer(const PermutoWord& answer) {
  auto textOf = [this](const PermutoWord& word) { return CultureInfo().Lower(word.NormalizedWord); };
  WordAttemptsList.push_back(textOf(answer));
  // Compares the entire lists. For answers A, B, C the attempts A, B give false, A, B, C give
  // true, and A, A, B, C give false.
  if (IsDailyHard()) CompletedInOrder = std::ranges::equal(OrderWords(CultureInfo()), WordAttemptsList, {}, textOf);

  // Must be read before Fill, which makes it true. An answer whose tiles were filled by crossings
  // or power-ups counts as repeated even when it is spelled for the first time.
  bool wasFilled = Filled(answer);
  Fill(answer.Cells());
  return {wasFilled ? RepeatedWord : Correct, answer.Cells()};
}

void PermutoPuzzle::AddBonusWord(const WordDictionaryWord& word) {
  FoundBonusWords.push_back(word);
  std::ranges::sort(FoundBonusWords, CultureInfo().Before(), &WordDictionaryWord::Word);
  // This sort is stable, so words of equal length keep the alphabetical order from the sort
  // before.
  std::ranges::stable_sort(FoundBonusWords, {}, [](auto& found) { return Platform::Letters(found.Word).Count(); });
}

Cell PermutoPuzzle::PowerUpRevealLetter(std::mt19937& random) {
  Cell cell = RevealLetter(random);
  PowerUpUsed++;
  return cell;
}

void PermutoPuzzle::PowerUpRevealTile(Cell cell) {
  if (TileAt(cell).Filled) throw std::logic_error("O tile já foi revelado");
  Fill({cell});
  PowerUpUsed++;
  TilePaidFor = false;
}

std::vector<std::string> PermutoPuzzle::LetterList() const {
  std::vector<std::string> texts;
  for (auto& letter : Letters) texts.push_back(letter.Letter);
  return texts;
}

// Takes the lowest free slot: on a wheel A, N, A with slot 0 taken, another A gives slot 2.
std::optional<int> PermutoPuzzle::FreeSlotOf(std::string_view letter, const Slots& taken) const {
  auto& culture = CultureInfo();
  for (int slot = 0; slot < std::ssize(Letters); slot++)
    if (culture.Lower(Letters[slot].Letter) == culture.Lower(letter) && !std::ranges::count(taken, slot)) return slot;
  return {};
}

// Equal letters are interchangeable, so taking the first free one can't block a word. An empty
// word gives an empty list, not nothing.
std::optional<Slots> PermutoPuzzle::Spell(std::string_view word) const {
  Slots slots;
  for (char32_t letter : Platform::Letters(word)) {
    auto slot = FreeSlotOf(ToUtf8(letter), slots);
    if (!slot) return {};
    slots.push_back(*slot);
  }
  return slots;
}

bool PermutoPuzzle::Vitoria() const { return !GaveUp && std::ranges::all_of(Tiles, &PermutoTile::Filled); }

Cells PermutoPuzzle::DebugRevealWord() {
  auto words = IsDailyHard() ? OrderWords(CultureInfo()) : CorrectWords;
  std::erase_if(words, [this](auto& word) { return Filled(word); });
  if (words.empty()) return {};

  // Prefers the word with the fewest empty tiles; the negated length settles ties in favor of the
  // longer one. A hard puzzle takes the first open word of its list instead.
  auto fewestLeft = [this](auto& word) { return std::pair(EmptyTiles(word).size(), -std::ssize(word.Cells())); };
  auto cells = EmptyTiles(IsDailyHard() ? words[0] : std::ranges::min(words, {}, fewestLeft));
  Fill(cells);
  return cells;
}

std::string PermutoPuzzle::DebugGetUnusedBonusWord(const WordDictionary& dictionary) const {
  for (int size = ShortestWord; size <= std::ssize(Letters); size++)
    for (auto& [shown, text] : dictionary.GetValidDictionaryWordsBySize(size))
      if (Spell(text) && !FindAnswer(text) && !HasBonusWord(text)) return text;
  return {};
}

}
