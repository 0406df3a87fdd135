/*
 * Reads versions of two to four numbers with dots between them: "2.10" gives 2, 10, 0, 0, but "2",
 * "2." and "1.2.3.4.5" give nothing.
 */
#include "platform/data/Version.h"

#include "platform/text/Scanner.h"

namespace Platform {

std::optional<Version> Version::Parse(std::string_view written) {
  Scanner text(written);
  Version version;
  for (std::size_t place = 0; place < version.Numbers.size(); place++) {
    auto number = text.Number(1, 9);
    if (!number) return {};
    version.Numbers[place] = *number;
    if (text.Done()) return place > 0 ? std::optional(version) : std::nullopt;
    if (!text.Skip('.')) return {};
  }
  return {};
}

}
