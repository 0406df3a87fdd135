#pragma once
#include "pelto/api/ApiCallerStatistics.h"
#include "pelto/api/ApiResponse.h"
#include "pelto/api/Crypto.h"
#include "pelto/http/HttpCaller.h"

namespace Pelto {

struct PeltoSettings;

// Gets every answer before the caller gets it.
class IApiResponseListener {
public:
  virtual void OnApiResponse(const ApiResponse<>&) = 0;

protected:
  ~IApiResponseListener() = default;
};

enum class WithToken { Yes, No };

// Every call contains the player, the language, the country and the version of the game.
class ApiCaller : public Object {
public:
  ApiCaller(std::shared_ptr<HttpCaller>, const PeltoSettings&, int deviceType, Crypto);

  template <class Record = void>
  Task<ApiResponse<Record>> Post(UriCode call, HttpData data = {}, WithToken withToken = WithToken::Yes);

  Task<> Tell(UriCode call, HttpData data = {});  // for calls that may get lost

  void SetupToken(const Guid& token) { token_ = token; }
  void SetupLanguage(std::string code) { language_ = std::move(code); }
  void SetupCountry(std::string code) { country_ = std::move(code); }
  void SetApiResponseListener(IApiResponseListener* listener) { listener_ = listener; }

  const ApiCallerStatistics& Statistics() const { return statistics_; }

private:
  // The object into which the record of an answer is read. It is empty for answers without a record.
  struct RecordSlot {
    std::shared_ptr<void> Record;
    const JsonForm* Form = nullptr;
  };
  class CallUnderWay;

  Task<ApiResponse<>> Call(UriCode, HttpData, WithToken, RecordSlot);
  void AddDefaultFields(HttpData&, WithToken) const;

  std::shared_ptr<HttpCaller> http_;
  std::string baseUrl_, appVersion_;
  int buildNumber_, deviceType_;
  std::string language_, country_;
  Guid token_;  // gives access to the account; must never be logged
  Crypto key_;
  IApiResponseListener* listener_ = nullptr;
  ApiCallerStatistics statistics_;
};

template <class Record>
Task<ApiResponse<Record>> ApiCaller::Post(UriCode call, HttpData data, WithToken withToken) {
  if constexpr (std::is_void_v<Record>) {
    co_return co_await Call(call, std::move(data), withToken, {});
  } else {
    auto record = std::make_shared<Record>();
    ApiResponse<Record> answer{co_await Call(call, std::move(data), withToken, {record, &FormOf<Record>})};
    if (answer.Ok()) answer.Record = std::move(*record);
    co_return answer;
  }
}

}
