/*
 * Compares saving one board of 200 letters through a database session with writing 20,000 bytes to
 * a plain file and flushing it. Both work in the same temporary folder and remove it at the end,
 * so neither may count on finding it there. They report real time, because a thread that waits for
 * the disk uses hardly any processor time.
 */
#include <benchmark/benchmark.h>
#include <fcntl.h>
#include <unistd.h>

#include "pelto/database/Database.h"

namespace Pelto {

// As much as a crossword holds: two hundred letters, each with its state.
struct Letter {
  int X = 0, Y = 0;
  std::string Right = "A", Typed = "B";
  bool Validated = false;
};
BOOST_DESCRIBE_STRUCT(Letter, (), (X, Y, Right, Typed, Validated))

struct Board {
  static constexpr std::string_view StoreName = "Tav.Bench.Domain.Board";

  Guid Id = Guid::Random();
  std::vector<Letter> Letters = std::vector<Letter>(200);
};
BOOST_DESCRIBE_STRUCT(Board, (), (Id, Letters))

static const auto Folder = std::filesystem::temp_directory_path() / "mirel-bench";

static void SaveABoard(benchmark::State& state) {
  Database database(Folder);
  auto board = std::make_shared<Board>();
  // Every round saves the same board under the same Id; only the session is new.
  for (auto _ : state) {
    auto session = database.CreateSession();
    session.Save(board);
    if (!session.Complete()) state.SkipWithError("not saved");
  }
  std::filesystem::remove_all(Folder);
}
BENCHMARK(SaveABoard)->UseRealTime();

// The limit: the same bytes, flushed.
static void FlushABoard(benchmark::State& state) {
  std::string bytes(20'000, 'x');
  std::filesystem::create_directories(Folder);
  for (auto _ : state) {
    // O_TRUNC empties the file first, so it doesn't grow from round to round.
    int file = open((Folder / "bytes").c_str(), O_WRONLY | O_CREAT | O_TRUNC, 0600);
    if (write(file, bytes.data(), bytes.size()) < 0 || fsync(file) != 0) state.SkipWithError("not written");
    close(file);
  }
  std::filesystem::remove_all(Folder);
}
BENCHMARK(FlushABoard)->UseRealTime();

}
