#pragma once
#include <optional>
#include <string_view>

namespace Platform {

// Reads a text from left to right. A read that doesn't match leaves the text where it is.
class Scanner {
public:
  explicit Scanner(std::string_view text) : Rest(text) {}

  bool Done() const { return Rest.empty(); }
  bool Skip(char);
  bool SkipAny(std::string_view chars);
  std::optional<int> Number(int leastDigits, int mostDigits);

  std::string_view Rest;
};

}
