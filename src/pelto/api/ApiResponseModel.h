#pragma once
#include <string>

#include "pelto/json/Describe.h"

namespace Pelto {

// Any other number is an Error.
enum class ApiResponseStatus {
  Ok,
  Error,
  AuthenticationError,  // the account is unknown: the game starts anew, as a new player
  Maintenance,
  InputError,
  MustUpdate,
  DiskFull,  // the server can't keep what the call should have changed
  DiskClosed,
  WrongFolder,  // the server's folder, which the message names, has never known this player
};

// What every answer of the server holds, besides the "Record" that was asked for.
struct ApiResponseModel {
  bool Ok = false;
  ApiResponseStatus Status = ApiResponseStatus::Error;
  std::string Msg;
};
BOOST_DESCRIBE_STRUCT(ApiResponseModel, (), (Ok, Status, Msg))

}
