/*
 * Builds service results from API answers or plain HTTP requests, and sorts failures by their
 * error text.
 */
#include "pelto/service/ServiceResponse.h"

namespace Pelto {

ServiceResponse<>::ServiceResponse(const ApiResponse<>& answer)
    : Status(answer.Status()),
      Message(answer.Msg()),
      ErrorDescription(answer.SupportCode.Error),
      SupportCode(answer.SupportCode),
      ok_(answer.Ok()) {
  // These two texts replace the request's error, because IsClosed() compares ErrorDescription with
  // them.
  if (answer.Status() == ApiResponseStatus::Maintenance) ErrorDescription = "Maintenance";
  if (answer.Status() == ApiResponseStatus::MustUpdate) ErrorDescription = "MustUpdate";
}

ServiceResponse<>::ServiceResponse(const HttpSupportCode& request)
    : ErrorDescription(request.Error), SupportCode(request), ok_(!request.HasError()) {}

bool ServiceResponse<>::IsServerError() const {
  // Any HTTP status counts, since it shows that a server answered.
  return SupportCode.HttpStatus || ErrorDescription.empty() || ErrorDescription == "Request aborted" ||
         ErrorDescription == "ValidationError";
}

}
