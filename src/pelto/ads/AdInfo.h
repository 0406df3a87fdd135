#pragma once
#include <string>

#include "pelto/Pelto.h"
#include "platform/time/TimeSpan.h"

namespace Platform {
struct AdEvent;
}

namespace Pelto {

enum class AdType { Inter = 1, Rwd, Banner };

std::string_view ToWaterfallString(AdType);  // "inter", "rwd", "banner"

struct AdUnit {
  AdType Type{};
  std::string Value;  // the unit's id at the network
  TimeSpan Timeout;   // the longest time for one load; zero means no limit
  std::string Server;
  double Floor = 0;  // the lowest bid, in dollars for a thousand impressions
};

// These are the network's numbers.
enum class ErrorCode {
  Unspecified = -1,
  NoFill = 204,
  AdLoadFailed = -5001,
  AdDisplayFailed = -4205,
  NetworkError = -1000,
  NetworkTimeout = -1001,
  NoNetwork = -1009,
  FullscreenAdAlreadyShowing = -23,
  FullscreenAdNotReady = -24,
  FullscreenAdAlreadyLoading = -26,
  FullscreenAdLoadWhileShowing = -27,
  DontKeepActivitiesEnabled = -5602,
  InvalidAdUnitId = -5603,
};

ErrorCode ToErrorCode(int number);  // returns Unspecified for an unknown number
std::string_view NameOf(ErrorCode);

struct ErrorInfo {
  std::string ToString() const;

  ErrorCode Code = ErrorCode::Unspecified;
  std::string Message, AdLoadFailureInfo;
};

struct WaterfallInfo {
  std::string ToString() const;

  std::string Name, TestName;
  std::int64_t LatencyMillis = -1;
};

struct AdInfo {
  // Takes over the event's values. Where the event has none, the old value stays.
  void UpdateFrom(const AdEvent&);
  std::string ToString() const;  // JSON

  std::string NetworkName, Placement, CreativeIdentifier, ReviewCreativeIdentifier;
  double Revenue = -1;  // dollars for this impression; negative while it is unknown
  std::string AdFormat, NetworkPlacement, RevenuePrecision;
  Pelto::WaterfallInfo WaterfallInfo;
  Pelto::ErrorInfo ErrorInfo;
};

struct AdResult {
  bool FailedToShow = false;
  bool Watched = false;  // the player watched the ad until the reward
};

}
