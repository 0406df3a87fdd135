#include "mirel/services/locale/DateWords.h"

#include "platform/text/Culture.h"

namespace Mirel {

static const Culture* Spoken = nullptr;

std::string DateWords(DateTime date, std::string_view pattern) {
  return date.ToString(pattern, Spoken ? *Spoken : Culture::Invariant());
}

void SetDateCulture(const Culture& culture) { Spoken = &culture; }

}
