/*
 * Serves files from one folder and picks the variant of a page that fits a language. `Address` and
 * `Text` both go through `PathOf`, so a link and a text read directly come from the same file.
 * `Get` takes its path as it is and doesn't fall back to English.
 */
#include "server/http/Pages.h"

namespace Server {

namespace {

std::string_view TypeOf(std::string_view path) {
  static constexpr std::pair<std::string_view, std::string_view> types[] = {
      {".html", "text/html; charset=utf-8"},
      {".png", "image/png"},
      {".svg", "image/svg+xml"},
      {".mp4", "video/mp4"},
  };
  for (auto [ending, type] : types)
    if (path.ends_with(ending)) return type;
  return "text/plain; charset=utf-8";
}

bool IsLanguage(std::string_view code) {
  return code.size() == 2 && std::ranges::all_of(code, [](char letter) { return letter >= 'a' && letter <= 'z'; });
}

}

// A path that ends in a `PathError` gets the same 404 as a missing file.
HttpAnswer Pages::Get(std::string_view path) const try {
  auto bytes = Folder.ReadBytes(path);
  if (!bytes) return {.Status = 404, .Body = "There is no such page", .Type = "text/plain"};
  return {.Body = std::move(*bytes), .Type = std::string(TypeOf(path))};
} catch (const PathError&) { return {.Status = 404, .Body = "There is no such page", .Type = "text/plain"}; }

std::string Pages::Address(std::string_view language, std::string_view page) const {
  return fmt::format("{}/pages/{}", Host, PathOf(language, page));
}

FileResult<std::string> Pages::Text(std::string_view language, std::string_view page) const {
  return Folder.ReadText(PathOf(language, page));
}

std::string Pages::PathOf(std::string_view language, std::string_view page) const {
  // For "pt" this tries "pt/page", then "en/page". A code such as "pt-BR" isn't two small letters
  // and starts with "en". If neither file exists, the bare page name is returned unchecked.
  for (auto folder : {IsLanguage(language) ? language : "en", std::string_view("en")})
    if (auto path = fmt::format("{}/{}", folder, page); Folder.Exists(path)) return path;
  return std::string(page);
}

}
