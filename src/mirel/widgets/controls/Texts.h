#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/TextController.h"
#include "platform/time/TimeSpan.h"

namespace Mirel {

// The values replace {0}, {1} and so on.
template <class... Values>
Words Filled(TextKey key, const Values&... values) {
  return FormatText(Words(key), values...);
}

Words GetPuzzleTimeFormatedString(TimeSpan);  // such as "4:37"; an hour is "60:00"

void SetTextOrHide(TextController&, const std::string& text);  // an empty text takes no room

}
