#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "pelto/text/TextService.h"

namespace Mirel::Locale {

class TextService : public BaseService, public IBootable, public Pelto::TextService {
public:
  explicit TextService(const ServiceUtils&);

  ServiceResponse<> LoadStrings();
  void LoadRegionalSpelling();

  // Chooses the language of messages outside a running game. They are English until the player's language is known.
  static void Speak(const std::string& languageCode);
  static const std::string& SpokenLanguage() { return spokenLanguage_; }  // the language that `Words` returns

private:
  static inline std::string spokenLanguage_ = "en";
};

}
