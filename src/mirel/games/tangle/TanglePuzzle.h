#pragma once
#include <memory>
#include <span>

#include "mirel/services/values/BasePuzzle.h"
#include "platform/text/Letters.h"

namespace Mirel::Tangle {

enum class TangleAttemptValidationState { Valid, NotInDictionary, InvalidChangedLettersAmount, MaximumAttemptReached };

// The place of the one letter in which two words differ; none if that isn't exactly one.
std::optional<int> LetterChangedIndex(const Letters& from, const Letters& to);

// The rules: from the starting word to the finishing word, one letter at a time, each step a real word. All words are
// normalized and in lower case. A move after the end is an error.
class TanglePuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Tangle.TanglePuzzle";

  void AddValidWords(std::vector<std::string>);  // those of the optimal path count in any case

  TangleAttemptValidationState AttemptWord(const Letters&);  // a refused word changes nothing
  bool ClearPreviousWord();                                  // false if there was none
  void ClearAllWords();

  // The hint reveals the optimal path up to the step after the furthest one that the player has found himself.
  bool HasNextBestTrackElementToReveal() const { return BestTrackRevealedIndex < int(OptimalPath.size()); }
  void PowerUpRevealBestTrackWord();
  std::span<const std::string> PowerUpGetBestTrackAvaliable() const;
  void PowerUpApplyBestTrackRevealed();  // in place of the player's steps

  const std::string& LastWord() const { return WordsAttempted.empty() ? StartingWord : WordsAttempted.back(); }
  int Length() const { return Letters(FinishingWord).Count(); }
  int MaximumAttempts() const { return IsDailyHard() ? int(OptimalPath.size()) : 30; }
  bool HasReachedAttemptsLimit() const { return AttemptNumber() >= MaximumAttempts(); }
  bool Finished() const { return GaveUp || Vitoria(); }
  bool OptimalSolution() const { return Vitoria() && WordsAttempted.size() <= OptimalPath.size(); }

  PuzzleType Type() const override { return PuzzleType::Tangle; }
  bool Vitoria() const override { return !GaveUp && HasPlayerInteraction() && LastWord() == FinishingWord; }
  bool HasPlayerInteraction() const override { return !WordsAttempted.empty(); }
  int AttemptNumber() const override { return int(WordsAttempted.size()); }

  std::string StartingWord, FinishingWord;
  std::vector<std::string> WordsAttempted, OptimalPath;  // both without the starting word
  int PowerUpsUsed = 0;
  int BestTrackRevealedIndex = 0;  // how many steps of the optimal path are revealed

private:
  void CheckNotFinished() const;

  std::shared_ptr<const std::vector<std::string>> validWords_;  // shared, as the puzzle is copied for every save

  BOOST_DESCRIBE_CLASS(TanglePuzzle, (BasePuzzle),
                       (StartingWord, FinishingWord, WordsAttempted, OptimalPath, PowerUpsUsed, BestTrackRevealedIndex),
                       (), ())
};

}
