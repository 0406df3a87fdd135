#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "pelto/text/TextService.h"

namespace Mirel::Locale {

// The texts of the game, in the player's language.
class TextService : public BaseService, public IBootable, public Pelto::TextService {
public:
  explicit TextService(const ServiceUtils&);

  ServiceResponse<> LoadStrings();
  void LoadRegionalSpelling();

  // English, for what has to be said before anybody knows the player's language.
  static void SpeakDefaultLanguage();

private:
  std::string loadedLanguage_;
};

}
