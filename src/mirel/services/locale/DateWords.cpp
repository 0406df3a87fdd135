#include "mirel/services/locale/DateWords.h"

#include "mirel/services/locale/WritingCulture.h"

namespace Mirel {

std::string DateWords(DateTime date, std::string_view pattern) { return date.ToString(pattern, WritingCulture()); }

}
