/*
 * Holds a length of time as one signed 64-bit count of ticks, and offers it whole, in parts or as
 * a fractional total. Whole-number sums use checked arithmetic and stop at the ends of the range.
 * Whatever passes through a double, such as FromHours or a product, goes through Rounded, which
 * does the same and refuses NaN.
 */
#pragma once
#include <chrono>
#include <compare>
#include <cstdint>
#include <limits>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>

#include "platform/text/Printable.h"

namespace Platform {

// A length of time in ticks of 100 nanoseconds. A sum that leaves the range becomes the lowest or highest value.
class TimeSpan {
public:
  static constexpr std::int64_t TicksPerSecond = 10'000'000;
  static constexpr std::int64_t TicksPerDay = 86'400 * TicksPerSecond;
  static const TimeSpan Zero, MinValue, MaxValue;

  constexpr TimeSpan() = default;
  // The long long factors widen the sum before it is multiplied; in int, 600 hours would already
  // overflow as ticks do. Parts may exceed their usual range: (0, 90, 0) is an hour and a half.
  constexpr TimeSpan(int hours, int minutes, int seconds)
      : ticks_((hours * 3600LL + minutes * 60LL + seconds) * TicksPerSecond) {}
  // Takes whole-number durations and cuts towards zero: 150 ns become 1 tick. Durations counted in
  // floating point don't match.
  template <std::integral Rep, class Period>
  constexpr TimeSpan(std::chrono::duration<Rep, Period> time)
      : ticks_(std::chrono::duration_cast<std::chrono::duration<std::int64_t, std::ratio<1, TicksPerSecond>>>(time)
                   .count()) {}

  static constexpr TimeSpan FromTicks(std::int64_t);
  static constexpr TimeSpan FromDays(double days) { return Rounded(days * TicksPerDay); }
  static constexpr TimeSpan FromHours(double hours) { return Rounded(hours * 3600 * TicksPerSecond); }
  static constexpr TimeSpan FromMinutes(double minutes) { return Rounded(minutes * 60 * TicksPerSecond); }
  static constexpr TimeSpan FromSeconds(double seconds) { return Rounded(seconds * TicksPerSecond); }
  static constexpr TimeSpan FromMilliseconds(double time) { return Rounded(time * (TicksPerSecond / 1000)); }

  // Reads "[-][d.]hh:mm:ss[.fffffff]", the form in which lengths of time are stored and sent.
  static std::optional<TimeSpan> Parse(std::string_view);
  std::string ToString() const;
  // The letters d, h, m, s and f stand for the parts below, without a sign. "hh\:mm" writes 25 hours as "01:00".
  std::string ToString(std::string_view pattern) const;

  // The parts add up to the whole length. In a negative length all parts are negative.
  constexpr int Days() const { return static_cast<int>(ticks_ / TicksPerDay); }
  // The remainder keeps the sign of the ticks, so -25 hours has -1 day and -1 hour.
  constexpr int Hours() const { return static_cast<int>(ticks_ / (3600 * TicksPerSecond) % 24); }
  constexpr int Minutes() const { return static_cast<int>(ticks_ / (60 * TicksPerSecond) % 60); }
  constexpr int Seconds() const { return static_cast<int>(ticks_ / TicksPerSecond % 60); }

  constexpr std::int64_t Ticks() const { return ticks_; }
  constexpr double TotalDays() const { return double(ticks_) / TicksPerDay; }
  constexpr double TotalHours() const { return double(ticks_) / (3600 * TicksPerSecond); }
  constexpr double TotalMinutes() const { return double(ticks_) / (60 * TicksPerSecond); }
  constexpr double TotalSeconds() const { return double(ticks_) / TicksPerSecond; }
  constexpr double TotalMilliseconds() const { return double(ticks_) / (TicksPerSecond / 1000); }

  friend constexpr TimeSpan operator+(TimeSpan, TimeSpan);
  friend constexpr TimeSpan operator-(TimeSpan, TimeSpan);
  // A double is exact up to 2^53 ticks, about 28 years; a longer time may lose single ticks, even
  // when multiplied by 1.
  friend constexpr TimeSpan operator*(TimeSpan time, double by) { return Rounded(double(time.ticks_) * by); }
  // Divides as floating point, so a zero divisor gives infinity or NaN and doesn't throw.
  friend constexpr double operator/(TimeSpan a, TimeSpan b) { return double(a.ticks_) / double(b.ticks_); }
  // Goes through the checked subtraction, so the negated MinValue is MaxValue.
  constexpr TimeSpan operator-() const { return TimeSpan() - *this; }
  constexpr TimeSpan& operator+=(TimeSpan other) { return *this = *this + other; }
  constexpr TimeSpan& operator-=(TimeSpan other) { return *this = *this - other; }
  // Defaulting this declares == as well.
  constexpr auto operator<=>(const TimeSpan&) const = default;

private:
  static constexpr TimeSpan Rounded(double ticks);

  std::int64_t ticks_ = 0;
};

constexpr TimeSpan TimeSpan::FromTicks(std::int64_t ticks) {
  TimeSpan time;
  time.ticks_ = ticks;
  return time;
}

// These are defined out here because the class must be complete before it can have constants of
// its own type.
inline constexpr TimeSpan TimeSpan::Zero;
inline constexpr TimeSpan TimeSpan::MinValue = FromTicks(std::numeric_limits<std::int64_t>::min());
inline constexpr TimeSpan TimeSpan::MaxValue = FromTicks(std::numeric_limits<std::int64_t>::max());

constexpr TimeSpan operator+(TimeSpan a, TimeSpan b) {
  std::int64_t sum = 0;
  if (!__builtin_add_overflow(a.ticks_, b.ticks_, &sum)) return TimeSpan::FromTicks(sum);
  // A sum overflows when both signs agree, so the sign of b tells which end was passed.
  return b.ticks_ < 0 ? TimeSpan::MinValue : TimeSpan::MaxValue;
}

constexpr TimeSpan operator-(TimeSpan a, TimeSpan b) {
  std::int64_t difference = 0;
  if (!__builtin_sub_overflow(a.ticks_, b.ticks_, &difference)) return TimeSpan::FromTicks(difference);
  // A difference overflows when the signs differ: with a positive b, a was negative and the result
  // fell below the range.
  return b.ticks_ > 0 ? TimeSpan::MinValue : TimeSpan::MaxValue;
}

// Rounds to the nearest tick, with halves away from zero: 2.5 gives 3 and -2.5 gives -3.
constexpr TimeSpan TimeSpan::Rounded(double ticks) {
  // NaN is the one value that differs from itself. It would pass both range tests below and make
  // the cast undefined.
  if (ticks != ticks) throw std::invalid_argument("not a length of time");
  if (ticks <= -0x1p63) return MinValue;
  // 2^63 itself doesn't fit into 64 signed bits, hence >= and not >.
  if (ticks >= 0x1p63) return MaxValue;
  auto whole = static_cast<std::int64_t>(ticks);
  double rest = ticks - double(whole);
  return FromTicks(whole + (rest >= 0.5) - (rest <= -0.5));
}

}
