/*
 * Finds where a line may be broken by Unicode's rules, and marks the breaks that would part a
 * number from its unit. ICU counts in UTF-16 units, but the result has one entry for each letter,
 * so positions are converted on the way. The iterator is shared by all calls, so each call sets
 * its own text before it asks for breaks.
 */
#include "platform/type/LineBreaks.h"

#include <unicode/brkiter.h>
#include <unicode/unistr.h>

#include "platform/log/Log.h"
#include "platform/text/Letters.h"
#include "platform/type/Markup.h"

namespace Platform {

namespace {

icu::BreakIterator* LineRules() {
  // Made once, on the first call. After a failure it stays null, and FindLineBreaks then leaves
  // every entry at Never.
  static std::unique_ptr<icu::BreakIterator> rules = [] {
    UErrorCode error = U_ZERO_ERROR;
    std::unique_ptr<icu::BreakIterator> made(icu::BreakIterator::createLineInstance(icu::Locale::getRoot(), error));
    if (U_FAILURE(error)) Log::Error("The rules for line breaks are missing: {}.", u_errorName(error));
    return made;
  }();
  return rules.get();
}

bool IsUnit(std::u32string_view text) {
  if (text.starts_with(Markup::SpriteLetter)) return true;
  // A unit has one to three letters: "min" counts, but "coins" doesn't.
  auto end = std::ranges::find_if_not(text, [](char32_t c) { return IsLetter(c) || c == '%' || c == U'°'; });
  return end != text.begin() && end - text.begin() <= 3;
}

// True if a space joins two parts, as in "12 min", "5 XP" or a coin and its amount.
bool BelongTogether(std::u32string_view before, std::u32string_view after) {
  if (before.size() < 2 || before.back() != ' ' || after.empty()) return false;
  char32_t last = before[before.size() - 2];
  return IsDigit(last) ? IsUnit(after) : last == Markup::SpriteLetter && IsDigit(after.front());
}

}

void FindLineBreaks(std::u32string_view text, std::vector<LineBreak>& breaks) {
  breaks.assign(text.size(), LineBreak::Never);
  auto* rules = LineRules();
  if (!rules) return;

  auto units = icu::UnicodeString::fromUTF32(reinterpret_cast<const UChar32*>(text.data()), int(text.size()));
  rules->setText(units);
  std::size_t at = 0;
  for (int from = 0, to = rules->next(); to != icu::BreakIterator::DONE; from = to, to = rules->next()) {
    // An emoji outside the basic plane takes two UTF-16 units, but adds 1 here.
    at += std::size_t(units.countChar32(from, to - from));
    // The last boundary is the end of the text, which has no entry.
    if (at >= text.size()) break;
    breaks[at] = BelongTogether(text.substr(0, at), text.substr(at)) ? LineBreak::Unwanted : LineBreak::Welcome;
  }
}

}
