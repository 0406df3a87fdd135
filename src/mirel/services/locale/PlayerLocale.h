#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Locale {

// A player who speaks none of these languages gets the first.
inline constexpr std::string_view LocalLanguages[] = {"en", "pt", "de", "es", "it", "fr", "nl", "ru", "tr"};

struct Language {
  std::string Code;
  std::string Name;  // in the language itself, such as "Deutsch"
  bool Default = false;
};
BOOST_DESCRIBE_STRUCT(Language, (), (Code, Name, Default))

struct Country {
  std::string Code;  // empty for players who have chosen no country
  std::string Name;
  bool Default = false;
};
BOOST_DESCRIBE_STRUCT(Country, (), (Code, Name, Default))

struct PlayerLocale {
  static constexpr std::string_view StoreName = "Tav.Pelto.Dovra.Domain.Locale";

  bool MustUpdate() const { return !Country; }
  void SetLanguage(Locale::Language);  // the country's name must then be fetched again, in the new language
  void SetCountry(Locale::Country);

  Guid Id = Guid::Random();
  Locale::Language Language;
  std::optional<Locale::Country> Country;
  bool MustReloadCountry = false;
};
BOOST_DESCRIBE_STRUCT(PlayerLocale, (), (Id, Language, Country, MustReloadCountry))

}
