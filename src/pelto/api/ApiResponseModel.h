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
  DiskFull,  // the server couldn't save the changes, because its disk is full
  DiskClosed,
  WrongFolder,  // the server has never known this player; the message names its folder
};

// What every answer of the server contains, besides the "Record" that was requested.
struct ApiResponseModel {
  bool Ok = false;
  ApiResponseStatus Status = ApiResponseStatus::Error;
  std::string Msg;
};
BOOST_DESCRIBE_STRUCT(ApiResponseModel, (), (Ok, Status, Msg))

}
