#include "pelto/boot/BootObject.h"

#include "platform/frame/Wait.h"

namespace Pelto {

namespace {

// Splits "&Mirel::Account::LoginService::Login" into "LoginService" and "Login".
std::pair<std::string, std::string> Names(std::string_view method) {
  auto end = method.rfind("::");
  auto owner = method.substr(0, end);
  return {std::string(owner.substr(owner.find_last_of(":&") + 1)), std::string(method.substr(end + 2))};
}

}

BootObject::BootObject(std::string_view method, Work work) : Run(std::move(work)) {
  std::tie(Name, Method) = Names(method);
}

Task<ServiceResponse<>> BootObject::Boot() {
  Watch.Reset();
  Watch.Start();
  State = ProgressState::InProgress;
  auto response = co_await Run();
  State = response.Ok() ? ProgressState::Completed : ProgressState::Failed;
  Watch.Stop();
  co_return response;
}

Task<ServiceResponse<>> ParallelBootObject::Boot() {
  if (State == ProgressState::NotStarted) {
    running_ = BootObject::Boot();
    return Ready(Success());
  }
  if (State == ProgressState::Failed) running_ = BootObject::Boot();
  return *running_;
}

}
