/*
 * Writes numbers, percentages and labels by the rules of the writing culture's language. The
 * country is left out, so it doesn't change the separators.
 */
#include "mirel/services/locale/NumberWords.h"

#include "mirel/services/locale/WritingCulture.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"
#include "platform/text/Numbers.h"

namespace Mirel {

namespace {

std::string Language() { return WritingCulture().Name.substr(0, 2); }

}

std::string NumberWords(int number) { return NumberText(number, "N0", Culture::Of(Language(), "")); }

std::string XpWords(int reached, int goal) {
  return fmt::format("{} / {} {}", NumberWords(reached), NumberWords(goal), Words(TextKey::level_xp_name));
}

std::string PercentWords(int percent) {
  auto language = Language();
  if (language == "tr") return fmt::format("%{}", percent);
  bool isSetApart = language == "de" || language == "es" || language == "fr";
  // The no-break space keeps the sign on the number's line.
  return fmt::format("{}{}%", percent, isSetApart ? "\u00A0" : "");
}

std::string Labeled(const std::string& label, const std::string& number) {
  // French also sets the colon apart, with a space that can't break the line.
  return label + (Language() == "fr" ? "\u00A0: " : ": ") + number;
}

}
