#include "platform/files/Wildcard.h"

namespace Platform {

namespace {

// Returns the position after the character at `at`, which may have several bytes.
size_t Next(std::string_view text, size_t at) {
  do at++;
  while (at < text.size() && (text[at] & 0xC0) == 0x80);
  return at;
}

}

bool MatchesWildcard(std::string_view pattern, std::string_view name) {
  size_t p = 0, n = 0;
  size_t afterStar = std::string_view::npos, starTook = 0;
  while (n < name.size()) {
    if (p < pattern.size() && pattern[p] == '*') {
      afterStar = ++p;
      starTook = n;
    } else if (p < pattern.size() && pattern[p] == '?') {
      p++;
      n = Next(name, n);
    } else if (p < pattern.size() && pattern[p] == name[n]) {
      p++;
      n++;
    } else if (afterStar != std::string_view::npos) {  // lets the last star match one more character
      p = afterStar;
      n = starTook = Next(name, starTook);
    } else {
      return false;
    }
  }
  return pattern.find_first_not_of('*', p) == std::string_view::npos;
}

}
