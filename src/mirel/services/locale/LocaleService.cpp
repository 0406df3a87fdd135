/*
 * Settles the player's language and country and tells the API of them. CreateOfflineLocale must
 * run first, because the other methods use locale_ without a check. LoadOrCreatePlayerLocale then
 * asks the server, but only while the country is missing or its name must be reloaded. Changes are
 * saved, and a new language also resets the app.
 */
#include "mirel/services/locale/LocaleService.h"

#include "pelto/app/BaseApplicationService.h"
#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"
#include "platform/text/Text.h"
#include "wire/api/DovraApiEndpoint.h"
#include "wire/api/Locale.h"

namespace Mirel::Locale {

namespace {

constexpr auto Lists = Wire::DovraApiEndpoint;

bool IsDefault(std::string_view language) { return language == LocalLanguages[0]; }

std::vector<Language> ShippedLanguages() {
  std::vector<Language> languages;
  for (auto code : LocalLanguages)
    languages.push_back({std::string(code), Culture::Of(code, "").NativeName, IsDefault(code)});
  return languages;
}

// An unknown code falls back to the default entry, so "sv" among the shipped languages gives "en".
// The result points into the list and is null if there is no default either.
template <class T>
const T* Choose(const std::vector<T>& among, const std::string& code) {
  auto found = std::ranges::find(among, code, &T::Code);
  if (found == among.end()) found = std::ranges::find(among, true, &T::Default);
  return found == among.end() ? nullptr : &*found;
}

}

void LocaleService::CreateOfflineLocale() {
  locale_ = First<PlayerLocale>(Documents());
  if (!locale_) {
    locale_ = std::make_shared<PlayerLocale>();
    // The temporary list lives until the end of this statement, so the language is copied in time.
    // The new locale is not saved yet and has no country, which makes MustUpdate true.
    locale_->Language = *Choose(ShippedLanguages(), Device().Language);
  }
  Api().SetupLanguage(locale_->Language.Code);
}

Task<ServiceResponse<>> LocaleService::LoadOrCreatePlayerLocale() {
  bool isNew = locale_->MustUpdate();
  if (!isNew && !locale_->MustReloadCountry) {
    Api().SetupCountry(locale_->Country->Code);
    co_return ServiceResponse<>(true, Lists.LanguageList);
  }

  auto languages = co_await GetLanguages();
  // A player with a country keeps the saved language. Only a new one gets the device's.
  const auto* language = isNew ? Choose(languages.Data, Device().Language) : &locale_->Language;
  if (languages.Fail() || !language) co_return Failure(languages);
  if (isNew) locale_->SetLanguage(*language);
  Api().SetupLanguage(locale_->Language.Code);

  // The countries are requested after SetupLanguage, since their names must be in the new
  // language.
  auto countries = co_await GetCountries();
  if (countries.Fail()) co_return Failure(countries);
  // The list ends with a default country, so Choose finds one even for an unknown code.
  locale_->SetCountry(*Choose(countries.Data, isNew ? Device().Country : locale_->Country->Code));
  Api().SetupCountry(locale_->Country->Code);
  SaveLater(Utils.Database, locale_);
  co_return countries;
}

Task<ServiceResponse<std::vector<Language>>> LocaleService::GetLanguages() const {
  auto answer = co_await Api().Post<Wire::LanguagesList>(Lists.LanguageList, {}, WithToken::No);
  if (answer.Fail()) co_return Failure(answer);

  std::vector<Language> languages;  // both the game and the server have them
  // This loop keeps the order of LocalLanguages, whatever the order of the server.
  for (auto code : LocalLanguages) {
    auto found = std::ranges::find(answer.Record->Languages, code, &Wire::Language::Code);
    if (found == answer.Record->Languages.end()) continue;
    if (IsBlank(found->Name))
      Log::Error("The server's language {} has no name", code);
    else
      languages.push_back({found->Code, found->Name, IsDefault(code)});
  }
  co_return Success(languages, answer);
}

Task<ServiceResponse<std::vector<Country>>> LocaleService::GetCountries() const {
  auto answer = co_await Api().Post<Wire::CountriesList>(Lists.CountryList, {}, WithToken::No);
  if (answer.Fail()) co_return Failure(answer);

  std::vector<Country> countries;
  for (const auto& [code, name] : answer.Record->Countries) {
    if (code.size() == 2)
      countries.push_back({code, name});
    else
      Log::Error("The server's country \"{}\" has no code of two letters", code);
  }
  countries.push_back({.Default = true});  // for players who choose no country
  co_return Success(countries, answer);
}

void LocaleService::ChangeLanguage(Language language) {
  // This marks the country for reloading. The mark is saved too, so the next
  // LoadOrCreatePlayerLocale fetches the name again.
  locale_->SetLanguage(std::move(language));
  SaveLater(Utils.Database, locale_);
  GetService<BaseApplicationService>().ResetApp();
}

void LocaleService::ChangeCountry(Country country) {
  locale_->SetCountry(std::move(country));
  Api().SetupCountry(locale_->Country->Code);
  SaveLater(Utils.Database, locale_);
}

const Culture& LocaleService::GetCultureInfo() const {
  // Before the country is known, the language alone decides.
  return Culture::Of(locale_->Language.Code, locale_->Country ? locale_->Country->Code : "");
}

}
