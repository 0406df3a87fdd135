#include "pelto/cache/FileCacheService.h"

#include "platform/log/Log.h"
#include "platform/text/Numbers.h"
#include "platform/time/WallClock.h"

namespace Pelto {

namespace {

constexpr std::string_view CacheFolder = "cache/files";
// A file with this ending stores when the file without it was last used.
constexpr std::string_view CacheSufix = "-cache";
constexpr double ExpirationTime = 30;  // days

std::string DataFile(std::string_view key) { return fmt::format("{}/{}", CacheFolder, key); }
std::string TimeFile(std::string_view key) { return DataFile(key) + std::string(CacheSufix); }

std::string CurrentTime() { return std::to_string(WallClock::UtcNow().Ticks()); }

void Check(const auto& result, std::string_view file) {
  if (!result) Log::Warning("The cache can't use {}: {}", file, result.error().message());
}

// A file counts as old if the time of its last use can't be read.
bool IsOld(const Files& files, const std::string& timeFile) {
  auto text = files.ReadText(timeFile);
  Check(text, timeFile);
  auto used = text ? ReadNumber<std::int64_t>(*text) : std::nullopt;
  return !used || DateTime::FromTicks(*used) < WallClock::UtcNow().AddDays(-ExpirationTime);
}

void Delete(const Files& files, const std::string& key) {
  for (const auto& file : {DataFile(key), TimeFile(key)})
    if (files.Exists(file)) Check(files.Delete(file), file);
}

void ClearOldFiles(const Files& files) {
  for (const auto& timeFile : files.List(CacheFolder, "*-cache").value_or(std::vector<std::string>())) {
    auto name = std::filesystem::path(timeFile).filename().string();
    if (IsOld(files, timeFile)) Delete(files, name.substr(0, name.size() - CacheSufix.size()));
  }
}

}

Task<> FileCacheService::Init() {
  co_await Disk().Run(ClearOldFiles);
  initialized_ = true;
}

bool FileCacheService::Exists(const std::string& key) const { return Disk().Now().Exists(DataFile(key)); }

Task<std::optional<std::string>> FileCacheService::Get(std::string key) const {
  CheckInitialized();
  co_return co_await Disk().Run([key](const Files& files) -> std::optional<std::string> {
    if (!files.Exists(DataFile(key))) return {};
    auto data = files.ReadBytes(DataFile(key));
    Check(data, DataFile(key));
    if (!data) return {};
    Check(files.WriteText(TimeFile(key), CurrentTime(), Flush::Later), TimeFile(key));
    return std::move(*data);
  });
}

Task<> FileCacheService::Set(std::string key, std::string data) const {
  CheckInitialized();
  co_await Disk().Run([key, data](const Files& files) {
    Check(files.WriteBytes(DataFile(key), data, Flush::Later), DataFile(key));
    Check(files.WriteText(TimeFile(key), CurrentTime(), Flush::Later), TimeFile(key));
  });
}

Task<> FileCacheService::Remove(std::string key) const {
  CheckInitialized();
  co_await Disk().Run([key](const Files& files) { Delete(files, key); });
}

void FileCacheService::Clear() const {
  const auto& files = Disk().Now();
  if (files.Exists(CacheFolder)) Check(files.Delete(CacheFolder), CacheFolder);
}

void FileCacheService::CheckInitialized() const {
  if (!initialized_) throw std::logic_error("Not initialized.");
}

}
