#pragma once
#include <optional>
#include <string>
#include <type_traits>

#include "pelto/api/UriCode.h"
#include "platform/net/HttpRequest.h"

namespace Pelto {

// Every step that can fail has a number, and every module a range of them. The calls to the server have theirs in
// their UriCode.
enum class PeltoSupportCode { Unknown = 2000, Empty, AppSettings, DatabaseMigrationService, NoContent204 };
enum class StringsFetcherSupportCode { Unknown = 3000, Strings };
enum class AnalyticsSupportCode { Unknown = 4000, TrackEvent };
enum class FacebookSupportCode { Unknown = 5000, Audit };
enum class AdsSupportCode { Unknown = 7000, WaterfallStart };
enum class DovraSupportCode { Unknown = 8000, NoContent204, CountryList, LanguageList };

struct StepCode {
  template <class Code>
    requires std::is_enum_v<Code>
  constexpr StepCode(Code code) : Number(int(code)) {}
  constexpr StepCode(const UriCode& call) : Number(call.SupportCode) {}

  int Number;
};

// What became of a request, or of a file that ships with the game.
struct HttpSupportCode {
  StepCode Step;
  std::optional<int> HttpStatusCode;  // none without a whole answer
  std::string Error;                  // empty when there was none
  std::string Exception;              // why the answer could not be read
  bool IsNetworkError = false;
  bool IsHttpError = false;
  TimeSpan ElapsedTime;
  RequestAbortReason AbortReason = RequestAbortReason::None;

  bool HasInternet() const { return !IsNetworkError; }
  bool HasError() const { return IsNetworkError || IsHttpError; }
};

// A failure as the player reads it out to support.
struct ServiceSupportCode {
  template <std::convertible_to<StepCode> Step>
  ServiceSupportCode(Step step) : EndPointCode(StepCode(step).Number) {}
  ServiceSupportCode(const HttpSupportCode&);

  // "1001-200-0-1": the step, the HTTP status, whether the answer could not be read, whether there was internet.
  std::string Code() const;

  int EndPointCode;
  bool AskedOutside = false;  // a request was made; if not, the members below mean nothing
  bool HasInternet = true;
  std::optional<int> HttpStatus;
  std::string Exception;
  RequestAbortReason AbortReason = RequestAbortReason::None;
};

}
