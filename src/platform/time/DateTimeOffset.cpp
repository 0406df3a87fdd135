/*
 * Reads and writes a clock time together with its offset, leaving the parsing to WrittenMoment and
 * the patterns to DateText.
 */
#include "platform/time/DateTimeOffset.h"

#include "platform/text/Culture.h"
#include "platform/time/DatePattern.h"
#include "platform/time/TimeText.h"

namespace Platform {

std::optional<DateTimeOffset> DateTimeOffset::Parse(std::string_view text) {
  auto moment = WrittenMoment::Read(text);
  if (!moment) return {};
  return moment->Offset ? DateTimeOffset(moment->Clock, *moment->Offset) : DateTimeOffset(moment->Clock);
}

// The clock time is of unspecified kind and writes no zone itself, so the offset appears once.
std::string DateTimeOffset::ToString() const { return clockTime_.ToString() + OffsetText(offset_); }

std::string DateTimeOffset::ToString(std::string_view pattern) const { return ToString(pattern, Culture::Invariant()); }

std::string DateTimeOffset::ToString(std::string_view pattern, const Culture& culture) const {
  auto zone = OffsetText(offset_);
  auto text = DateText(clockTime_, zone, pattern, culture);
  // Tests the caller's pattern, so an explicit "G" gets no offset.
  return pattern.empty() ? text + " " + zone : text;
}

}
