#pragma once
#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <mutex>

#include <boost/pfr/core.hpp>

#include "pelto/api/ApiResponseModel.h"
#include "server/store/Cell.h"

namespace SQLite {
class Database;
}

namespace Server {

struct DiskError : std::runtime_error {
  DiskError(const char* what, ApiResponseStatus status) : std::runtime_error(what), Status(status) {}

  ApiResponseStatus Status;
};

// Several windows of the game may have the file open. Statements run inside a transaction, and throw when they fail.
class Database {
public:
  explicit Database(std::filesystem::path file);
  ~Database();

  // Adds tables of version 1. Each statement begins with "CREATE TABLE IF NOT EXISTS".
  void AddTables(std::string_view statements);
  // Adds the statements that change a file of the version before. Versions are numbered from 2 without a gap.
  void ChangeTables(int version, std::string_view statements);

  // Creates the file, or changes it to the latest version. Throws, and changes nothing, if the file has a later one.
  void Open();

  // Transactions run one at a time, and any thread can start them. Changes are kept only if `work` returns true.
  void Transact(const std::function<bool()>& work);
  // Lets other transactions run during slow work. The present one must not have written, and what it read may change.
  void Outside(const std::function<void()>& work);

  // The values replace the "?" of the statement, in their order.
  template <class... Values>
  int Run(const char* sql, const Values&... values);  // returns the number of rows changed
  template <class T, class... Values>
  std::optional<T> Value(const char* sql, const Values&... values);  // the first column of the first row
  template <class T, class... Values>
  std::vector<T> Column(const char* sql, const Values&... values);
  template <class Row, class... Values>
  std::vector<Row> Rows(const char* sql, const Values&... values);  // `Row` has one member for each column
  template <class Row, class... Values>
  std::optional<Row> FirstRow(const char* sql, const Values&... values);

private:
  struct Result {
    std::vector<std::vector<Cell>> Rows;
    int Changes = 0;
  };

  void Connect();
  int LatestVersion() const { return int(changes_.size()) + 1; }
  void BringUpToDate(SQLite::Database&) const;
  std::string StatementsSince(int version) const;
  void Begin();
  bool HasWritten() const;
  Result Execute(const char* sql, std::initializer_list<Cell> values);

  std::filesystem::path file_;
  std::string tables_;
  std::map<int, std::string> changes_;  // the statements, by version
  std::mutex mutex_;
  std::unique_ptr<SQLite::Database> connection_;
  int changesAtBegin_ = 0;
};

template <class... Values>
int Database::Run(const char* sql, const Values&... values) {
  return Execute(sql, {ToCell(values)...}).Changes;
}

template <class T, class... Values>
std::optional<T> Database::Value(const char* sql, const Values&... values) {
  auto column = Column<T>(sql, values...);
  if (column.empty()) return {};
  return std::optional<T>(std::in_place, std::move(column.front()));
}

template <class T, class... Values>
std::vector<T> Database::Column(const char* sql, const Values&... values) {
  std::vector<T> column;
  auto result = Execute(sql, {ToCell(values)...});
  for (const auto& cells : result.Rows) column.push_back(FromCell<T>(cells.front()));
  return column;
}

template <class Row, class... Values>
std::vector<Row> Database::Rows(const char* sql, const Values&... values) {
  std::vector<Row> rows;
  auto result = Execute(sql, {ToCell(values)...});
  for (const auto& cells : result.Rows) {
    auto read = [&]<class T>(T& member, std::size_t column) { member = FromCell<T>(cells.at(column)); };
    boost::pfr::for_each_field(rows.emplace_back(), read);
  }
  return rows;
}

template <class Row, class... Values>
std::optional<Row> Database::FirstRow(const char* sql, const Values&... values) {
  auto rows = Rows<Row>(sql, values...);
  if (rows.empty()) return {};
  return std::move(rows.front());
}

}
