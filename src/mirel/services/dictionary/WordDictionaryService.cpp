#include "mirel/services/dictionary/WordDictionaryService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Puzzle {

using Wire::MirelSupportCode;

namespace {

constexpr double UpdateDictionarySecondsTimeout = 3;

using Parsed = std::expected<WordDictionary, std::string>;

// The path is the same below the shipped files and below the player's.
std::string PathOf(std::string_view language) { return fmt::format("word-dictionaries/dictionary_{}.csv", language); }

// Replaces the stored text, but only if the new one can be parsed.
Parsed ParseAndStore(const Files& files, const std::string& path, const std::string& text) {
  auto dictionary = WordDictionary::Parse(text);
  if (!dictionary) return dictionary;
  if (auto written = files.WriteText(path, text); !written)
    Log::Error("The dictionary can't be stored: {}", written.error().message());
  return dictionary;
}

// Returns the stored dictionary if it is newer and not damaged. Otherwise the shipped one replaces it.
Parsed NewestLocal(const Files& files, const std::string& path, const std::string& shipped) {
  auto stored = files.ReadText(path);
  if (stored == shipped) return WordDictionary::Parse(shipped);
  if (!stored) return ParseAndStore(files, path, shipped);

  if (WordDictionary::VersionOf(*stored) > WordDictionary::VersionOf(shipped)) {
    if (auto dictionary = WordDictionary::Parse(*stored)) return dictionary;
  }
  Log::Info("The shipped dictionary replaces the stored {}.", path);
  return ParseAndStore(files, path, shipped);
}

// A dictionary is large. It is read on another thread and shared, never copied.
using SharedDictionary = std::shared_ptr<const WordDictionary>;

SharedDictionary Shared(Parsed dictionary) {
  if (dictionary) return std::make_shared<const WordDictionary>(std::move(*dictionary));
  Log::Error("A dictionary can't be read: {}", dictionary.error());
  return nullptr;
}

Task<> Timeout() { co_await RealSeconds(UpdateDictionarySecondsTimeout); }

}

Task<ServiceResponse<>> WordDictionaryService::LoadDictionary() {
  auto language = GetService<Locale::LocaleService>().Locale().Language.Code;
  if (wordDictionary_ && language == language_) co_return Success();

  auto loaded = co_await LoadLocalDictionary(language);
  if (loaded.Fail()) co_return loaded;

  auto newest = GetService<Config::ConfigService>().Config().Global.Palavra;
  if (wordDictionary_->CurrentVersion < newest.Versao)
    co_await WhenAny({DownloadUpdatedDictionary(language, newest.Url), Timeout()});
  co_return Success();
}

Task<ServiceResponse<>> WordDictionaryService::LoadLocalDictionary(std::string language) {
  // The server sends the language code, and it becomes part of a path. So only known codes are accepted.
  if (!std::ranges::count(Locale::LocalLanguages, language)) co_return Failure(MirelSupportCode::WordDictionaryGet);

  using Loaded = std::expected<SharedDictionary, MirelSupportCode>;
  auto load = [path = PathOf(language), folder = Shipped().BasePath()](const Files& files) -> Loaded {
    auto shipped = Files(folder).ReadBytes(path);
    if (!shipped) return std::unexpected(MirelSupportCode::WordDictionaryGet);
    if (auto dictionary = Shared(NewestLocal(files, path, *shipped))) return dictionary;
    return std::unexpected(MirelSupportCode::WordDictionary);
  };
  auto dictionary = co_await Disk().Run(load);
  if (!dictionary) co_return Failure(dictionary.error());

  wordDictionary_ = *dictionary;
  language_ = language;
  co_return Success();
}

Task<> WordDictionaryService::DownloadUpdatedDictionary(std::string language, std::string url) {
  auto answer = co_await Http().GetString(url, MirelSupportCode::WordDictionary);
  if (answer.Fail()) co_return;

  auto dictionary = co_await Disk().Run([path = PathOf(language), text = std::move(*answer.Data)](const Files& files) {
    return Shared(ParseAndStore(files, path, text));
  });
  if (dictionary && language == language_) wordDictionary_ = dictionary;
}

}
