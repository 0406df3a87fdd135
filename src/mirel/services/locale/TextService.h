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

  // For what is said outside a running game. That is English before anybody knows the player's language.
  static void Speak(const std::string& languageCode);
  static const std::string& SpokenLanguage() { return spokenLanguage_; }  // the one of `Words`

private:
  static inline std::string spokenLanguage_ = "en";
};

}
