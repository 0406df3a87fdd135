/*
 * Offers the operations of Files as tasks. Each method packs its arguments into a job for `Run`,
 * which queues it in `order_`, lets another thread do the work and then hands back the result, or
 * throws the exception that the job threw.
 */
#include "platform/files/BackgroundFiles.h"

namespace Platform {

Task<FileResult<std::string>> BackgroundFiles::ReadBytes(std::string path) const {
  // The job owns its strings, since it may run after the caller's own are gone. The other methods
  // do the same.
  return Run([path = std::move(path)](const Files& files) { return files.ReadBytes(path); });
}

Task<FileResult<std::string>> BackgroundFiles::ReadText(std::string path) const {
  return Run([path = std::move(path)](const Files& files) { return files.ReadText(path); });
}

Task<FileResult<>> BackgroundFiles::WriteBytes(std::string path, std::string bytes, Flush flush) const {
  // Moving spares a second copy of the content, which can be large.
  return Run([path = std::move(path), bytes = std::move(bytes), flush](const Files& files) {
    return files.WriteBytes(path, bytes, flush);
  });
}

Task<FileResult<>> BackgroundFiles::WriteText(std::string path, std::string text, Flush flush) const {
  return Run([path = std::move(path), text = std::move(text), flush](const Files& files) {
    return files.WriteText(path, text, flush);
  });
}

Task<FileResult<>> BackgroundFiles::Delete(std::string path) const {
  return Run([path = std::move(path)](const Files& files) { return files.Delete(path); });
}

Task<FileResult<>> BackgroundFiles::DeleteAll() const {
  return Run([](const Files& files) { return files.DeleteAll(); });
}

Task<std::optional<std::vector<std::string>>> BackgroundFiles::List(std::string folder, std::string pattern,
                                                                    Depth depth) const {
  return Run([folder = std::move(folder), pattern = std::move(pattern), depth](const Files& files) {
    return files.List(folder, pattern, depth);
  });
}

}
