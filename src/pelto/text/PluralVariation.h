#pragma once
#include <string_view>

#include "pelto/Pelto.h"

namespace Pelto {

enum class PluralVariant { Unknown = 0, One = 1, Other = 2, Few = 3, Many = 4 };

std::string_view NameOf(PluralVariant);  // "one"

using PluralVariationResolver = PluralVariant (*)(int value);

// "pt-BR" follows the rule of "pt". Throws std::invalid_argument for a language without a rule.
PluralVariationResolver PluralVariationResolverFor(std::string_view languageCode);

}
