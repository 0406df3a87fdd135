#pragma once
#include <filesystem>
#include <stdexcept>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server {

// A mistake in a file that ships with the server. The message reads "en/clues/4.txt:17: what is wrong".
struct ContentError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// Each line is a record with "|" between its fields. Empty lines and lines that start with "//" are skipped.
class ContentFile {
public:
  struct Line {
    int Number = 0;                   // the first line is 1
    std::vector<std::string> Fields;  // at least one field; the blanks around the fields are removed
  };

  explicit ContentFile(std::filesystem::path);

  // Returns the items of a list within a field. The blanks around the items are removed.
  static std::vector<std::string_view> Split(std::string_view, char separator);

  [[noreturn]] void Fail(const Line&, std::string_view mistake) const;

  std::vector<Line> Lines;

private:
  std::filesystem::path path_;
};

}
