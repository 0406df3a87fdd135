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

// Places on the wheel, in the order in which they were chosen.
using Slots = std::vector<int>;

struct PermutoAttemptResult {
  PermutoValidationResult Result{};
  Cells Tiles;  // of the answer, if it is one
};

// The rules. Words are spelled from the wheel's letters: an answer fills its tiles, any other real word is a bonus,
// and what is no word costs nothing. It is won when all tiles are filled.
class PermutoPuzzle : public BasePuzzle, public PermutoGrid {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Permuto.PermutoPuzzle";
  static constexpr std::size_t ShortestWord = 3;

  // Lays out the board for the play mode, and chooses the order of the letters and the colour.
  void Create(std::string seed, std::vector<PermutoWord>, std::mt19937&);

  PermutoAttemptResult AttemptWord(const Slots&, const WordDictionary&);
  void ShuffleLetters(std::mt19937& random) { std::ranges::shuffle(Letters, random); }
  Cell PowerUpRevealLetter(std::mt19937&);
  Cells PowerUpRevealFiveLetters(std::mt19937& random) { return RevealFiveLetters(random); }
  void PowerUpRevealTile(Cell);
  void OnClickBonusWord() { BonusWordClickNumber++; }

  std::vector<std::string> LetterList() const;
  std::optional<int> FreeSlotOf(std::string_view letter, const Slots& taken) const;
  std::optional<Slots> Spell(std::string_view word) const;  // none if the wheel lacks a letter

  PuzzleType Type() const override { return PuzzleType::Permuto; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return !FilledWords().empty() || !FoundBonusWords.empty(); }
  int AttemptNumber() const override { return int(CorrectWords.size()); }

  // For development builds.
  Cells DebugRevealWord();  // the next one of a hard puzzle, else the one that lacks the fewest letters
  std::string DebugGetUnusedBonusWord(const WordDictionary&) const;  // empty if there is none

  std::string Seed;
  std::vector<PermutoLetter> Letters;               // by slot
  std::vector<WordDictionaryWord> FoundBonusWords;  // by length, then as in a dictionary
  std::map<std::string, int> InputInvalidWords;     // how often each was tried
  std::vector<std::string> WordAttemptsList;        // the answers that were spelled, repeats included
  bool CompletedInOrder = false;                    // a hard puzzle's answers came in the list's order, none twice
  PermutoColor Color{};
  int PowerUpUsed = 0;       // the five letters don't count
  bool TilePaidFor = false;  // of a power-up for which the player has yet to choose the tile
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
