#include "server/store/Database.h"

#include <fcntl.h>
#include <unistd.h>

#include <SQLiteCpp/SQLiteCpp.h>
#include <sqlite3.h>

#include "platform/files/AtomicFile.h"
#include "platform/text/Names.h"

namespace Server {

namespace {

// A commit waits until the data are on the disk. After a completion the game deletes the puzzle's letters, so a power
// cut must not undo the completion. Deleted rows are overwritten, so that nothing of an erased player stays in the
// file.
constexpr auto Settings = R"(
  PRAGMA journal_mode = DELETE;
  PRAGMA synchronous = EXTRA;
  PRAGMA secure_delete = ON;)";

// All windows of the game write to the same file. A transaction waits this long for that of another window.
constexpr int BusyMilliseconds = 10000;

// SQLite gives its journal the same permissions as the file.
void CreateForOwnerOnly(const std::filesystem::path& file) {
  if (std::filesystem::exists(file)) return;
  if (auto error = MakeFolder(file.parent_path(), Access::OwnerOnly)) throw std::system_error(error, file.string());
  if (int created = ::open(file.c_str(), O_CREAT | O_CLOEXEC, 0600); created >= 0) ::close(created);
}

bool ComesFromDisk(const SQLite::Exception& error) {
  constexpr int codes[] = {SQLITE_FULL, SQLITE_IOERR, SQLITE_READONLY, SQLITE_CANTOPEN};
  return std::ranges::count(codes, error.getErrorCode() & 0xff) > 0;
}

ApiResponseStatus StatusOf(const SQLite::Exception& error) {
  return (error.getErrorCode() & 0xff) == SQLITE_FULL ? ApiResponseStatus::DiskFull : ApiResponseStatus::DiskClosed;
}

// The SQL function player_name(typed).
void PlayerNameInSql(sqlite3_context* context, int /*count*/, sqlite3_value** typed) {
  auto name = PlayerName(reinterpret_cast<const char*>(sqlite3_value_text(*typed)));
  sqlite3_result_text(context, name.c_str(), -1, SQLITE_TRANSIENT);
}

Cell CellOf(const SQLite::Column& column) {
  if (column.isInteger()) return std::int64_t(column.getInt64());
  return column.getString();
}

}

Database::Database(std::filesystem::path file) : file_(std::move(file)) {}

Database::~Database() = default;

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
    connection_->exec(keep ? "COMMIT" : "ROLLBACK");
  } catch (const SQLite::Exception& error) {
    connection_->tryExec("ROLLBACK");
    if (ComesFromDisk(error)) throw DiskError(error.what(), StatusOf(error));
    throw;
  } catch (...) {
    connection_->tryExec("ROLLBACK");
    throw;
  }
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
  auto connection = std::make_unique<SQLite::Database>(file_.string(), SQLite::OPEN_READWRITE, BusyMilliseconds);
  // Finds out whether the file is damaged before anything is written to it.
  auto state = connection->execAndGet("PRAGMA quick_check(1)").getString();
  if (state != "ok") throw SQLite::Exception(state, SQLITE_CORRUPT);
  connection->exec(Settings);
  connection->createFunction("player_name", 1, /*abDeterministic=*/true, nullptr, PlayerNameInSql);
  BringUpToDate(*connection);
  // Switched on last, because the changes above may replace a table to which others refer.
  connection->exec("PRAGMA foreign_keys = ON");
  connection_ = std::move(connection);
}

// Uses one transaction, because another window may change the same file at this moment.
void Database::BringUpToDate(SQLite::Database& connection) const {
  connection.exec("BEGIN IMMEDIATE");
  int version = connection.execAndGet("PRAGMA user_version").getInt();
  if (version > LatestVersion())
    throw std::runtime_error(
        fmt::format("{} was written by a newer version of the game. Nothing in it was changed. "
                    "Start the newer version, or choose another folder with --data.",
                    file_.string()));
  if (version < LatestVersion()) connection.exec(StatementsSince(version));
  connection.exec("COMMIT");
}

// Version 0 is a new file, or one of the first files, which had all tables but no number.
std::string Database::StatementsSince(int version) const {
  std::string statements = version == 0 ? tables_ : "";
  for (int next = std::max(version, 1) + 1; next <= LatestVersion(); ++next) statements += changes_.at(next) + ";";
  return statements + fmt::format("PRAGMA user_version = {}", LatestVersion());
}

void Database::Begin() {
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
