/*
 * Holds the short texts of a language by name. `Of` takes them from the shared content, so each
 * language's file is read once.
 */
#include "server/content/Phrases.h"

#include "server/api/Call.h"
#include "server/content/Content.h"
#include "server/content/ContentFile.h"

namespace Server {

Phrases::Phrases(const std::filesystem::path& languageFolder) {
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    if (line.Fields.size() != 2) file.Fail(line, "a line has a name and a text");
    // If a name occurs twice, its last text wins.
    texts_[line.Fields[0]] = line.Fields[1];
  }
}

const Phrases& Phrases::Of(const Call& call) {
  return call.Content.Load<Phrases>(call.Content.LanguageWith(File, call.Language));
}

std::string Phrases::Say(const std::string& name, std::string_view detail) const {
  auto found = texts_.find(name);
  // The text from the file serves as a format string, so a literal brace in it must be doubled.
  return found == texts_.end() ? name : fmt::format(fmt::runtime(found->second), detail);
}

}
