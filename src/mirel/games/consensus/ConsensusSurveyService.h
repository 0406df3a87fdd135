#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/OriginScreen.h"
#include "pelto/service/BaseService.h"
#include "wire/Content.h"

namespace Mirel::Consensus {

enum class SurveyPuzzleResult { Invalid, Valid, NetworkError };

class ConsensusSurveyService : public BaseService {
public:
  using BaseService::BaseService;
  using Survey = std::optional<Wire::ConsensusSurveyModel>;

  // The response is Ok without a survey if the survey is switched off or the player hasn't just played Consensus.
  Task<ServiceResponse<Survey>> GetSurvey(PuzzleType, OriginScreen);
  // A blank answer is Invalid and isn't sent. The same is true for every answer if there is no survey.
  Task<ServiceResponse<SurveyPuzzleResult>> SendSurvey(std::string answer);

  Survey ConsensusSurvey;
};

}
