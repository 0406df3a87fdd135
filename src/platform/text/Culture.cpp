/*
 * Fills cultures with names, marks and date patterns from the ICU library, and changes case and
 * compares texts by their rules. Find() checks a name against the library's locales, then makes
 * the culture at its first use and keeps it for good, so its pointers stay valid. The current
 * culture is just such a pointer, and casing falls back to the invariant culture without one. The
 * collator is made later still, at the first comparison.
 */
#include "platform/text/Culture.h"

#include <unicode/coll.h>
#include <unicode/dcfmtsym.h>
#include <unicode/dtfmtsym.h>
#include <unicode/smpdtfmt.h>
#include <unicode/uchar.h>
#include <unicode/uenum.h>

#include "platform/text/Utf.h"

namespace Platform {

// Compare() is const and may run on several threads, so the flag lets just one of them make the
// rules.
struct Culture::Collation {
  std::once_flag Made;
  std::unique_ptr<icu::Collator> Rules;
};

namespace {

// Takes a copy, because findAndReplace changes the text itself.
std::string Text(icu::UnicodeString text) {
  std::string utf8;
  return text.findAndReplace(u"\u202F", u"\u00A0").toUTF8String(utf8);  // fonts lack the narrow no-break space
}

// The source must hold at least Size names, as the array alone decides how many are read.
template <std::size_t Size>
void Take(std::array<std::string, Size>& names, const icu::UnicodeString* from) {
  std::transform(from, from + Size, names.begin(), Text);
}

// The library's letters have other meanings than ours: "y" is a full year, "E" a weekday, "a" the half of the day.
std::string Pattern(icu::DateFormat* made) {
  // Takes ownership before the cast, so the format is also freed on the early return.
  std::unique_ptr<icu::DateFormat> format(made);
  auto* simple = dynamic_cast<icu::SimpleDateFormat*>(made);
  if (!simple) return {};
  icu::UnicodeString original;
  auto text = Text(simple->toPattern(original));

  std::string pattern;
  bool quoted = false;
  for (std::size_t i = 0; i < text.size(); i++) {
    // Text in quotes is copied as it stands, with its quotes, so an "a" or "y" in a literal word
    // isn't taken for a field.
    if (text[i] == '\'') quoted = !quoted;
    bool repeated = i > 0 && text[i - 1] == text[i];
    if (quoted || !std::string_view("yEa").contains(text[i])) {
      pattern += text[i];
    } else if (!repeated) {
      // The first letter of a run writes the whole replacement and the rest are skipped: "EEEE, d
      // 'de' MMMM 'de' y" becomes "dddd, d 'de' MMMM 'de' yyyy", and "h:mm a" becomes "h:mm tt".
      pattern += text[i] == 'y' ? "yyyy" : text[i] == 'a' ? "tt" : text.substr(i, 4) == "EEEE" ? "dddd" : "ddd";
    }
  }
  return pattern;
}

// Returns "pt_BR" for "pt-br", or an empty text if the language is unknown or isn't used in that country.
std::string LocaleNamed(std::string_view name) {
  // Built once and not freed, so it can still be used while the program's static objects are
  // destroyed.
  static const auto& known = *[] {
    auto* all = new std::set<std::string>;
    UErrorCode status = U_ZERO_ERROR;
    auto* list = uloc_openAvailableByType(ULOC_AVAILABLE_WITH_LEGACY_ALIASES, &status);
    while (auto* locale = uenum_next(list, nullptr, &status)) all->insert(locale);
    uenum_close(list);
    return all;
  }();

  char locale[ULOC_FULLNAME_CAPACITY];
  int read = 0;
  UErrorCode status = U_ZERO_ERROR;
  uloc_forLanguageTag(std::string(name).c_str(), locale, sizeof locale, &read, &status);
  // The library may read a tag only up to its first malformed part and still report success, so
  // the length read must match the whole name.
  return U_SUCCESS(status) && read == int(name.size()) && known.contains(locale) ? locale : "";
}

// Not owned; null until a culture is chosen.
std::atomic<const Culture*> Chosen = nullptr;

}

Culture::Culture(const std::string& localeName) : collation_(std::make_unique<Collation>()) {
  // The calendar is fixed, as some locales would otherwise give the months and years of another
  // one. An empty name borrows the English names.
  icu::Locale locale(localeName.empty() ? "en" : localeName.c_str(), nullptr, nullptr, "calendar=gregorian");
  UErrorCode status = U_ZERO_ERROR;
  icu::DateFormatSymbols dates(locale, status);
  using Names = icu::DateFormatSymbols;
  int count = 0;
  Take(Months, dates.getMonths(count, Names::STANDALONE, Names::WIDE));
  // Some languages inflect a month inside a date: Russian has "март" alone, but "марта" after a
  // day.
  Take(MonthsInDates, dates.getMonths(count, Names::FORMAT, Names::WIDE));
  Take(ShortMonths, dates.getMonths(count, Names::STANDALONE, Names::ABBREVIATED));
  // The library numbers weekdays from 1 for Sunday and leaves entry 0 empty, so the first is
  // skipped.
  Take(Days, dates.getWeekdays(count, Names::STANDALONE, Names::WIDE) + 1);
  Take(ShortDays, dates.getWeekdays(count, Names::STANDALONE, Names::ABBREVIATED) + 1);
  // The invariant culture keeps the defaults of all the fields below.
  if (localeName.empty()) return;

  Name = localeName;
  std::ranges::replace(Name, '_', '-');
  icu::UnicodeString name;
  NativeName = Text(locale.getDisplayLanguage(locale, name));
  dottedI_ = Name.starts_with("tr") || Name.starts_with("az");
  Take(HalvesOfDay, dates.getAmPmStrings(count));

  icu::DecimalFormatSymbols numbers(locale, status);
  DecimalMark = Text(numbers.getSymbol(icu::DecimalFormatSymbols::kDecimalSeparatorSymbol));
  GroupMark = Text(numbers.getSymbol(icu::DecimalFormatSymbols::kGroupingSeparatorSymbol));

  ShortDate = Pattern(icu::DateFormat::createDateInstance(icu::DateFormat::kShort, locale));
  LongDate = Pattern(icu::DateFormat::createDateInstance(icu::DateFormat::kFull, locale));
  ShortTime = Pattern(icu::DateFormat::createTimeInstance(icu::DateFormat::kShort, locale));
  LongTime = Pattern(icu::DateFormat::createTimeInstance(icu::DateFormat::kMedium, locale));
}

Culture::~Culture() = default;

const Culture& Culture::Invariant() {
  static const auto& invariant = *new Culture("");
  return invariant;
}

const Culture* Culture::Find(std::string_view name) {
  if (name.empty()) return &Invariant();
  auto locale = LocaleNamed(name);
  if (locale.empty()) return nullptr;

  static std::mutex guard;
  static auto& made = *new std::map<std::string, std::unique_ptr<const Culture>>;
  // Guards the map and the making of a culture, so two threads can't make the same one twice.
  std::lock_guard lock(guard);
  // The key is the library's spelling, so "pt-br" and "pt-BR" share one culture. If the
  // constructor throws, the entry stays null and the next call tries again.
  auto& culture = made[locale];
  if (!culture) culture.reset(new Culture(locale));
  return culture.get();
}

// Tries the language with the country, then the language alone, then the invariant culture, so
// there is a result for unknown names too.
const Culture& Culture::Of(std::string_view language, std::string_view country) {
  if (auto* both = Find(fmt::format("{}-{}", language, country))) return *both;
  auto* alone = Find(language);
  return alone ? *alone : Invariant();
}

const Culture& CasingCulture() {
  auto* chosen = Chosen.load();
  return chosen ? *chosen : Culture::Invariant();
}

void SetCurrentCulture(const Culture* culture) { Chosen = culture; }

std::string ToCultureUpper(std::string_view text) { return CasingCulture().Upper(text); }
std::string ToCultureLower(std::string_view text) { return CasingCulture().Lower(text); }

// With a dotted i, "i" pairs with "İ" and "ı" with "I". Only "i" needs a case here, because
// u_toupper already turns "ı" into "I".
char32_t Culture::Upper(char32_t letter) const { return dottedI_ && letter == U'i' ? U'İ' : u_toupper(letter); }

char32_t Culture::Lower(char32_t letter) const { return dottedI_ && letter == U'I' ? U'ı' : u_tolower(letter); }

// Works letter by letter, so the number of code points stays the same: "ß" remains "ß" and doesn't
// become "SS".
std::string Culture::Upper(std::string_view text) const {
  auto letters = ToCodePoints(text);
  for (auto& letter : letters) letter = Upper(letter);
  return ToUtf8(letters);
}

std::string Culture::Lower(std::string_view text) const {
  auto letters = ToCodePoints(text);
  for (auto& letter : letters) letter = Lower(letter);
  return ToUtf8(letters);
}

std::strong_ordering Culture::Compare(std::string_view a, std::string_view b) const {
  // If this throws, the flag stays unset and the next comparison tries again.
  std::call_once(collation_->Made, [this] {
    UErrorCode status = U_ZERO_ERROR;
    collation_->Rules.reset(icu::Collator::createInstance(icu::Locale(Name.c_str()), status));
    if (!collation_->Rules) throw std::runtime_error("The order of letters is not available.");
  });
  UErrorCode status = U_ZERO_ERROR;
  auto order = collation_->Rules->compareUTF8(a, b, status);
  // Different texts can be equal to the collator. Their bytes then decide, so only identical texts
  // compare as equal and sorting has one fixed result.
  return order != UCOL_EQUAL ? order <=> UCOL_EQUAL : a <=> b;
}

}
