#include "pelto/boot/Boot.h"

#include "platform/frame/Wait.h"
#include "platform/log/Log.h"

namespace Pelto {

namespace {

constexpr std::string_view PhaseNames[] = {"Unknown", "NotStarted", "Launch", "PreConsent", "PosConsent", "Completed"};

bool IsParallel(const BootObject& step) { return dynamic_cast<const ParallelBootObject*>(&step); }

}

void Boot::Add(BootState phase, std::unique_ptr<BootObject> step) {
  auto& steps = phases_[phase];
  auto last = IsParallel(*step) ? steps.end() : std::ranges::find_if(steps, [](auto& s) { return IsParallel(*s); });
  steps.insert(last, std::move(step));
}

Task<> Boot::Run(BootState phase) {
  CheckOrder(phase);
  State = phase;
  TotalBootTime.Start();
  for (auto& step : phases_[phase]) co_await Complete(step.get());
  TotalBootTime.Stop();
  if (phase != BootState::PosConsent) co_return;

  LogBootTime();
  State = BootState::Completed;
  listener_->OnBootFinished(AllBootObjects(), TotalBootTime.Elapsed());
}

// Stored data must be migrated before anything reads it.
void Boot::CheckOrder(BootState phase) const {
  auto last = BootState(int(phase) - 1);
  if (State != last)
    throw std::logic_error(
        fmt::format("{} apenas inicializável após o {}", PhaseNames[int(phase)], PhaseNames[int(last)]));

  auto all = AllBootObjects();
  if (phase == BootState::Launch && (all.empty() || all[0]->NameAndMethod() != "DatabaseMigrationsService.Migrate"))
    throw std::logic_error("O primeiro bootable tem que ser o DatabaseMigrationsService.Migrate.");
}

Task<> Boot::Complete(BootObject* step) {
  try {
    while (!co_await Try(step)) {}
    co_return;
  } catch (...) {
    Log::Exception(std::current_exception(), step->NameAndMethod());
    listener_->OnBootFatalError(*step, std::current_exception());
  }
  co_await Forever();
}

Task<bool> Boot::Try(BootObject* step) {
  Log::Info("Booting '{}' method '{}'...", step->Name, step->Method);
  auto& between = totalTimeNotExecutingAnyBootObject_;
  between.Start();
  co_await listener_->OnBootableStarted(*step, State);
  between.Stop();

  auto response = co_await step->Boot();
  completedBootObjects_ += response.Ok();

  between.Start();
  co_await listener_->OnBootableCompleted(*step, State, response.Ok(), Progress());
  between.Stop();
  if (response.Ok()) co_return true;

  Log::Info("{} couldn't boot, response not ok", step->Name);
  TotalBootTime.Stop();
  if (response.IsClosed()) co_await Forever();
  co_await listener_->OnBootError(response, State);
  TotalBootTime.Start();
  co_return false;
}

int Boot::Progress() const {
  auto all = int(AllBootObjects().size());
  return all ? completedBootObjects_ * 100 / all : 0;
}

std::vector<std::pair<std::string, int>> Boot::GetBootPercentages() const {
  if (!Finished()) throw std::logic_error("Não é possível exportar o CSV sem terminar de executar o boot.");
  auto all = AllBootObjects();
  std::vector<std::pair<std::string, int>> percentages;
  for (auto* step : all) percentages.emplace_back(step->NameAndMethod(), percentages.size() * 100 / all.size());
  return percentages;
}

std::vector<const BootObject*> Boot::AllBootObjects() const {
  std::vector<const BootObject*> all;
  for (auto& [phase, steps] : phases_)
    for (auto& step : steps) all.push_back(step.get());
  return all;
}

bool Boot::IsServiceParallel(std::string_view className) const {
  return std::ranges::any_of(AllBootObjects(),
                             [&](auto* step) { return step->Name == className && IsParallel(*step); });
}

void Boot::LogBootTime() const {
  Log::Info("[QA] Total boot time: {:.2f}s. Time not executing any boot object: {}ms",
            TotalBootTime.Elapsed().TotalSeconds(),
            int(totalTimeNotExecutingAnyBootObject_.Elapsed().TotalMilliseconds()));
  auto slowest = AllBootObjects();
  std::ranges::stable_sort(slowest, std::greater(), &BootObject::TimeToComplete);
  for (auto* step : slowest)
    Log::Info("[QA] Boot object \"{}\" took: {}ms", step->NameAndMethod(),
              int(step->TimeToComplete().TotalMilliseconds()));
}

}
