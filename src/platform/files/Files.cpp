/*
 * Gives access to the files below one root folder. Paths from callers go through FullPath, which
 * makes them absolute and throws PathError if they leave the root, by their text or through links.
 * Reading, writing and deleting report other failures as error codes. The text methods are the
 * byte methods with a UTF-8 step added, and writing goes through an AtomicFile that is committed
 * last.
 */
#include "platform/files/Files.h"

#include "platform/files/Wildcard.h"
#include "platform/text/Utf.h"

namespace Platform {

namespace {

using std::filesystem::path;

// Compares whole folder names: "/data/app" does not contain "/data/app-other".
bool IsWithin(const path& inner, const path& outer) { return std::ranges::mismatch(outer, inner).in1 == outer.end(); }

// A slash at the end gives a path an empty last part. IsWithin would compare it as a name, and
// "/data/x" would not lie in "/data/".
path WithoutLastSlash(const path& folder) { return folder.has_filename() ? folder : folder.parent_path(); }

// Follows the links in a path. Parts that don't exist yet stay as they are.
path Real(const path& from) {
  std::error_code error;
  auto real = std::filesystem::weakly_canonical(from, error);
  if (error) throw PathError(fmt::format("path can't be followed: {}: {}", from.string(), error.message()));
  return real;
}

FileResult<> Outcome(std::error_code error) { return error ? FileResult<>(std::unexpected(error)) : FileResult<>(); }

}

Files::Files(const path& root, Access access)
    : root_(WithoutLastSlash(std::filesystem::absolute(root).lexically_normal())),
      realRoot_(Real(root_)),
      access_(access) {}

path Files::FullPath(std::string_view given) const {
  // A path that already begins with the root is taken as it is, so results of List can be passed
  // back in.
  bool full = IsWithin(path(given), root_);
  if (!full && (given.starts_with('/') || given.starts_with('\\'))) throw PathError("path starts with / or \\");

  // Resolves ".." before the check: with the root "/data", "a/../../b" becomes "/b" and is
  // refused.
  auto result = WithoutLastSlash((full ? path(given) : root_ / given).lexically_normal());
  // The first test compares names only. The second follows links, so a link inside the root can't
  // lead elsewhere. It needs realRoot_, because the root itself may be reached through a link.
  if (!IsWithin(result, root_) || !IsWithin(Real(result), realRoot_))
    throw PathError(fmt::format("path leads out of its folder: {}", given));
  return result;
}

FileResult<std::string> Files::ReadBytes(std::string_view path) const { return ReadWholeFile(FullPath(path)); }

FileResult<std::string> Files::ReadText(std::string_view path) const {
  auto bytes = ReadBytes(path);
  if (bytes) *bytes = DecodeUtf8(*bytes);
  return bytes;
}

FileResult<> Files::WriteBytes(std::string_view path, std::string_view bytes, Flush flush) const {
  auto target = FullPath(path);
  if (auto error = MakeFolder(target.parent_path(), access_, root_.parent_path())) return std::unexpected(error);
  AtomicFile file(target, access_);
  file.Write(bytes);
  return file.Commit(flush);
}

FileResult<> Files::WriteText(std::string_view path, std::string_view text, Flush flush) const {
  // Refuses the text before anything is written, while ReadText accepts such bytes and replaces
  // them.
  if (!IsUtf8(text)) return std::unexpected(std::make_error_code(std::errc::illegal_byte_sequence));
  return WriteBytes(path, text, flush);
}

bool Files::Exists(std::string_view path) const {
  std::error_code unreadable;
  return std::filesystem::exists(FullPath(path), unreadable);
}

FileResult<> Files::Delete(std::string_view path) const {
  std::error_code error;
  // For a missing path remove_all returns 0 without an error, so the error is set here. DeleteAll
  // has no such step: a missing root counts as success there.
  if (std::filesystem::remove_all(FullPath(path), error) == 0 && !error)
    error = std::make_error_code(std::errc::no_such_file_or_directory);
  return Outcome(error);
}

FileResult<> Files::DeleteAll() const {
  std::error_code error;
  std::filesystem::remove_all(root_, error);
  return Outcome(error);
}

std::optional<std::vector<std::string>> Files::List(std::string_view folder, std::string_view pattern,
                                                    Depth depth) const {
  std::error_code error;
  auto top = FullPath(folder);
  if (!std::filesystem::is_directory(top, error)) return std::nullopt;

  std::vector<std::string> found;
  auto options = std::filesystem::directory_options::skip_permission_denied;
  for (std::filesystem::recursive_directory_iterator at(top, options, error), end; !error && at != end;
       at.increment(error)) {
    // Must stand before the `continue` below. Subfolders aren't regular files, so they would skip
    // this line and be entered.
    if (depth == Depth::Folder) at.disable_recursion_pending();
    std::error_code vanished;
    if (!at->is_regular_file(vanished) || AtomicFile::IsUnfinished(at->path())) continue;
    if (MatchesWildcard(pattern, at->path().filename().string())) found.push_back(at->path().string());
  }
  std::ranges::sort(found);
  return found;
}

}
