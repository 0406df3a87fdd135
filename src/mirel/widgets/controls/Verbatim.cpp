#include "mirel/widgets/controls/Verbatim.h"

namespace Mirel {

// Each bracket is protected separately, because a tag in the text could end the protection of a whole text.
std::string Verbatim(std::string_view text) {
  std::string escaped;
  for (char sign : text) {
    if (sign == '<')
      escaped += "<noparse><</noparse>";
    else
      escaped += sign;
  }
  return escaped;
}

}
