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

// The default values are those of a text that the word list lacks.
struct SecretWordAttemptResult {
  std::string Guess, GuessNormalized;
  SecretWord::DistanceStatus DistanceStatus = SecretWord::DistanceStatus::Unknown;
  int Distance = -1;  // in words of the list; negative if the guess comes before the secret word
  SecretWord::GuessPosition GuessPosition = SecretWord::GuessPosition::Invalid;
  SecretWord::GuessStatus GuessStatus = SecretWord::GuessStatus::Invalid;
};
BOOST_DESCRIBE_STRUCT(SecretWordAttemptResult, (),
                      (Guess, GuessNormalized, DistanceStatus, Distance, GuessPosition, GuessStatus))

// Each guess tells its distance from the secret word in the list. Unknown and repeated words don't count.
class SecretWordPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SecretWord.SecretWordPuzzle";
  static constexpr int InputLimit = 100;

  // These two functions are called each time the puzzle is opened, in this order.
  void SetupCategory(std::shared_ptr<const SecretWordCategory>);  // throws if the category changes
  void InitPuzzle(const Wire::SecretWordConfigModel&);

  SecretWordAttemptResult AttemptWord(std::string_view typed);  // throws if the puzzle is Finished
  void AddAnotherMove();                                        // throws unless the puzzle is lost
  // Reveals one letter more than the player knows. Returns all revealed letters.
  std::string PowerUpRevealLetter();

  std::string GetRevealedLetters() const;
  bool CanBeginWith(std::string_view letter) const;
  std::string ShownAs(const std::string& normalized) const;  // with accents, if the list has the word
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
  // Stored separately, so that it isn't written again with every guess.
  std::shared_ptr<const SecretWordCategory> Category;
  int TotalWordsInCategory = 0;

  std::vector<SecretWordAttemptResult> AttemptsResults;  // the accepted guesses, in their order
  int LowestPositive = std::numeric_limits<int>::max();  // the nearest distances on both sides of the secret word
  int LowestNegative = std::numeric_limits<int>::min();
  bool Finished = false;

  int PowerUpUsed = 0;
  int RevealedLetters = 0;
  bool FirstLetterRevealed = false, AllLettersRevealed = false, HasLetterToReveal = false;

  double MinSimilarityPercentage = 0;  // if this is 0, misspelled words aren't corrected
  bool ShowPossibleLetters = false;

private:
  SecretWordAttemptResult GetWordAttempt(const std::string& line) const;
  int IndexMeantBy(const std::string& line) const;  // returns -1 if it means no word of the list
  DistanceStatus GetDistanceStatus(int distance) const;
  void Accept(const SecretWordAttemptResult&);
  std::string GuessAt(int distance) const;  // the normalised word, or an empty text if there is none
};
BOOST_DESCRIBE_STRUCT(SecretWordPuzzle, (BasePuzzle),
                      (Tema, PalavraSecreta, IdCategoria, TotalWordsInCategory, AttemptsResults, CurrentMistakes,
                       LowestPositive, LowestNegative, Finished, PowerUpUsed, RevealedLetters, FirstLetterRevealed,
                       AllLettersRevealed, HasLetterToReveal, BaseMaximumMistakeAmount, MoreMovesValue, MoreMovesBought,
                       MinSimilarityPercentage, ShowPossibleLetters))

}
