#pragma once
#include "mirel/services/locale/PlayerLocale.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/text/Culture.h"

namespace Mirel::Locale {

// Language and country come first from the device alone, so that there are texts, and then from the server.
class LocaleService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void CreateOfflineLocale();
  Task<ServiceResponse<>> LoadOrCreatePlayerLocale();

  bool HasLocale() const { return locale_ != nullptr; }
  const PlayerLocale& Locale() const { return *locale_; }
  const Culture& GetCultureInfo() const;

  Task<ServiceResponse<std::vector<Language>>> GetLanguages() const;
  Task<ServiceResponse<std::vector<Country>>> GetCountries() const;
  void ChangeLanguage(Language);
  void ChangeCountry(Country);

private:
  std::shared_ptr<PlayerLocale> locale_;
};

}
