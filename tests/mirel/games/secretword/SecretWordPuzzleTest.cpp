/*
 * Checks a game of guessing a secret word from how far each guess lies from it in a sorted list.
 * After builds a puzzle over twenty words and plays guesses on it, and PossibleLetters shows what
 * the puzzle then allows as a first letter. Attempts, limits and reveals change the same puzzle
 * state, so several tests change the limits in the middle of a game. The last ones cover alphabets
 * other than English and lines typed after revealed letters.
 */
#include "mirel/games/secretword/SecretWordPuzzle.h"

namespace Mirel::SecretWord {

namespace {

constexpr Wire::SecretWordConfigModel Limits{.MaxMoves = 3, .MoreMoves = 2, .MinSimilarityPercentage = 0.8};

// Twenty words, so that one place is 5 % of the list.
SecretWordPuzzle After(std::initializer_list<const char*> guesses, std::string secret = "monkey") {
  auto category = std::make_shared<SecretWordCategory>();
  for (auto* word :
       {"ant",    "badger", "cat", "dog",   "eel", "fox",      "giraffe", "hippopotamus", "lion",   "mole",
        "monkey", "moose",  "ox",  "panda", "rat", "sea lion", "seal",    "tiger",        "walrus", "zebra"})
    category->Words.push_back({word, word});
  category->PalvrasAlternativas.PalavrasAlternativas["hippo"] = "hippopotamus";

  SecretWordPuzzle puzzle;
  puzzle.PalavraSecreta = {secret, secret};
  puzzle.SetupCategory(category);
  puzzle.InitPuzzle(Limits);
  for (auto* guess : guesses) puzzle.AttemptWord(guess);
  return puzzle;
}

std::string PossibleLetters(const SecretWordPuzzle& puzzle) {
  std::string possible;
  // Going through the alphabet shows a gap as well as the ends of the range.
  for (char letter = 'A'; letter <= 'Z'; letter++)
    if (puzzle.CanBeginWith(std::string(1, letter))) possible += letter;
  return possible;
}

}

TEST(SecretWordPuzzle, JudgesAGuess) {
  using enum DistanceStatus;
  struct {
    const char* typed;
    GuessStatus status;
    int distance;
    DistanceStatus band;
  } cases[] = {
      {"MONKEY", GuessStatus::Correct, 0, Correct},   {"monky", GuessStatus::Correct, 0, Correct},
      {"lion", GuessStatus::Valid, -2, Near},         {"panda", GuessStatus::Valid, 3, OnTheWay},
      {"fox", GuessStatus::Valid, -5, OnTheWay},      {"seal", GuessStatus::Valid, 6, Far},
      {"hippo", GuessStatus::Repeated, -3, OnTheWay}, {"donkey", GuessStatus::Invalid, -1, Unknown},
      {"fix", GuessStatus::Invalid, -1, Unknown},     {"", GuessStatus::Invalid, -1, Unknown},
  };
  // The distance is the guess's place minus the secret's: "lion" is 8 and "monkey" 10, so -2, or
  // 10 % of the list. At 15 % and 25 % a guess is on the way, at 30 % far. An invalid guess also
  // reports -1, which a real neighbour could have, so the status must be read first. "monky" is
  // corrected, while "donkey" is refused though it too is one letter off.
  for (auto [typed, status, distance, band] : cases) {
    SCOPED_TRACE(typed);
    auto puzzle = After({"hippopotamus"});
    auto result = puzzle.AttemptWord(typed);
    EXPECT_EQ(result.GuessStatus, status);
    EXPECT_EQ(result.Distance, distance);
    EXPECT_EQ(result.DistanceStatus, band);
    // "hippopotamus" was the first mistake. Only a valid wrong guess adds another; "hippo" is the
    // same word again and costs nothing.
    EXPECT_EQ(puzzle.CurrentMistakes, status == GuessStatus::Valid ? 2 : 1);
    EXPECT_EQ(puzzle.Vitoria(), status == GuessStatus::Correct);
  }
}

TEST(SecretWordPuzzle, CorrectsNoSpellingWithoutALimitOfSimilarity) {
  auto puzzle = After({});
  // Initializing again replaces the limits of a puzzle in play, here leaving the similarity unset.
  puzzle.InitPuzzle({.MaxMoves = 3});
  EXPECT_EQ(puzzle.AttemptWord("monky").GuessStatus, GuessStatus::Invalid);
}

TEST(SecretWordPuzzle, KnowsTheOtherFormsOfAWord) {
  auto puzzle = After({});
  auto& forms = puzzle.Category->PalvrasAlternativas;
  // The map leads from the other form to the listed word, so this looks it up in reverse.
  EXPECT_EQ(forms.GetAlternativas("hippopotamus"), std::vector<std::string>{"hippo"});
  EXPECT_TRUE(forms.GetAlternativas("monkey").empty());
}

TEST(SecretWordPuzzle, TheLastAttemptCanWin) {
  // Three attempts are allowed and the third is right, so the win has to be settled before the
  // limit.
  auto puzzle = After({"ant", "cat", "monkey"});
  EXPECT_TRUE(puzzle.Vitoria());
  EXPECT_THROW(puzzle.AddAnotherMove(), std::logic_error);
}

TEST(SecretWordPuzzle, WhatIsBoughtCanBeUsedWhateverTheLimitIsNow) {
  for (int limit : {3, 1}) {
    auto puzzle = After({"ant", "cat", "dog"});
    puzzle.InitPuzzle({.MaxMoves = limit, .MoreMoves = 2});
    EXPECT_THROW(puzzle.AttemptWord("eel"), std::logic_error);
    puzzle.AddAnotherMove();
    // The bought attempts come on top of the three used, 3 + 2 = 5, also when the limit is now 1.
    EXPECT_EQ(puzzle.MaximumAttempts(), 5);
    EXPECT_FALSE(puzzle.Finished);
  }
}

TEST(SecretWordPuzzle, AHigherLimitReopensALostPuzzle) {
  auto puzzle = After({"ant", "cat", "dog"});
  puzzle.InitPuzzle({.MaxMoves = 4});
  EXPECT_FALSE(puzzle.Finished);
}

TEST(SecretWordPuzzle, ARevealAlwaysTellsSomethingNew) {
  struct {
    SecretWordPuzzle puzzle;
    std::vector<std::string> prefixes;
  } cases[] = {
      {After({}), {"m", "mo"}},
      {After({"mole", "zebra"}), {"mon", "monk", "monke", "monkey"}},
      {After({"seal"}, "sea lion"), {"sea l"}},
  };
  // Letters that a guess has in common with the secret are known already: "mole" shares "mo" with
  // "monkey", so the first reveal gives "mon". "seal" shares "sea" with "sea lion", and as a space
  // alone would be no news, the reveal goes on to the l.
  for (auto& [puzzle, prefixes] : cases) {
    for (auto& prefix : prefixes) EXPECT_EQ(puzzle.PowerUpRevealLetter(), prefix);
    EXPECT_EQ(puzzle.AllLettersRevealed, prefixes.back() == puzzle.PalavraSecreta.N);
  }
}

TEST(SecretWordPuzzle, KnowsHowTheSecretCanBegin) {
  // The secret comes before "ox" but may still begin with O, so the letter of the guess itself
  // stays possible.
  EXPECT_EQ(PossibleLetters(After({"ox"})), "ABCDEFGHIJKLMNO");
  auto puzzle = After({"lion", "ant", "panda"});
  // The nearest guess on each side sets the range, so "ant" adds nothing to "lion".
  EXPECT_EQ(PossibleLetters(puzzle), "LMNOP");
  puzzle.PowerUpRevealLetter();
  EXPECT_EQ(PossibleLetters(puzzle), "M");
}

TEST(SecretWordPuzzle, KnowsTheAlphabetOfItsLanguage) {
  struct {
    const char* language;
    SecretWordValidWord guess, secret;
    const char *typed, *possible, *impossible;
    bool beginsAlike;
  } cases[] = {
      {"es", {"ñandu", "ñandú"}, {"oso", "oso"}, "ÑANDU", "Ñ", "N", false},
      {"tr", {"ıhlamur", "ıhlamur"}, {"incir", "incir"}, "IHLAMUR", "İ", "H", false},
      {"tr", {"incir", "İncir"}, {"iris", "iris"}, "İNCİR", "İ", "I", true},
      {"fr", {"ecureuil", "écureuil"}, {"elan", "élan"}, "ECUREUIL", "E", "D", true},
      {"ru", {"еж", "ёж"}, {"енот", "енот"}, "ЕЖ", "Е", "Д", true},
  };
  for (auto& [language, guess, secret, typed, possible, impossible, beginsAlike] : cases) {
    SCOPED_TRACE(typed);
    SecretWordPuzzle puzzle;
    puzzle.Language = language;
    puzzle.PalavraSecreta = secret;
    puzzle.SetupCategory(std::make_shared<SecretWordCategory>(SecretWordCategory{.Words = {guess, secret}}));
    puzzle.InitPuzzle(Limits);
    EXPECT_EQ(puzzle.ShownAs(puzzle.AttemptWord(typed).GuessNormalized), guess.W);
    EXPECT_EQ(puzzle.FirstLetterRevealed, beginsAlike);
    EXPECT_TRUE(puzzle.CanBeginWith(possible));
    EXPECT_FALSE(puzzle.CanBeginWith(impossible));
  }
}

TEST(SecretWordPuzzle, TakesTheRestOrAllOfAWordAfterRevealedLetters) {
  struct {
    const char* secret;
    int revealed;
    const char *line, *guess;
  } cases[] = {
      {"monkey", 2, "moNKEY", "monkey"}, {"monkey", 2, "moMONKEY", "monkey"}, {"monkey", 2, "moMONKY", "monkey"},
      {"monkey", 2, "moMOLE", "mole"},   {"monkey", 2, "LION", "lion"},       {"eel", 1, "eEEL", "eel"},
      {"fox", 1, "fOX", "fox"},          {"fox", 1, "fFOX", "fox"},           {"sea lion", 4, "sea lLION", "sea lion"},
  };
  // The line holds the revealed letters followed by what was typed, in capitals. "moMONKEY"
  // repeats the start and is read as "monkey", "moMOLE" is a different word, and in "sea lLION"
  // the doubled l counts once.
  for (auto [secret, revealed, line, guess] : cases) {
    auto puzzle = After({}, secret);
    for (int i = 0; i < revealed; i++) puzzle.PowerUpRevealLetter();
    EXPECT_EQ(puzzle.AttemptWord(line).Guess, guess) << line;
  }
}

}
