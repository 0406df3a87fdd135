#pragma once
#include <string>

#include "pelto/json/Describe.h"

namespace Pelto {

// Every unknown number counts as Error.
enum class ApiResponseStatus {
  Ok,
  Error,
  AuthenticationError,  // the server doesn't know the account; the game starts again with a new player
  Maintenance,
  InputError,
  MustUpdate,
  DiskFull,  // the server can't keep what the call should have changed
  DiskClosed,
  WrongFolder,  // the server's folder, which the message names, has never known this player
};

// What every answer of the server contains, besides the "Record" that was requested.
struct ApiResponseModel {
  bool Ok = false;
  ApiResponseStatus Status = ApiResponseStatus::Error;
  std::string Msg;
};
BOOST_DESCRIBE_STRUCT(ApiResponseModel, (), (Ok, Status, Msg))

}
