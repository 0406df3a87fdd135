/*
 * Fetches the survey after a game of Consensus and posts the player's answer to it. GetSurvey
 * keeps what it fetched in ConsensusSurvey, and SendSurvey takes the id from there, so the fetch
 * has to come first and on the same service object.
 */
#include "mirel/games/consensus/ConsensusSurveyService.h"

#include "mirel/services/config/ConfigService.h"
#include "pelto/api/ApiCaller.h"
#include "platform/text/Text.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Consensus {

auto ConsensusSurveyService::GetSurvey(PuzzleType type, OriginScreen origin) -> Task<ServiceResponse<Survey>> {
  bool enabled = GetService<Config::ConfigService>().Config().Puzzle.ConsensusSurvey.Enabled;
  auto& call = Wire::MirelApiEndpoint.GetConsensusSurvey;
  if (!enabled || type != PuzzleType::Consensus || origin != OriginScreen::GamePlay)
    co_return Success(Survey(), {true, call});

  auto answer = co_await Api().Post<Wire::PlayerConsensusSurveyModel>(call);
  // A failed request returns before the assignment, so ConsensusSurvey keeps its earlier value.
  if (answer.Fail()) co_return Failure(answer);
  ConsensusSurvey = answer.Record->Survey;
  co_return Success(ConsensusSurvey, answer);
}

Task<ServiceResponse<SurveyPuzzleResult>> ConsensusSurveyService::SendSurvey(std::string text) {
  using enum SurveyPuzzleResult;
  if (IsBlank(text) || !ConsensusSurvey) co_return Success(Invalid);

  HttpData request{{"id", ConsensusSurvey->Id}, {"answer", text}};
  auto answer = co_await Api().Post(Wire::MirelApiEndpoint.AnswerConsensusSurvey, std::move(request));
  // Valid means just that the request succeeded, as the content of the response isn't looked at.
  co_return ServiceResponse<SurveyPuzzleResult>(answer.Ok() ? Valid : NetworkError, answer);
}

}
