/*
 * Answers requests for pages, videos and badges, and gives other code the text or the address of a
 * page. Each request path becomes a file path, for which `Serve` prefers a text set by `Rewrite`
 * to the file itself. The replacements are stored under the result of `FileOfPage`, so the readers
 * must build their key in the same way. The mutex guards this map.
 */
#include "server/content/Pages.h"

namespace Server {

namespace {

std::string_view TypeOf(std::string_view path) {
  static constexpr std::pair<std::string_view, std::string_view> types[] = {
      {".html", "text/html; charset=utf-8"},
      {".css", "text/css; charset=utf-8"},
      {".png", "image/png"},
      {".svg", "image/svg+xml"},
      {".mp4", "video/mp4"},
  };
  for (auto [ending, type] : types)
    if (path.ends_with(ending)) return type;
  // An ending that isn't listed, such as ".json", is sent as plain text.
  return "text/plain; charset=utf-8";
}

// The page "en/privacy.html" is in the folder "en/pages/", and "page.css" is in "pages/".
std::string FileOfPage(std::string_view path) {
  // Without a slash, `npos + 1` wraps to 0 and the folder part is empty, so "page.css" gives
  // "pages/page.css". For "en/privacy.html" the name starts at 3, which gives
  // "en/pages/privacy.html".
  auto name = path.find('/') + 1;
  return fmt::format("{}pages/{}", path.substr(0, name), path.substr(name));
}

HttpAnswer NotFound() { return {.Status = 404, .Body = "There is no such page", .Type = "text/plain"}; }

}

HttpAnswer Pages::GetPage(std::string_view path) const { return Serve(FileOfPage(path)); }

HttpAnswer Pages::GetVideo(std::string_view path) const {
  auto answer = Serve(fmt::format("videos/{}", path));
  auto name = path.rfind('/') + 1;
  auto afterLanguage = path.find('_', name);
  // A name without "_" has no language to replace, so its first answer stands. In
  // "Sudoku/de_Sudoku_Hard.mp4" `name` is 7 and `afterLanguage` is 9, so the second try is
  // "Sudoku/en_Sudoku_Hard.mp4".
  if (answer.Status == 200 || afterLanguage == std::string_view::npos) return answer;
  return Serve(fmt::format("videos/{}en{}", path.substr(0, name), path.substr(afterLanguage)));
}

HttpAnswer Pages::GetBadge(std::string_view path) const {
  auto slash = path.find('/');
  // Without a slash, `slash + 1` is 0 and the whole path names the badge.
  auto badge = Serve(fmt::format("badges/{}", path.substr(slash + 1)));
  if (slash == std::string_view::npos || badge.Status != 200) return badge;

  auto frame = Serve(fmt::format("badges/ranks/{}.svg", path.substr(0, slash)));
  if (frame.Status != 200) return frame;
  // Drops the frame's opening tag and the badge's closing tag, so that the frame's own "</svg>"
  // closes the joined picture. The first ">" of a frame file must therefore end its svg tag; an
  // XML declaration before it would break this.
  auto shapes = frame.Body.substr(frame.Body.find('>') + 1);
  badge.Body = badge.Body.substr(0, badge.Body.rfind("</svg>")) + shapes;
  return badge;
}

std::string Pages::Address(std::string_view language, std::string_view page) const {
  return fmt::format("{}/pages/{}", Host, PathOf(language, page));
}

FileResult<std::string> Pages::Text(std::string_view language, std::string_view page) const {
  auto file = FileOfPage(PathOf(language, page));
  if (auto text = Rewritten(file)) return *text;
  return content_.Folder.ReadText(file);
}

void Pages::Rewrite(std::string_view path, std::string text) {
  std::lock_guard lock(mutex_);
  rewritten_[FileOfPage(path)] = std::move(text);
}

// Returns a copy, because another thread may replace the text as soon as the lock is released.
std::optional<std::string> Pages::Rewritten(const std::string& file) const {
  std::lock_guard lock(mutex_);
  auto found = rewritten_.find(file);
  return found == rewritten_.end() ? std::nullopt : std::optional(found->second);
}

std::string Pages::PathOf(std::string_view language, std::string_view page) const {
  // There are two fallbacks. `LanguageWith` turns to English if the language lacks the page, and
  // if English lacks it too, the bare name remains, which `FileOfPage` maps to the shared folder.
  auto translated = fmt::format("{}/{}", content_.LanguageWith(FileOfPage(page), language), page);
  return content_.Folder.Exists(FileOfPage(translated)) ? translated : std::string(page);
}

HttpAnswer Pages::Serve(const std::string& file) const try {
  if (file.find("..") != std::string::npos) return NotFound();
  if (auto text = Rewritten(file)) return {.Body = *text, .Type = std::string(TypeOf(file))};
  // A file that can't be read and a `PathError` lead to the same 404 answer.
  auto bytes = content_.Folder.ReadBytes(file);
  if (!bytes) return NotFound();
  return {.Body = std::move(*bytes), .Type = std::string(TypeOf(file))};
} catch (const PathError&) { return NotFound(); }

}
