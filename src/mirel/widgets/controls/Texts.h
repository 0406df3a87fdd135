#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/TextController.h"
#include "platform/time/TimeSpan.h"

namespace Mirel {

// The text of a key with values in place of {0}, {1} and so on.
template <class... Values>
Words Filled(TextKey key, const Values&... values) {
  return FormatText(Words(key), values...);
}

Words GetPuzzleTimeFormatedString(TimeSpan);  // "4:37"; an hour is 60 minutes

void SetTextOrHide(TextController&, const std::string& text);  // an empty line takes no room

}
