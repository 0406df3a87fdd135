#pragma once
#include "platform/files/Files.h"
#include "server/http/HttpAnswer.h"

namespace Server {

// Texts and pictures that the game fetches by their address: one folder for each language, and what all of them share.
class Pages {
public:
  explicit Pages(Files folder) : Folder(std::move(folder)) {}

  HttpAnswer Get(std::string_view path) const;  // "en/privacy.html"

  // In the language, else in English, else in none.
  std::string Address(std::string_view language, std::string_view page) const;
  FileResult<std::string> Text(std::string_view language, std::string_view page) const;

  std::string Host;  // "http://127.0.0.1:8080"

private:
  std::string PathOf(std::string_view language, std::string_view page) const;

  Files Folder;
};

}
