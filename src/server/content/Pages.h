#pragma once
#include "server/content/Content.h"
#include "server/http/HttpAnswer.h"

namespace Server {

// The texts, pictures and videos that the game fetches by their address.
class Pages {
public:
  explicit Pages(const Content& content) : content_(content) {}

  HttpAnswer GetPage(std::string_view path) const;   // "en/privacy.html", "page.css"
  HttpAnswer GetVideo(std::string_view path) const;  // "Sudoku/de_Sudoku_Hard.mp4"; in English if there is no other
  HttpAnswer GetBadge(std::string_view path) const;  // "sudoku.svg"; "3/sudoku.svg" has the frame of the third rank

  // Of the page in the language, else in English, else of the one that all languages share.
  std::string Address(std::string_view language, std::string_view page) const;
  FileResult<std::string> Text(std::string_view language, std::string_view page) const;

  void Rewrite(std::string_view path, std::string text);  // until the server ends; the file stays as it is

  std::string Host;  // "http://127.0.0.1:8080"

private:
  std::string PathOf(std::string_view language, std::string_view page) const;
  HttpAnswer Serve(const std::string& file) const;

  std::optional<std::string> Rewritten(const std::string& file) const;

  const Content& content_;
  mutable std::mutex mutex_;
  std::map<std::string, std::string> rewritten_;  // by file
};

}
