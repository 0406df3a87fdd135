#include "mirel/services/locale/NumberWords.h"

#include "mirel/services/locale/WritingCulture.h"
#include "platform/text/Numbers.h"

namespace Mirel {

std::string NumberWords(int number) { return NumberText(number, "N0", WritingCulture()); }

std::string PercentWords(int percent) {
  auto language = WritingCulture().Name.substr(0, 2);
  if (language == "tr") return fmt::format("%{}", percent);
  bool isSetApart = language == "de" || language == "es" || language == "fr";
  return fmt::format("{}{}%", percent, isSetApart ? "\u00A0" : "");
}

}
