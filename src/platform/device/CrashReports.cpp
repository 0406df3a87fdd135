/*
 * Collects what a crash report would contain in one record behind a mutex. Writers lock it
 * briefly, and readers get a copy that later changes don't touch.
 */
#include "platform/device/CrashReports.h"

#include "platform/frame/Engine.h"

namespace Platform {

std::shared_ptr<CrashReports> CrashReports::Current() {
  // The engine holds a shared pointer, so a thread that keeps its own copy can go on writing after
  // the engine has let go. The creation itself isn't locked.
  auto& reports = Engine::Current().Only<std::shared_ptr<CrashReports>>();
  if (!reports) reports = std::make_shared<CrashReports>();
  return reports;
}

void CrashReports::SetUserId(std::string id) {
  std::lock_guard lock(mutex_);
  report_.UserId = std::move(id);
}

void CrashReports::SetCustomKey(const std::string& key, std::string value) {
  std::lock_guard lock(mutex_);
  report_.CustomKeys[key] = std::move(value);
}

void CrashReports::AddBreadcrumb(std::string line) {
  std::lock_guard lock(mutex_);
  report_.Breadcrumbs.Add(std::move(line));
}

void CrashReports::AddError(std::string error) {
  std::lock_guard lock(mutex_);
  report_.Errors.Add(std::move(error));
}

CrashReports::Report CrashReports::Read() const {
  std::lock_guard lock(mutex_);
  return report_;
}

}
