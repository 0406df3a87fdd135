#pragma once
#include <functional>
#include <optional>
#include <string>

#include "platform/device/StandIn.h"
#include "platform/files/Files.h"

namespace Platform {

// The folder belongs to the device, so it stays when the game's own data is deleted.
struct SignInDevice {
  static SignInDevice& Current();

  // A desktop has neither. Tests set the stand-in "games-service" to ok for the first and to refuse for the second.
  static bool HasGamesService();
  static bool HasMakersAccount();

  // Returns nothing if the player closes the sheet. While this is empty, every sign-in is cancelled.
  std::function<Task<std::optional<std::string>>()> AskForName;
  bool SheetIsOpen = false;
  int SheetsOpened = 0;

  std::optional<Files> Folder;  // while it is empty, nothing is remembered
};

// Stands in for a network at which the player has an account. Signing in takes only a name.
//
// fail: an error of the network      refuse: as if the player had closed the sheet
class SignInNetwork : public Object {
public:
  enum class Result { Success, Failed, Cancelled };

  SignInNetwork(std::string name, const StandIn& signIn);

  Task<Result> SignIn();
  Task<Result> SignInSilently();                     // succeeds if `Resume` found an account
  void Resume() { isSignedIn_ = !userId_.empty(); }  // signs in the last account again, unless it was signed out
  void SignOut() { Remember(""); }

  bool IsSignedIn() const { return isSignedIn_; }
  const std::string& UserId() const { return userId_; }
  std::string Code() const;  // proves to the server who is signed in; must never be logged

private:
  void Remember(std::string userId);

  std::string name_;
  const StandIn& signIn_;
  std::string userId_;
  bool isSignedIn_ = false;
};

// The device's folder holds one file for each text.
std::string ReadDeviceText(const std::string& name);                   // empty if there is none
void WriteDeviceText(const std::string& name, std::string_view text);  // an empty text removes the file

}
