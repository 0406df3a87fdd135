#pragma once
#include "mirel/services/puzzle/PlayTestOffer.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Content.h"

namespace Mirel::Puzzle {

enum class PlayTestOfferSurveyResult { Invalid, Valid, NetworkError };

struct PlayTestOfferSurvey {
  PlayTestOfferSurveyResult Result{};
  std::vector<Wire::PrizeModel> Prizes;
};

// The invitation to try a game that isn't released yet, and the survey that follows.
class PlayTestOfferService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void Init(const Wire::PlayTestOfferModel&);  // resets the counts if the game or the iteration is new

  bool ShouldShowPlayModal() const;
  void OnOfferShowed();
  void SetPlayedOfferedPuzzle();

  Wire::PuzzleType GetPuzzleType() const { return config_.PuzzleType; }
  int GetTotalPuzzles() const { return config_.TotalPuzzles; }
  int GamesPlayed() const { return config_.TotalPuzzles - GamesLeft; }
  bool IsPlayTestCompleted() const { return GamesLeft < 1; }

  bool ShouldShowSurveyModal() const;
  void SetPuzzleAnswered() { surveyAnswered_ = true; }  // forgotten when the game ends
  // Sends nothing if the player has made no choice or written no text.
  Task<ServiceResponse<PlayTestOfferSurvey>> SendSurvey(std::optional<bool> wantToPlay, std::string feedback);

  int GamesLeft = 0;  // the number that came with the last play-test puzzle

private:
  std::shared_ptr<PlayTestOffer> offer_;
  Wire::PlayTestOfferModel config_;
  bool showedInThisRun_ = false;
  bool surveyAnswered_ = false;
};

}
