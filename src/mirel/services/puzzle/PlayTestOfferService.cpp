/*
 * Decides when to invite the player to a play test and when to ask for an opinion on it. Init must
 * run first, because it loads the stored offer that the other checks read. The stored counts
 * outlast a restart, while the flags for this run and for the answered survey live in memory.
 */
#include "mirel/services/puzzle/PlayTestOfferService.h"

#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/prizes/PrizeService.h"
#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"
#include "platform/text/Text.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Puzzle {

void PlayTestOfferService::Init(const Wire::PlayTestOfferModel& config) {
  config_ = config;
  offer_ = FirstOrNew<PlayTestOffer>(Documents());
  if (offer_->PuzzleType == config.PuzzleType && offer_->Iteration == config.Iteration) return;

  *offer_ = {.Id = offer_->Id, .PuzzleType = config.PuzzleType, .Iteration = config.Iteration};
  // The Id is kept, but the played flag and the showing count start again for the new invitation.
  surveyAnswered_ = false;
  SaveLater(Utils.Database, offer_);
}

bool PlayTestOfferService::ShouldShowPlayModal() const {
  if (!config_.Enabled || config_.PuzzleType == PuzzleType::Unknown) return false;
  if (offer_->PlayedOneOfferedPuzzle) return false;
  // At most one showing per run. With a total of 3, the offer can appear at stored counts 0, 1 and
  // 2, but not at 3.
  if (showedInThisRun_ || offer_->TotalTimesShowed >= config_.TotalTimesToShow) return false;
  if (!GetService<Calendar::CalendarService>().PlayedToday) return false;
  return GetService<Levels::PlayerLevelService>().CurrentPlayerLevel().value().Level >= config_.LevelToAppear;
}

void PlayTestOfferService::OnOfferShowed() {
  showedInThisRun_ = true;
  ++offer_->TotalTimesShowed;
  SaveLater(Utils.Database, offer_);
}

void PlayTestOfferService::SetPlayedOfferedPuzzle() {
  offer_->PlayedOneOfferedPuzzle = true;
  SaveLater(Utils.Database, offer_);
}

bool PlayTestOfferService::ShouldShowSurveyModal() const {
  return config_.Enabled && !surveyAnswered_ && offer_->PlayedOneOfferedPuzzle;
}

Task<ServiceResponse<PlayTestOfferSurvey>> PlayTestOfferService::SendSurvey(std::optional<bool> wantToPlay,
                                                                            std::string feedback) {
  using enum PlayTestOfferSurveyResult;
  using Response = ServiceResponse<PlayTestOfferSurvey>;
  constexpr auto call = Wire::MirelApiEndpoint.PlayTestAnswerSurvey;
  // Both answers are checked before the call, so an incomplete form causes no traffic.
  if (!wantToPlay || IsBlank(feedback)) co_return Response({Invalid}, Failure(call));

  auto answer =
      co_await Api().Post<Wire::PlayTestOfferSurveyModel>(call, {{"liked", *wantToPlay}, {"feedback", feedback}});
  // The survey isn't marked as answered here, so it can be shown and sent again.
  if (answer.Fail()) co_return Response({NetworkError}, answer);

  auto& prizes = GetService<Coins::PrizeService>();
  // A missing prize list counts as an empty one.
  prizes.SetPrizes({answer.Record->PrizesList.value_or(std::vector<Wire::PrizeModel>())});
  surveyAnswered_ = true;
  co_return Response({Valid, prizes.Prizes()}, answer);
}

}
