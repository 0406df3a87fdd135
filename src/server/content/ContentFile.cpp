/*
 * Reads a content file into numbered records and reports mistakes with the path and the line.
 * `Split` does both cuts, first at the line ends and then at "|".
 */
#include "server/content/ContentFile.h"

#include "platform/files/AtomicFile.h"

namespace Server {

namespace {

std::string_view Trimmed(std::string_view text) {
  auto first = text.find_first_not_of(" \t\r");
  if (first == std::string_view::npos) return {};
  return text.substr(first, text.find_last_not_of(" \t\r") + 1 - first);
}

}

std::vector<std::string_view> ContentFile::Split(std::string_view text, char separator) {
  std::vector<std::string_view> parts;
  for (auto end = text.find(separator); end != std::string_view::npos; end = text.find(separator)) {
    parts.push_back(Trimmed(text.substr(0, end)));
    text.remove_prefix(end + 1);
  }
  // What follows the last separator is an item too: "a|" gives "a" and an empty item, and an empty
  // text gives one empty item.
  parts.push_back(Trimmed(text));
  return parts;
}

ContentFile::ContentFile(std::filesystem::path path) : path_(std::move(path)) {
  auto text = ReadWholeFile(path_);
  if (!text) throw ContentError(fmt::format("{}: {}", path_.string(), text.error().message()));

  int number = 0;
  for (auto record : Split(*text, '\n')) {
    // Skipped lines count as well, so the number matches the line in an editor.
    ++number;
    if (record.empty() || record.starts_with("//")) continue;
    auto fields = Split(record, '|');
    // The fields are views into `text`, which ends with the constructor, so the record keeps
    // copies.
    const auto& line = Lines.emplace_back(number, std::vector<std::string>(fields.begin(), fields.end()));
    if (std::ranges::any_of(fields, &std::string_view::empty)) Fail(line, "a field is empty");
  }
}

void ContentFile::Fail(const Line& line, std::string_view mistake) const {
  throw ContentError(fmt::format("{}:{}: {}", path_.string(), line.Number, mistake));
}

}
