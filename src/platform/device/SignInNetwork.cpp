#include "platform/device/SignInNetwork.h"

#include <fmt/format.h>

#include "platform/frame/Engine.h"
#include "platform/log/Log.h"

namespace Platform {

namespace {

StandIn GamesService("games-service", Outcome::Fail);

Task<std::optional<std::string>> OpenSheet() {
  auto& device = SignInDevice::Current();
  if (!device.AskForName) co_return std::nullopt;

  device.SheetsOpened++;
  device.SheetIsOpen = true;
  auto name = co_await device.AskForName();
  device.SheetIsOpen = false;
  co_return name;
}

}

SignInDevice& SignInDevice::Current() { return Engine::Current().Only<SignInDevice>(); }

bool SignInDevice::HasGamesService() { return GamesService.Planned == Outcome::Ok; }
bool SignInDevice::HasMakersAccount() { return GamesService.Planned == Outcome::Refuse; }

SignInNetwork::SignInNetwork(std::string name, const StandIn& signIn)
    : name_(std::move(name)), signIn_(signIn), userId_(ReadDeviceText(name_)) {}

Task<SignInNetwork::Result> SignInNetwork::SignIn() {
  auto outcome = co_await signIn_.Answer();
  if (outcome == Outcome::Fail) co_return Result::Failed;
  if (outcome == Outcome::Refuse) co_return Result::Cancelled;

  auto name = co_await OpenSheet();
  // A closed sheet leaves the earlier account as it was.
  if (!name) co_return Result::Cancelled;
  Remember(*name);
  co_return Result::Success;
}

Task<SignInNetwork::Result> SignInNetwork::SignInSilently() {
  auto outcome = co_await signIn_.Answer();
  if (outcome == Outcome::Fail) co_return Result::Failed;
  // Refuse skips Resume, but an account that is already signed in still gives Success.
  if (outcome == Outcome::Ok) Resume();
  co_return isSignedIn_ ? Result::Success : Result::Cancelled;
}

std::string SignInNetwork::Code() const { return isSignedIn_ ? fmt::format("stub:{}:{}", name_, userId_) : ""; }

void SignInNetwork::Remember(std::string userId) {
  userId_ = std::move(userId);
  // SignOut comes here with an empty name, which also removes the stored text, so a later Resume
  // finds no account.
  isSignedIn_ = !userId_.empty();
  WriteDeviceText(name_, userId_);
}

std::string ReadDeviceText(const std::string& name) {
  auto& folder = SignInDevice::Current().Folder;
  return folder ? folder->ReadText(name).value_or("") : "";
}

void WriteDeviceText(const std::string& name, std::string_view text) {
  auto& folder = SignInDevice::Current().Folder;
  // Comparing first spares needless writes, and an empty text with no file behind it never gets as
  // far as Delete.
  if (!folder || ReadDeviceText(name) == text) return;
  auto done = text.empty() ? folder->Delete(name) : folder->WriteText(name, text);
  if (!done) Log::Error("The device can't keep \"{}\": {}", name, done.error().message());
}

}
