/*
 * Copies the facts of an HTTP request into a support code and formats them as short text.
 */
#include "pelto/service/SupportCode.h"

namespace Pelto {

ServiceSupportCode::ServiceSupportCode(const HttpSupportCode& request)
    : EndPointCode(request.Step.Number),
      AskedOutside(true),
      HasInternet(request.HasInternet()),
      HttpStatus(request.HttpStatusCode),
      Exception(request.Exception),
      AbortReason(request.AbortReason) {}

std::string ServiceSupportCode::Code() const {
  // PeltoSupportCode::Empty, for example, is 2001 and gives "2001-empty-empty-empty".
  if (!AskedOutside) return fmt::format("{}-empty-empty-empty", EndPointCode);
  // Without a status the field stays empty, as in "1001--0-0".
  auto status = HttpStatus ? fmt::format("{:03}", *HttpStatus) : "";
  return fmt::format("{}-{}-{:d}-{:d}", EndPointCode, status, !Exception.empty(), HasInternet);
}

}
