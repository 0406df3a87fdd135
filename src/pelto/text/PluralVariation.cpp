/*
 * Chooses the plural form of a text for a number, by the rule of a language.
 * PluralVariationResolverFor cuts the region off the language code and looks up a plain function
 * in a table; the caller then applies that function to as many numbers as it likes. NameOf turns
 * the result into its lowercase name. A language without an entry in the table causes an exception
 * instead of falling back to another rule.
 */
#include "pelto/text/PluralVariation.h"

namespace Pelto {

using enum PluralVariant;

// Zero takes the plural: 0 gives Other, 1 gives One, 2 gives Other.
static PluralVariant OnlyOneReturnsOne(int value) { return value == 1 ? One : Other; }
// Zero takes the singular here: 0 and 1 give One, 2 gives Other.
static PluralVariant ZeroAndOneReturnsOne(int value) { return value == 0 || value == 1 ? One : Other; }
// The number doesn't matter, but the parameter is needed to fit the PluralVariationResolver
// function type.
static PluralVariant OtherOnly(int) { return Other; }

// The last digit decides, except for numbers that end with 11 to 14.
static PluralVariant Russian(int value) {
  // For 121, digit is 1 and lastTwo is 21, which gives One. For 112, digit is 2 and lastTwo is 12,
  // which gives Many. In C++ the remainder of a negative number is zero or negative, so negative
  // values match neither One nor Few and give Many.
  int digit = value % 10, lastTwo = value % 100;
  // Must come before the tests of the last digit. Otherwise 11 would give One, and 12 to 14 would
  // give Few.
  if (lastTwo >= 11 && lastTwo <= 14) return Many;
  if (digit == 1) return One;
  // 22 to 24 give Few. The last digits 0 and 5 to 9 give Many, so 20 and 25 do too.
  return digit >= 2 && digit <= 4 ? Few : Many;
}

// The keys are lowercase codes without a region, and the lookup is case-sensitive. They are views
// of string literals, which live as long as the program. To support another language, add an entry
// here, with a new function if no existing rule fits.
static const std::map<std::string_view, PluralVariationResolver> Resolvers{
    {"en", OnlyOneReturnsOne},
    {"es", OnlyOneReturnsOne},
    {"it", OnlyOneReturnsOne},
    {"tr", OnlyOneReturnsOne},
    {"de", OnlyOneReturnsOne},
    {"nl", OnlyOneReturnsOne},
    {"pt", ZeroAndOneReturnsOne},
    {"fr", ZeroAndOneReturnsOne},
    {"ko", OtherOnly},
    {"ja", OtherOnly},
    {"ru", Russian},
};

PluralVariationResolver PluralVariationResolverFor(std::string_view languageCode) {
  // For "pt-BR", find returns 2 and substr keeps "pt". Without a hyphen, find returns npos and
  // substr keeps the whole code. An underscore isn't a separator, so "pt_BR" stays whole and isn't
  // found.
  auto language = languageCode.substr(0, languageCode.find('-'));
  if (auto found = Resolvers.find(language); found != Resolvers.end()) return found->second;
  throw std::invalid_argument(fmt::format("Plural variation resolver not implemented for language {}", language));
}

// The variant's number is the index into the array, so the names must stay in the order of the
// enum values: Few is 3 and gives "few". A new variant needs a name at its own position, because
// the index isn't checked. The returned view refers to a string literal and stays valid.
std::string_view NameOf(PluralVariant variant) {
  constexpr std::string_view names[] = {"unknown", "one", "other", "few", "many"};
  return names[static_cast<int>(variant)];
}

}
