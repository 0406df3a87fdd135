#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Locale {

// The languages that the game speaks. Whoever speaks none of them gets the first.
inline constexpr std::string_view LocalLanguages[] = {"en", "pt", "de", "es", "it", "fr", "nl", "ru", "tr"};

struct Language {
  std::string Code;
  std::string Name;  // what it calls itself
  bool Default = false;
};
BOOST_DESCRIBE_STRUCT(Language, (), (Code, Name, Default))

struct Country {
  std::string Code;  // empty for players who name none
  std::string Name;
  bool Default = false;
};
BOOST_DESCRIBE_STRUCT(Country, (), (Code, Name, Default))

// In which language the player plays, and for which country.
struct PlayerLocale {
  static constexpr std::string_view StoreName = "Tav.Pelto.Dovra.Domain.Locale";

  bool MustUpdate() const { return !Country; }
  void SetLanguage(Locale::Language);  // the country's name has to be fetched again, in that language
  void SetCountry(Locale::Country);

  Guid Id = Guid::Random();
  Locale::Language Language;
  std::optional<Locale::Country> Country;
  bool MustReloadCountry = false;
};
BOOST_DESCRIBE_STRUCT(PlayerLocale, (), (Id, Language, Country, MustReloadCountry))

}
