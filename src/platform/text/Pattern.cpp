/*
 * Walks through a pattern piece by piece and asks the callback for each run of an equal character.
 * "dd/MM" asks for d twice, / once and M twice; a run the callback declines is copied.
 */
#include "platform/text/Pattern.h"

namespace Platform {

std::string FillPattern(std::string_view pattern,
                        const std::function<std::optional<std::string>(char letter, int count)>& field) {
  std::string text;
  while (!pattern.empty()) {
    char first = pattern.front();
    std::size_t length = 1;
    if (first == '\\') {
      text += pattern.substr(1, 1);
      length = 2;
    } else if (first == '\'' || first == '"') {
      // A quote that isn't closed runs to the end. The length is then one too large, and is
      // limited below.
      auto end = std::min(pattern.find(first, 1), pattern.size());
      text += pattern.substr(1, end - 1);
      length = end + 1;
    } else {
      length = std::min(pattern.find_first_not_of(first), pattern.size());
      auto filled = field(first, int(length));
      text += filled ? *filled : pattern.substr(0, length);
    }
    pattern.remove_prefix(std::min(length, pattern.size()));
  }
  return text;
}

}
