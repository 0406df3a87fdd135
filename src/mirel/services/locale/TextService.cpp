/*
 * Connects Words::Translate with the texts of the chosen language. Speak works without any
 * service, LoadStrings needs a locale, and LoadRegionalSpelling also needs its country. They share
 * spokenLanguage_, which shows whether the texts must be loaded again.
 */
#include "mirel/services/locale/TextService.h"

#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/locale/WritingCulture.h"
#include "pelto/ui/Words.h"
#include "platform/assets/Assets.h"
#include "platform/object/Ref.h"
#include "platform/text/Culture.h"

namespace Mirel::Locale {

namespace {

std::optional<std::string> ShippedText(const std::string& path) {
  auto text = Assets::Current().Get<std::string>("pelto/" + path);
  return text ? std::optional(*text) : std::nullopt;
}

}

TextService::TextService(const ServiceUtils& utils) : BaseService(utils), Pelto::TextService(ShippedText) {}

void TextService::Speak(const std::string& languageCode) {
  auto texts = std::make_shared<Pelto::TextService>(ShippedText);
  texts->LoadStrings(languageCode);
  spokenLanguage_ = languageCode;
  SetCurrentCulture(Culture::Find(languageCode));
  SetWritingCulture(Culture::Of(languageCode, ""));
  // The function shares ownership of the texts, so they live until Translate is replaced.
  Words::Translate = [texts](TextKey key) { return texts->GetString(key); };
}

ServiceResponse<> TextService::LoadStrings() {
  constexpr auto step = StringsFetcherSupportCode::Strings;
  spokenLanguage_ = GetService<LocaleService>().Locale().Language.Code;
  // Returning here leaves the former Translate in place.
  if (!Pelto::TextService::LoadStrings(spokenLanguage_))
    return StreamingAssetsReader::Outcome(step, std::make_error_code(std::errc::no_such_file_or_directory));

  // Words may be asked for after this service is gone, and then the key's name stands in.
  Words::Translate = [self = Ref(*this)](TextKey key) { return self ? self->GetString(key) : NameOf(key); };
  return StreamingAssetsReader::Outcome(step);
}

void TextService::LoadRegionalSpelling() {
  auto& locale = GetService<LocaleService>().Locale();
  // The server may have chosen another language than the device's. If its texts can't be read, the present ones stay.
  if (locale.Language.Code != spokenLanguage_) (void)LoadStrings();
  SetWritingCulture(GetService<LocaleService>().GetCultureInfo());

  // value() throws if no country is set, while a country with an empty code is allowed and gets no
  // regional spelling.
  auto& country = locale.Country.value().Code;
  if (!country.empty()) Pelto::TextService::LoadRegionalSpelling(country, locale.Language.Code);
}

}
