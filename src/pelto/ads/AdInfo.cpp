/*
 * Holds what is known about an ad and fills it in piece by piece from the network's events.
 * UpdateFrom merges each event into the values gathered so far, and the conversion functions
 * translate ad types and error numbers for analytics and logs. ErrorNames serves both directions
 * of the error lookup, from number to code and from code to name.
 */
#include "pelto/ads/AdInfo.h"

#include "pelto/json/NodraConverter.h"
#include "platform/device/AdMediation.h"
#include "platform/text/Text.h"

namespace Pelto {

// Boost.Describe knows only the members listed here, so a new field must be added to its list
// before the JSON conversion can find it.
BOOST_DESCRIBE_STRUCT(ErrorInfo, (), (Code, Message, AdLoadFailureInfo))
BOOST_DESCRIBE_STRUCT(WaterfallInfo, (), (Name, TestName, LatencyMillis))
BOOST_DESCRIBE_STRUCT(AdInfo, (),
                      (NetworkName, Placement, CreativeIdentifier, ReviewCreativeIdentifier, Revenue, AdFormat,
                       NetworkPlacement, RevenuePrecision, WaterfallInfo, ErrorInfo))

namespace {

using enum ErrorCode;
// A code that is missing here is treated as unknown, even if the enum declares it: ToErrorCode
// then returns Unspecified for its number.
constexpr std::pair<ErrorCode, std::string_view> ErrorNames[] = {
    {NoFill, "NoFill"},
    {AdLoadFailed, "AdLoadFailed"},
    {AdDisplayFailed, "AdDisplayFailed"},
    {NetworkError, "NetworkError"},
    {NetworkTimeout, "NetworkTimeout"},
    {NoNetwork, "NoNetwork"},
    {FullscreenAdAlreadyShowing, "FullscreenAdAlreadyShowing"},
    {FullscreenAdNotReady, "FullscreenAdNotReady"},
    {FullscreenAdAlreadyLoading, "FullscreenAdAlreadyLoading"},
    {FullscreenAdLoadWhileShowing, "FullscreenAdLoadWhileShowing"},
    {DontKeepActivitiesEnabled, "DontKeepActivitiesEnabled"},
    {InvalidAdUnitId, "InvalidAdUnitId"},
};

// A blank text never erases a known one, since an event may carry only some of the values.
void Take(std::string& known, const std::string& told) {
  if (!IsBlank(told)) known = told;
}

}

std::string_view ToWaterfallString(AdType type) {
  // AdType starts at 1, so the first word covers the zero of a default AdUnit. The order must
  // follow the enum.
  constexpr std::string_view words[] = {"unknown", "inter", "rwd", "banner"};
  return words[int(type)];
}

// For example, 204 gives NoFill, while 205 isn't in the table and gives Unspecified.
ErrorCode ToErrorCode(int number) {
  for (auto [code, name] : ErrorNames)
    if (int(code) == number) return code;
  return Unspecified;
}

std::string_view NameOf(ErrorCode wanted) {
  for (auto [code, name] : ErrorNames)
    if (code == wanted) return name;
  return "Unspecified";
}

std::string ErrorInfo::ToString() const {
  return fmt::format("ErrorInfo: {{Code: {} {}, Message: {}, AdLoadFailureInfo: {}}}", int(Code), NameOf(Code), Message,
                     AdLoadFailureInfo);
}

std::string WaterfallInfo::ToString() const {
  return fmt::format("WaterfallInfo: {{Name: {}, TestName: {}, LatencyMillis: {}ms}}", Name, TestName, LatencyMillis);
}

std::string AdInfo::ToString() const { return NodraConverter().ToJsonString(*this); }

void AdInfo::UpdateFrom(const AdEvent& event) {
  Take(NetworkName, event.NetworkName);
  Take(CreativeIdentifier, event.CreativeIdentifier);
  Take(ReviewCreativeIdentifier, event.ReviewCreativeIdentifier);
  Take(Placement, event.Placement);
  Take(NetworkPlacement, event.NetworkPlacement);
  Take(AdFormat, event.FormatName);
  Take(RevenuePrecision, event.RevenuePrecision);
  // The check for finite values is needed because infinity would pass the comparison with zero. A
  // negative amount means unknown and leaves the old revenue in place.
  if (std::isfinite(event.Revenue) && event.Revenue >= 0) Revenue = event.Revenue;

  Take(WaterfallInfo.Name, event.WaterfallName);
  Take(WaterfallInfo.TestName, event.WaterfallTestName);
  if (event.LatencyMillis >= 0) WaterfallInfo.LatencyMillis = event.LatencyMillis;

  // Other kinds of event leave the error fields alone. For a failure the code is always replaced,
  // if need be by Unspecified, while blank texts keep their old values.
  if (event.What != AdEvent::Kind::LoadFailed && event.What != AdEvent::Kind::DisplayFailed) return;
  ErrorInfo.Code = ToErrorCode(event.ErrorCode);
  Take(ErrorInfo.Message, event.ErrorMessage);
  Take(ErrorInfo.AdLoadFailureInfo, event.AdLoadFailureInfo);
}

}
