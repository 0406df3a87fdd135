#pragma once
#include "mirel/games/permuto/PermutoGrid.h"
#include "mirel/services/dictionary/WordDictionary.h"
#include "mirel/services/values/BasePuzzle.h"

namespace Mirel::Permuto {

using Puzzle::WordDictionary, Puzzle::WordDictionaryWord;

enum class PermutoValidationResult { Correct = 1, Bonus, Invalid, RepeatedWord };
enum class PermutoColor { BlueBolt = 0, BrilliantRose = 2, DarkLemonLime, DeepLilac, BlueMunsell };

struct PermutoLetter {
  std::string Letter;
};
BOOST_DESCRIBE_STRUCT(PermutoLetter, (), (Letter))

// The places of letters on the wheel, in the order in which they were selected.
using Slots = std::vector<int>;

struct PermutoAttemptResult {
  PermutoValidationResult Result{};
  Cells Tiles;  // the tiles of the word, if it is an answer
};

// An answer fills its tiles. Any other word of the dictionary is a bonus word.
class PermutoPuzzle : public BasePuzzle, public PermutoGrid {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Permuto.PermutoPuzzle";
  static constexpr std::size_t ShortestWord = 3;

  void Create(std::string seed, std::vector<PermutoWord>, std::mt19937&);

  PermutoAttemptResult AttemptWord(const Slots&, const WordDictionary&);
  void ShuffleLetters(std::mt19937& random) { std::ranges::shuffle(Letters, random); }
  Cell PowerUpRevealLetter(std::mt19937&);
  Cells PowerUpRevealFiveLetters(std::mt19937& random) { return RevealFiveLetters(random); }
  void PowerUpRevealTile(Cell);
  void OnClickBonusWord() { BonusWordClickNumber++; }

  std::vector<std::string> LetterList() const;
  std::optional<int> FreeSlotOf(std::string_view letter, const Slots& taken) const;
  std::optional<Slots> Spell(std::string_view word) const;  // returns nothing if the wheel lacks a letter

  PuzzleType Type() const override { return PuzzleType::Permuto; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return !FilledWords().empty() || !FoundBonusWords.empty(); }
  int AttemptNumber() const override { return int(CorrectWords.size()); }

  Cells DebugRevealWord();
  std::string DebugGetUnusedBonusWord(const WordDictionary&) const;  // empty if there is none

  std::string Seed;
  std::vector<PermutoLetter> Letters;               // in the order of their places on the wheel
  std::vector<WordDictionaryWord> FoundBonusWords;  // sorted by length, then by the alphabet
  std::map<std::string, int> InputInvalidWords;     // how often the player has tried each word
  // The answers that the player has spelled; one may be there several times.
  std::vector<std::string> WordAttemptsList;
  bool CompletedInOrder = false;  // the answers of a hard puzzle were found in the order of the list, and none twice
  PermutoColor Color{};
  int PowerUpUsed = 0;       // doesn't count the power-up for five letters
  bool TilePaidFor = false;  // the player has paid for a tile and hasn't chosen it yet
  int BonusWordClickNumber = 0;

private:
  const PermutoWord* FindAnswer(const std::string& text) const;
  bool HasBonusWord(const std::string& text) const;
  PermutoAttemptResult AcceptAnswer(const PermutoWord&);
  void AddBonusWord(const WordDictionaryWord&);
};
BOOST_DESCRIBE_STRUCT(PermutoPuzzle, (PermutoGrid, BasePuzzle),
                      (Seed, Letters, FoundBonusWords, InputInvalidWords, WordAttemptsList, CompletedInOrder, Color,
                       PowerUpUsed, TilePaidFor, BonusWordClickNumber))

}
