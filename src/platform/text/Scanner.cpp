/*
 * Reads by taking characters off the front of Rest, and only after a match, so a caller can try
 * one read after another.
 */
#include "platform/text/Scanner.h"

namespace Platform {

bool Scanner::Skip(char c) { return SkipAny({&c, 1}); }

bool Scanner::SkipAny(std::string_view chars) {
  if (Rest.empty() || !chars.contains(Rest.front())) return false;
  Rest.remove_prefix(1);
  return true;
}

std::optional<int> Scanner::Number(int leastDigits, int mostDigits) {
  int digits = 0, value = 0;
  // Digits beyond mostDigits stay in Rest. The limit also has to keep the value within an int.
  while (digits < mostDigits && digits < int(Rest.size()) && Rest[digits] >= '0' && Rest[digits] <= '9') {
    value = value * 10 + (Rest[digits++] - '0');
  }
  if (digits < leastDigits) return {};
  Rest.remove_prefix(digits);
  return value;
}

}
