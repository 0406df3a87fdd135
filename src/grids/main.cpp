// crosswords FOLDER [DAYS]: makes or mends the pack of daily grids in a language's folder, such as assets/server/en.
#include "grids/Packer.h"
#include "platform/files/Files.h"
#include "platform/log/Log.h"
#include "platform/text/Numbers.h"

using namespace Grids;

namespace {

constexpr int FourYears = 1461;

// The small grids are filled first, because the fewest words fit them.
constexpr Kind Kinds[] = {Kind::HardMini, Kind::Mini, Kind::Hard, Kind::Regular, Kind::UnlimitedMini, Kind::Unlimited};

void Report(Kind kind, std::vector<double> milliseconds) {
  if (milliseconds.empty()) return;
  std::ranges::sort(milliseconds);
  auto count = milliseconds.size();
  Log::Info("{}: {} made; median {:.0f} ms, 99 in 100 within {:.0f} ms, at most {:.0f} ms", KindNames[int(kind)], count,
            milliseconds[count / 2], milliseconds[count * 99 / 100], milliseconds.back());
}

void MakeLacking(Packer& packer, int days) {
  std::map<Kind, std::vector<double>> milliseconds;
  for (int day = 0; day < days; ++day)
    for (auto kind : Kinds) {
      if (!packer.Lacks(day, kind)) continue;
      auto start = std::clock();
      packer.Make(day, kind);
      milliseconds[kind].push_back(1000.0 * double(std::clock() - start) / CLOCKS_PER_SEC);
    }
  for (auto kind : Kinds) Report(kind, milliseconds[kind]);
}

}

int main(int count, char** arguments) try {
  auto newDays = count > 2 ? ReadNumber<int>(arguments[2]).value_or(0) : FourYears;
  if (count < 2 || newDays < 1) throw std::invalid_argument("crosswords FOLDER [DAYS of a new pack]");
  auto folder = std::filesystem::canonical(arguments[1]);
  Files files(folder);

  Pack pack;
  pack.Days.resize(newDays);
  if (files.Exists(Pack::FileName)) pack = Pack(folder);

  Packer packer(pack, folder);
  MakeLacking(packer, int(pack.Days.size()));
  if (auto written = files.WriteText(Pack::FileName, pack.ToString()); !written)
    throw std::system_error(written.error(), Pack::FileName);
  return 0;
} catch (const std::exception& error) {
  Log::Error("{}", error.what());
  return 1;
}
