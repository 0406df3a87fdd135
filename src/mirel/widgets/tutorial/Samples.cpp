/*
 * Loads the sample words for one game in the spoken language and throws if that language has no
 * file.
 */
#include "mirel/widgets/tutorial/Samples.h"

#include "mirel/services/locale/TextService.h"
#include "pelto/json/NodraConverter.h"
#include "platform/assets/Assets.h"

namespace Mirel::Tutorial {

Samples::Samples(const std::string& game) : Language(Locale::TextService::SpokenLanguage()) {
  auto file = Assets::Current().Get<std::string>(fmt::format("pelto/tutorials/samples_{}.json", Language));
  if (!file) throw std::logic_error(fmt::format("The tutorials have no samples in \"{}\".", Language));
  // The file maps games to their named lists; at throws for a game it lacks.
  lists_ = NodraConverter().ToObject<std::map<std::string, decltype(lists_)>>(*file).value().at(game);
}

}
