/*
 * Asks ICU for the first day of a culture's week and falls back to Sunday.
 */
#include "platform/time/Week.h"

#include <unicode/calendar.h>

#include "platform/text/Culture.h"

namespace Platform {

DayOfWeek FirstDayOfWeek(const Culture& culture) {
  if (culture.Name.empty()) return DayOfWeek::Sunday;

  auto status = U_ZERO_ERROR;
  auto locale = icu::Locale::forLanguageTag(culture.Name, status);
  std::unique_ptr<icu::Calendar> calendar(icu::Calendar::createInstance(*icu::TimeZone::getGMT(), locale, status));
  // ICU counts from 1 for Sunday, the enum from 0.
  return U_SUCCESS(status) ? DayOfWeek(calendar->getFirstDayOfWeek(status) - UCAL_SUNDAY) : DayOfWeek::Sunday;
}

}
