#include "mirel/widgets/controls/Verbatim.h"

namespace Mirel {

// Each bracket is protected separately. If the whole text were protected together, a tag in it could end the
// protection.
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
