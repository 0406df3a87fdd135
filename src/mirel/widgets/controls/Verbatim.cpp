#include "mirel/widgets/controls/Verbatim.h"

namespace Mirel {

// Each bracket is fenced in by itself. One fence around the whole could be closed by the text.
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
