#pragma once
#include <limits>

#include "mirel/games/secretword/SecretWordCategory.h"
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/SecretWord.h"

namespace Mirel::SecretWord {

using Wire::DistanceStatus;
enum class GuessStatus { Valid, Invalid, Repeated, Correct };
enum class GuessPosition { Above, Center, Below, Invalid };

// What a guess has told. The default values are those of a text that isn't in the word list.
struct SecretWordAttemptResult {
  std::string Guess, GuessNormalized;
  SecretWord::DistanceStatus DistanceStatus = SecretWord::DistanceStatus::Unknown;
  int Distance = -1;  // in places of the list; negative before the secret word
  SecretWord::GuessPosition GuessPosition = SecretWord::GuessPosition::Invalid;
  SecretWord::GuessStatus GuessStatus = SecretWord::GuessStatus::Invalid;
};
BOOST_DESCRIBE_STRUCT(SecretWordAttemptResult, (),
                      (Guess, GuessNormalized, DistanceStatus, Distance, GuessPosition, GuessStatus))

// The rules. One word of a list is secret, and each guess tells how far apart the two are in the list. Unknown and
// repeated words cost no attempt.
class SecretWordPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SecretWord.SecretWordPuzzle";
  static constexpr int InputLimit = 100;

  // Both come each time the puzzle is opened, in this order.
  void SetupCategory(std::shared_ptr<const SecretWordCategory>);  // another one than before is an error
  void InitPuzzle(const Wire::SecretWordConfigModel&);

  SecretWordAttemptResult AttemptWord(std::string_view typed);  // an error once it is Finished
  void AddAnotherMove();                                        // an error unless it is lost
  // Shows one letter more than the player knows from the nearest guesses and earlier uses. Gives all that are shown.
  std::string PowerUpRevealLetter();

  std::string GetRevealedLetters() const;
  bool CanBeginWith(std::string_view letter) const;          // as far as the player knows
  std::string ShownAs(const std::string& normalized) const;  // with its accents, if it is a word of the list
  int MaximumAttempts() const { return MaximumMistakes(); }
  bool CategoriaInitialized() const { return IdCategoria != Guid(); }
  int PalavraSecretaIndex() const { return Category->IndexOf(PalavraSecreta.N); }
  bool Victory() const { return !AttemptsResults.empty() && AttemptsResults.back().Distance == 0; }

  PuzzleType Type() const override { return PuzzleType::SecretWord; }
  bool Vitoria() const override { return !GaveUp && Victory(); }
  bool HasPlayerInteraction() const override { return AttemptNumber() > 0; }
  int AttemptNumber() const override { return int(AttemptsResults.size()); }

  static constexpr WireName WireNames[] = {{"AttemptsResults", "_attemptResults"},
                                           {"CurrentMistakes", "CurrentAttempt"},
                                           {"BaseMaximumMistakeAmount", "BaseMaximumAttemptsAmount"}};
  std::string Tema;
  SecretWordValidWord PalavraSecreta;
  Guid IdCategoria;
  std::shared_ptr<const SecretWordCategory> Category;  // a document of its own, so that a move doesn't write it again
  int TotalWordsInCategory = 0;

  std::vector<SecretWordAttemptResult> AttemptsResults;  // the accepted ones, in the order made
  int LowestPositive = std::numeric_limits<int>::max();  // the nearest distances on both sides
  int LowestNegative = std::numeric_limits<int>::min();
  bool Finished = false;

  int PowerUpUsed = 0;
  int RevealedLetters = 0;
  bool FirstLetterRevealed = false, AllLettersRevealed = false, HasLetterToReveal = false;

  double MinSimilarityPercentage = 0;  // 0: misspelt words are not corrected
  bool ShowPossibleLetters = false;

private:
  SecretWordAttemptResult GetWordAttempt(std::string text) const;
  DistanceStatus GetDistanceStatus(int distance) const;
  void Accept(const SecretWordAttemptResult&);
  std::string GuessAt(int distance) const;  // normalised; empty if there is none
};
BOOST_DESCRIBE_STRUCT(SecretWordPuzzle, (BasePuzzle),
                      (Tema, PalavraSecreta, IdCategoria, TotalWordsInCategory, AttemptsResults, CurrentMistakes,
                       LowestPositive, LowestNegative, Finished, PowerUpUsed, RevealedLetters, FirstLetterRevealed,
                       AllLettersRevealed, HasLetterToReveal, BaseMaximumMistakeAmount, MoreMovesValue, MoreMovesBought,
                       MinSimilarityPercentage, ShowPossibleLetters))

}
