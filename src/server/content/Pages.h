#pragma once
#include "server/content/Content.h"
#include "server/http/HttpAnswer.h"

namespace Server {

class Pages {
public:
  explicit Pages(const Content& content) : content_(content) {}

  HttpAnswer GetPage(std::string_view path) const;  // takes "en/privacy.html" or "page.css"
  // Takes "Sudoku/de_Sudoku_Hard.mp4"; returns the English video if there is no other.
  HttpAnswer GetVideo(std::string_view path) const;
  // Takes "sudoku.svg", or "3/sudoku.svg" for the badge with the frame of the third rank.
  HttpAnswer GetBadge(std::string_view path) const;

  // If the language lacks the page, this is the address of the English page, or of the one that all languages share.
  std::string Address(std::string_view language, std::string_view page) const;
  FileResult<std::string> Text(std::string_view language, std::string_view page) const;

  // Replaces a page until the server ends; the file doesn't change.
  void Rewrite(std::string_view path, std::string text);

  std::string Host;  // such as "http://127.0.0.1:8080"

private:
  std::string PathOf(std::string_view language, std::string_view page) const;
  HttpAnswer Serve(const std::string& file) const;

  std::optional<std::string> Rewritten(const std::string& file) const;

  const Content& content_;
  mutable std::mutex mutex_;
  std::map<std::string, std::string> rewritten_;  // the new texts, by the paths of their files
};

}
