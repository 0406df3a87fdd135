#pragma once
#include "pelto/api/ApiResponse.h"
#include "pelto/http/HttpResponse.h"

namespace Pelto {

template <class T = void>
struct ServiceResponse;

// The result of a service's operation. Failures of a server, the network or the disk are returned, not thrown:
//   auto answer = co_await Api().Post<WalletModel>(MirelApiEndpoint.PlayerGetWallet);
//   if (answer.Fail()) co_return Failure(answer);
//   co_return Success(ToDomain(*answer.Record), answer);
template <>
struct [[nodiscard]] ServiceResponse<> {
  ServiceResponse(bool ok, ServiceSupportCode code) : SupportCode(std::move(code)), ok_(ok) {}
  ServiceResponse(const ApiResponse<>&);
  ServiceResponse(const HttpSupportCode&);
  template <class T>
  ServiceResponse(const HttpResponse<T>& response) : ServiceResponse(response.SupportCode) {}

  bool Ok() const { return ok_; }
  bool Fail() const { return !ok_; }

  // True if the server was reached and has failed. If false, the player should check the internet connection.
  bool IsServerError() const;
  // True while the server is closed for maintenance, or if the game must be updated. Nothing works until then.
  bool IsClosed() const { return ErrorDescription == "Maintenance" || ErrorDescription == "MustUpdate"; }

  ApiResponseStatus Status = ApiResponseStatus::Ok;  // the status in the server's answer
  std::string Message;                               // the message in the server's answer
  std::string ErrorDescription;
  ServiceSupportCode SupportCode;

protected:
  bool ok_;
};

// Converts to the result of every operation, whatever data that has.
struct [[nodiscard]] Failure : ServiceResponse<> {
  explicit Failure(StepCode step) : ServiceResponse(false, step) {}
  explicit Failure(ServiceResponse<> response) : ServiceResponse(std::move(response)) { ok_ = false; }
};

// A result with data. After a `Failure` the data has its default value.
template <class T>
struct [[nodiscard]] ServiceResponse : ServiceResponse<> {
  ServiceResponse(T data, ServiceResponse<> outcome) : ServiceResponse<>(std::move(outcome)), Data(std::move(data)) {}
  ServiceResponse(Failure failure) : ServiceResponse<>(std::move(failure)) {}

  T Data{};
};

// If a server's answer is given, the result has its support code: `Success(wallet, answer)`.
inline ServiceResponse<> Success() { return {true, PeltoSupportCode::Empty}; }
template <class T>
ServiceResponse<std::decay_t<T>> Success(T&& data, ServiceResponse<> outcome = Success()) {
  return {std::forward<T>(data), std::move(outcome)};
}

}
