#include "server/store/Database.h"

#include <SQLiteCpp/SQLiteCpp.h>
#include <sqlite3.h>

#include "platform/files/AtomicFile.h"
#include "platform/log/Log.h"
#include "server/store/StrayLogs.h"
#include "wire/api/DiskMessages.h"

namespace Server {

namespace {

// A commit waits for the disk: the game forgets a puzzle's letters when it hears that the puzzle is counted, so a power
// cut must not undo that.
constexpr auto Settings = R"(
  PRAGMA journal_mode = WAL;
  PRAGMA synchronous = FULL;
  PRAGMA secure_delete = ON;)";

constexpr int BusyMilliseconds = 5000;

// SQLite gives its log the permissions of the file.
void CreateForOwnerOnly(const std::filesystem::path& file) {
  if (std::filesystem::exists(file)) return;
  if (auto error = MakeFolder(file.parent_path(), Access::OwnerOnly)) throw std::system_error(error, file.string());
  auto created = AtomicFile(file, Access::OwnerOnly).Commit(Flush::Later);
  if (!created) throw std::system_error(created.error(), file.string());
}

// A copy may have been made as a second name of the same file, to save space. It must not change with this one.
void PartFromCopies(const std::filesystem::path& file) {
  if (!std::filesystem::exists(file) || std::filesystem::hard_link_count(file) == 1) return;
  auto content = ReadWholeFile(file);
  if (!content) return;
  AtomicFile own(file, Access::OwnerOnly);
  own.Write(*content);
  if (auto done = own.Commit(); !done)
    Log::Error("A copy of {} is the same file and changes with it: {}", file.string(), done.error().message());
}

// A damaged file is found here, before anything is written to it.
int VersionOf(const std::filesystem::path& file) {
  SQLite::Database reader(file.string(), SQLite::OPEN_READONLY, BusyMilliseconds);
  auto state = reader.execAndGet("PRAGMA quick_check(1)").getString();
  if (state != "ok") throw SQLite::Exception(state, SQLITE_CORRUPT);
  return reader.execAndGet("PRAGMA user_version").getInt();
}

bool ComesFromDisk(const SQLite::Exception& error) {
  constexpr int codes[] = {SQLITE_FULL, SQLITE_IOERR, SQLITE_READONLY, SQLITE_CANTOPEN};
  return std::ranges::count(codes, error.getErrorCode() & 0xff) > 0;
}

std::string_view MessageOf(const SQLite::Exception& error) {
  return (error.getErrorCode() & 0xff) == SQLITE_FULL ? Wire::DiskIsFull : Wire::DiskIsClosed;
}

Cell CellOf(const SQLite::Column& column) {
  if (column.isInteger()) return std::int64_t(column.getInt64());
  return column.getString();
}

}

Database::Database(std::filesystem::path file) : file_(std::move(file)) {}

// What is in the log belongs to the file that was there, and must not get into the new one.
Database::~Database() {
  if (connection_ && WasReplaced())
    sqlite3_db_config(connection_->getHandle(), SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);
}

void Database::AddTables(std::string_view statements) { tables_ += statements; }

void Database::ChangeTables(int version, std::string_view statements) {
  if (!changes_.emplace(version, statements).second)
    throw std::logic_error(fmt::format("Two changes of tables have the number {}", version));
}

void Database::Open() try {
  std::lock_guard lock(mutex_);
  if (!connection_) Connect();
} catch (const SQLite::Exception& error) {
  if (ComesFromDisk(error))
    throw std::runtime_error(
        fmt::format("Mirel can't save in {}. Make sure that the disk has room and that Mirel may write there.",
                    file_.parent_path().string()));
  throw std::runtime_error(
      fmt::format("{} can't be opened: {}. It holds the players' progress, so nothing in it was "
                  "changed. Move the whole folder of Mirel away and put your copy of it in its place, or choose "
                  "another folder with --data.",
                  file_.string(), error.what()));
}

void Database::Transact(const std::function<bool()>& work) {
  std::lock_guard lock(mutex_);
  if (!connection_) Connect();
  try {
    Begin();
    bool keep = work();
    if (keep && HasWritten()) connection_->exec(mark_);
    connection_->exec(keep ? "COMMIT" : "ROLLBACK");
  } catch (const SQLite::Exception& error) {
    connection_->tryExec("ROLLBACK");
    if (ComesFromDisk(error)) throw DiskError(error.what(), MessageOf(error));
    throw;
  } catch (...) {
    connection_->tryExec("ROLLBACK");
    throw;
  }
  if (std::exchange(mustEmptyLog_, false)) connection_->tryExec("PRAGMA wal_checkpoint(TRUNCATE)");
}

