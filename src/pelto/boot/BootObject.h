#pragma once
#include <functional>
#include <string>

#include "pelto/boot/IBootable.h"
#include "pelto/service/ServiceResponse.h"
#include "platform/time/Stopwatch.h"

namespace Pelto {

enum class ProgressState { NotStarted, InProgress, Completed, Failed };

class BootObject {
public:
  using Work = std::function<Task<ServiceResponse<>>()>;

  // `method` is the name that the compiler gives: "&Mirel::Account::LoginService::Login".
  BootObject(std::string_view method, Work);
  virtual ~BootObject() = default;

  // If the response isn't Ok, this can be called again.
  virtual Task<ServiceResponse<>> Boot();

  std::string NameAndMethod() const { return Name + "." + Method; }
  TimeSpan TimeToComplete() const { return Watch.Elapsed(); }  // the time of the last try

  std::string Name, Method;  // "LoginService", "Login"
  ProgressState State = ProgressState::NotStarted;

protected:
  Work Run;
  Stopwatch Watch;
};

// A step for which the boot doesn't wait.
class ParallelBootObject : public BootObject {
public:
  using BootObject::BootObject;
  Task<ServiceResponse<>> Boot() override;

private:
  std::optional<Task<ServiceResponse<>>> running_;
};

namespace Booting {

template <auto Method>
constexpr std::string_view NameOf() {
  std::string_view name = __PRETTY_FUNCTION__;  // "... [Method = &Mirel::Account::LoginService::Login]"
  name = name.substr(name.find("Method = ") + 9);
  return name.substr(0, name.size() - 1);
}

template <class T>
struct OwnerOf;
template <class T, class Result>
struct OwnerOf<Result (T::*)()> {
  using Type = T;
};

// Calls the method. A method that returns no response either succeeds or throws.
template <auto Method, class T>
Task<ServiceResponse<>> Call(T* bootable) {
  using Result = decltype((bootable->*Method)());
  if constexpr (std::is_void_v<Result>)
    (bootable->*Method)();
  else if constexpr (std::same_as<Result, Task<>>)
    co_await (bootable->*Method)();
  else if constexpr (requires(Result result) { result.await_ready(); })
    co_return co_await (bootable->*Method)();
  else
    co_return (bootable->*Method)();
  co_return Success();
}

}

// Makes a step from a method: `BootStep<&LoginService::Login>(logins)`
template <auto Method, class Kind = BootObject>
std::unique_ptr<Kind> BootStep(typename Booting::OwnerOf<decltype(Method)>::Type& bootable) {
  static_assert(std::derived_from<std::remove_reference_t<decltype(bootable)>, IBootable>,
                "it has no part in the boot");
  return std::make_unique<Kind>(Booting::NameOf<Method>(), [on = &bootable] { return Booting::Call<Method>(on); });
}

}
