#pragma once
#include "pelto/api/ApiResponseModel.h"
#include "pelto/service/SupportCode.h"

namespace Pelto {

template <class T = void>
struct ApiResponse;

template <>
struct [[nodiscard]] ApiResponse<> {
  bool Ok() const { return Model.Ok; }
  bool Fail() const { return !Model.Ok; }
  ApiResponseStatus Status() const { return Model.Status; }
  const std::string& Msg() const { return Model.Msg; }

  ApiResponseModel Model;
  HttpSupportCode SupportCode;
};

// The record exists whenever the call was Ok. If the server may answer without one, T is a std::optional.
template <class T>
struct [[nodiscard]] ApiResponse : ApiResponse<> {
  std::optional<T> Record;
};
template <class T>
struct [[nodiscard]] ApiResponse<std::optional<T>> : ApiResponse<> {
  std::optional<T> Record;
};

}
