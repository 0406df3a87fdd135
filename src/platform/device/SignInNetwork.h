#pragma once
#include <functional>
#include <optional>
#include <string>

#include "platform/device/StandIn.h"
#include "platform/files/Files.h"

namespace Platform {

// What all simulated sign-in networks share: the sheet that asks for a name, and the folder in which they remember who
// is signed in. That folder belongs to the device, so it stays when the game's own data is deleted.
struct SignInDevice {
  static SignInDevice& Current();

  // There are two kinds of device. The usual one has a games service. After "games-service" was told to refuse, it has
  // an account of its maker, a keychain and a game centre instead.
  static bool HasGamesService();

  // Shows the sheet and answers the name; nothing if the player closes it. Without it every sign-in is cancelled.
  std::function<Task<std::optional<std::string>>()> AskForName;
  bool SheetIsOpen = false;
  int SheetsOpened = 0;

  std::optional<Files> Folder;  // without it nothing is remembered
};

// Stands in for a network at which the player has an account. A name is all that it takes to sign in.
//
//   fail: an error of the network      refuse: as if the player had closed the sheet
class SignInNetwork : public Object {
public:
  enum class Result { Success, Failed, Cancelled };

  SignInNetwork(std::string name, const StandIn& signIn);

  Task<Result> SignIn();
  Task<Result> SignInSilently();                     // answers whether `Resume` found anybody
  void Resume() { isSignedIn_ = !userId_.empty(); }  // for whoever signed in last, unless they have signed out
  void SignOut() { Remember(""); }

  bool IsSignedIn() const { return isSignedIn_; }
  const std::string& UserId() const { return userId_; }
  std::string Code() const;  // proves to the server who is signed in: never to be logged

private:
  void Remember(std::string userId);

  std::string name_;
  const StandIn& signIn_;
  std::string userId_;
  bool isSignedIn_ = false;
};

// Texts in the device's folder, one to a file.
std::string ReadDeviceText(const std::string& name);                   // empty if there is none
void WriteDeviceText(const std::string& name, std::string_view text);  // an empty text leaves no file

}
