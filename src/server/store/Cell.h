#pragma once
#include <string>
#include <variant>

#include "pelto/json/NodraConverter.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"
#include "server/Server.h"

namespace Server {

// One value in a table. Flags, enumerations and lengths of time are kept as numbers; records are kept as JSON.
using Cell = std::variant<std::int64_t, std::string>;

template <class T>
Cell ToCell(const T& value) {
  if constexpr (std::is_integral_v<T> || std::is_enum_v<T>)
    return std::int64_t(value);
  else if constexpr (std::same_as<T, TimeSpan>)
    return value.Ticks();
  else if constexpr (std::same_as<T, Guid> || std::same_as<T, DateTime>)
    return value.ToString();
  else if constexpr (std::same_as<T, std::string> || std::same_as<T, std::string_view>)
    return std::string(value);
  else
    return NodraConverter().ToJsonString(value);
}

// Throws an exception if the cell has another type.
template <class T>
T FromCell(const Cell& cell) {
  if constexpr (std::is_integral_v<T> || std::is_enum_v<T>)
    return T(std::get<std::int64_t>(cell));
  else if constexpr (std::same_as<T, TimeSpan>)
    return TimeSpan::FromTicks(std::get<std::int64_t>(cell));
  else if constexpr (std::same_as<T, Guid> || std::same_as<T, DateTime>)
    return T::Parse(std::get<std::string>(cell)).value();
  else if constexpr (std::same_as<T, std::string>)
    return std::get<std::string>(cell);
  else if constexpr (std::same_as<T, Json>)
    return NodraConverter::Parse(std::get<std::string>(cell)).value();
  else
    return NodraConverter().ToObject<T>(std::get<std::string>(cell)).value();
}

}
