/*
 * Holds an HTTP answer, whose support code alone decides success.
 */
#pragma once
#include "pelto/service/SupportCode.h"

namespace Pelto {

template <class T>
struct HttpResponse {
  bool Ok() const { return !SupportCode.HasError(); }
  bool Fail() const { return !Ok(); }

  // Keeps the support code, so an error stays an error; the headers start empty.
  template <class U>
  HttpResponse<U> ChangeData(std::optional<U> data) const {
    return {std::move(data), {}, SupportCode};
  }

  std::optional<T> Data;  // empty after an error
  HttpHeaders Headers;
  HttpSupportCode SupportCode;
};

}
