#pragma once
#include <optional>
#include <string>
#include <type_traits>

#include "pelto/api/UriCode.h"
#include "platform/net/HttpRequest.h"

namespace Pelto {

// Each module has its own range of numbers. Calls to the server have theirs in their UriCode.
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

struct HttpSupportCode {
  StepCode Step;
  std::optional<int> HttpStatusCode;  // empty if no complete answer arrived
  std::string Error;                  // empty if there was none
  std::string Exception;              // the reason why the answer couldn't be read
  bool IsNetworkError = false;
  bool IsHttpError = false;
  TimeSpan ElapsedTime;
  RequestAbortReason AbortReason = RequestAbortReason::None;

  bool HasInternet() const { return !IsNetworkError; }
  bool HasError() const { return IsNetworkError || IsHttpError; }
};

struct ServiceSupportCode {
  template <std::convertible_to<StepCode> Step>
  ServiceSupportCode(Step step) : EndPointCode(StepCode(step).Number) {}
  ServiceSupportCode(const HttpSupportCode&);

  // Returns a code such as "1001-200-0-1": step, HTTP status, 1 for an unreadable answer, 1 if there was internet.
  std::string Code() const;

  int EndPointCode;
  bool AskedOutside = false;  // if false, there was no request and the members below mean nothing
  bool HasInternet = true;
  std::optional<int> HttpStatus;
  std::string Exception;
  RequestAbortReason AbortReason = RequestAbortReason::None;
};

}