void Database::Outside(const std::function<void()>& work) {
  if (HasWritten()) throw std::logic_error("The transaction has written already");
  connection_->exec("ROLLBACK");

  mutex_.unlock();
  try {
    work();
  } catch (...) {
    mutex_.lock();
    throw;
  }
  mutex_.lock();
  Begin();
}

void Database::Connect() {
  CreateForOwnerOnly(file_);
  for (auto ending : {"", "-wal", "-shm"}) PartFromCopies(file_.string() + ending);
  RemoveStrayLogs(file_);
  int version = VersionOf(file_);
  if (version > LatestVersion())
    throw std::runtime_error(
        fmt::format("{} was written by a newer version of the game. Nothing in it was changed. "
                    "Start the newer version, or choose another folder with --data.",
                    file_.string()));

  auto connection = std::make_unique<SQLite::Database>(file_.string(), SQLite::OPEN_READWRITE, BusyMilliseconds);
  connection->exec(Settings);
  if (version < LatestVersion()) connection->exec(StatementsSince(version));
  connection->exec("PRAGMA foreign_keys = ON");  // only now, so that a change may replace a table that others refer to
  connection_ = std::move(connection);
  MarkFile();
}

// Anew each time, as a copy may have been made since the last. Only the file itself tells a copy's mark, so the log
// must be empty before and after. While another program reads the file it can't be emptied, and the old mark stays.
void Database::MarkFile() {
  auto emptyLog = [&] { return connection_->execAndGet("PRAGMA wal_checkpoint(TRUNCATE)").getInt() == 0; };
  auto markWith = [&](int mark) {
    mark_ = fmt::format("PRAGMA application_id = {}", mark);
    connection_->exec(mark_);
  };
  int old = connection_->execAndGet("PRAGMA application_id").getInt();
  markWith(emptyLog() ? int(connection_->execAndGet("SELECT random()").getInt64()) : old);
  if (!emptyLog()) return markWith(old);
  markInFile_ = ReadMark();
}

// By SQLite's own handle: whoever opens and closes the file himself takes its locks away.
std::optional<std::array<char, 4>> Database::ReadMark() const {
  sqlite3_file* file = nullptr;
  std::array<char, 4> mark{};
  sqlite3_file_control(connection_->getHandle(), nullptr, SQLITE_FCNTL_FILE_POINTER, &file);
  if (file->pMethods->xRead(file, mark.data(), int(mark.size()), MarkPlace) != SQLITE_OK) return {};
  return mark;
}

// While the game runs, somebody may put a copy back, or a program that keeps two computers alike may bring the other
// one's file. It takes the name of the open file, or is written over it.
bool Database::WasReplaced() const {
  std::error_code cannotLook;
  if (!std::filesystem::exists(file_, cannotLook)) return false;  // its folder was moved, and is still played in
  int hasMoved = 0;
  sqlite3_file_control(connection_->getHandle(), nullptr, SQLITE_FCNTL_HAS_MOVED, &hasMoved);
  return hasMoved || (markInFile_ && ReadMark() != markInFile_);
}

// The first files had no version, whatever tables they had.
std::string Database::StatementsSince(int version) const {
  std::string statements = "BEGIN IMMEDIATE;";
  if (version == 0) statements += tables_;
  for (int next = std::max(version, 1) + 1; next <= LatestVersion(); ++next) statements += changes_.at(next) + ";";
  return statements + fmt::format("PRAGMA user_version = {}; COMMIT;", LatestVersion());
}

void Database::Begin() {
  if (WasReplaced()) throw DiskError("another file has taken its place", Wire::FilesAreReplaced);
  connection_->exec("BEGIN IMMEDIATE");
  changesAtBegin_ = connection_->getTotalChanges();
}

bool Database::HasWritten() const { return connection_->getTotalChanges() != changesAtBegin_; }

Database::Result Database::Execute(const char* sql, std::initializer_list<Cell> values) {
  SQLite::Statement statement(*connection_, sql);
  int place = 0;
  for (const auto& cell : values) std::visit([&](const auto& value) { statement.bind(++place, value); }, cell);

  Result result;
  while (statement.executeStep()) {
    auto& cells = result.Rows.emplace_back();
    for (int i = 0; i < statement.getColumnCount(); ++i) cells.push_back(CellOf(statement.getColumn(i)));
  }
  result.Changes = connection_->getChanges();
  return result;
}

}
