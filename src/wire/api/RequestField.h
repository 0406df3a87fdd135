#pragma once
#include <string_view>

// The members that every request carries besides its own. All of them are texts, numbers too.
namespace Wire::RequestField {

inline constexpr std::string_view Token = "token";  // but for the calls that need no account
inline constexpr std::string_view Language = "lang";
inline constexpr std::string_view Country = "country";  // empty if the player named none
inline constexpr std::string_view AppVersion = "appVersion";
inline constexpr std::string_view BuildNumber = "buildNumber";
inline constexpr std::string_view DeviceType = "deviceType";

}
