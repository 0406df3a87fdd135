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

// What the ad network needs to know when an ad is requested.
struct AdUnit {
  AdType Type{};
  std::string Value;  // its id at the network
  TimeSpan Timeout;   // of one load; zero is none
  std::string Server;
  double Floor = 0;  // the least that is bid, in dollars for a thousand impressions
};

// The numbers are the network's.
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

ErrorCode ToErrorCode(int number);  // Unspecified for a number without a name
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

// All that the network has said about an ad so far.
struct AdInfo {
  // What the event leaves blank stays as it is.
  void UpdateFrom(const AdEvent&);
  std::string ToString() const;  // JSON

  std::string NetworkName, Placement, CreativeIdentifier, ReviewCreativeIdentifier;
  double Revenue = -1;  // dollars for this impression; negative while it is unknown
  std::string AdFormat, NetworkPlacement, RevenuePrecision;
  Pelto::WaterfallInfo WaterfallInfo;
  Pelto::ErrorInfo ErrorInfo;
};

// How a full-screen ad ended.
struct AdResult {
  bool FailedToShow = false;
  bool Watched = false;  // to the reward
};

}
