/*
 * Posts calls to the server together with the default fields, then deciphers, unpacks and parses
 * the answers in the background. An answer that can't be opened isn't thrown: it becomes a failed
 * ApiResponse with the reason in its support code. Once an answer is ready, Call ends the
 * statistics, logs a failure and tells the listener, in this order, before it returns. The
 * language must be set before the first call, and the token before calls that carry it.
 */
#include "pelto/api/ApiCaller.h"

#include "pelto/json/NodraConverter.h"
#include "pelto/settings/Sections.h"
#include "platform/data/Gzip.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/text/Text.h"
#include "platform/text/Utf.h"

namespace Pelto {

namespace {

template <class T>
using Readable = std::expected<T, JsonError>;

// The header "tavo-response" says whether the text was compressed and then enciphered.
Readable<std::string> TextOf(const HttpResponse<std::string>& reply, const Crypto& key) {
  auto header = reply.Headers.find("tavo-response");
  std::string_view done = header == reply.Headers.end() ? "" : std::string_view(header->second);
  auto bytes = reply.Data;
  // The steps are undone in reverse order, because Gunzip can only read deciphered bytes. A failed
  // step leaves bytes empty, which skips the next one and leads to the error below.
  if (bytes && done.contains("crypto")) bytes = key.Decrypt(*bytes);
  if (bytes && done.contains("gzip")) bytes = Gunzip(*bytes);
  if (!bytes) return std::unexpected(JsonError{{}, "the answer can't be opened"});
  return DecodeUtf8(*bytes);
}

// A failed answer has no record.
Readable<ApiResponseModel> ReadAnswer(std::string_view text, void* record, const JsonForm* form) {
  NodraConverter converter(NodraSettings::ModelSettings());
  auto answer = NodraConverter::Parse(text);
  if (!answer) return std::unexpected(answer.error());
  auto model = converter.ToObject<ApiResponseModel>(*answer);
  // This also passes on the error of a model that can't be read, and ends calls that asked for no
  // record.
  if (!model || !model->Ok || !form) return model;

  auto member = answer->find("Record");
  auto read = converter.Read(record, member == answer->end() ? Json() : *member, *form);
  // The model is dropped here, so an Ok answer with an unreadable record reaches the caller as a
  // failed one.
  if (!read) return std::unexpected(read.error());
  return model;
}

// Relies on the values being contiguous, from Ok = 0 to WrongFolder = 8, so 9 is unknown. A status
// added after WrongFolder needs a new upper bound here, or it is turned into Error.
bool IsKnown(ApiResponseStatus status) {
  return status >= ApiResponseStatus::Ok && status <= ApiResponseStatus::WrongFolder;
}

ApiResponse<> Open(const HttpResponse<std::string>& reply, const Crypto& key, void* record, const JsonForm* form) {
  ApiResponse<> answer{.SupportCode = reply.SupportCode};
  auto text = TextOf(reply, key);
  auto read = text ? ReadAnswer(*text, record, form) : std::unexpected(text.error());
  if (read)
    answer.Model = std::move(*read);
  else
    answer.SupportCode.Exception = read.error().ToString();
  if (!IsKnown(answer.Model.Status)) answer.Model.Status = ApiResponseStatus::Error;
  return answer;
}

std::string WhatFailed(const ApiResponse<>& answer) {
  const auto& code = answer.SupportCode;
  return fmt::format("{} {}{}{}", ServiceSupportCode(code).Code(), code.Error, code.Exception, answer.Msg());
}

}

// Counts one call from its construction to End. The destructor ends it as failed, so
// ConcurrentCalls falls again even if the call throws or its coroutine is destroyed while it
// waits.
class ApiCaller::CallUnderWay {
public:
  explicit CallUnderWay(ApiCallerStatistics& calls) : statistics_(calls) { statistics_.NewCall(); }
  ~CallUnderWay() { End(false); }

  void End(bool success) {
    // Only the first End counts, so the destructor does nothing after a regular end.
    if (std::exchange(ended_, true)) return;
    auto time = std::chrono::steady_clock::now() - start_;
    statistics_.EndCall(success, int(std::chrono::duration_cast<std::chrono::milliseconds>(time).count()));
  }

private:
  ApiCallerStatistics& statistics_;
  std::chrono::steady_clock::time_point start_ = std::chrono::steady_clock::now();
  bool ended_ = false;
};

ApiCaller::ApiCaller(std::shared_ptr<HttpCaller> http, const PeltoSettings& settings, int deviceType, Crypto key)
    : http_(std::move(http)),
      baseUrl_(settings.BaseUrl),
      appVersion_(settings.Version),
      buildNumber_(settings.BuildNumber),
      deviceType_(deviceType),
      key_(std::move(key)) {}

Task<ApiResponse<>> ApiCaller::Call(UriCode call, HttpData data, WithToken withToken, RecordSlot slot) {
  if (IsBlank(language_)) throw std::logic_error("ApiCaller language not set.");
  // Starts before the fields are added: a call without its token counts as failed, while one
  // without a language isn't counted at all.
  CallUnderWay underWay(statistics_);
  AddDefaultFields(data, withToken);

  auto reply = co_await http_->PostJson(fmt::format("{}/api/{}", baseUrl_, call.Uri), call, std::move(data));
  ApiResponse<> answer{.SupportCode = reply.SupportCode};
  // The lambda has its own copies of the reply and the key, and its slot shares ownership of the
  // record, so all of them outlive the work in the background. Without a usable reply the model
  // keeps its defaults, which mean Error.
  if (reply.Ok())
    answer =
        co_await InBackground([reply, key = key_, slot] { return Open(reply, key, slot.Record.get(), slot.Form); });
  // The measured time includes opening the answer, but not what the listener does.
  underWay.End(answer.Ok());
  if (answer.Fail()) Log::Info("{} fails: {}", call.Uri, WhatFailed(answer));
  if (listener_) listener_->OnApiResponse(answer);
  co_return answer;
}

// The result is dropped, but the token is still required, and the listener and the statistics
// still learn of the answer.
Task<> ApiCaller::Tell(UriCode call, HttpData data) { (void)co_await Post(call, std::move(data)); }

void ApiCaller::AddDefaultFields(HttpData& data, WithToken withToken) const {
  if (withToken == WithToken::Yes) {
    if (token_.IsEmpty()) throw std::logic_error("ApiCaller token not set.");
    data.AddField("token", token_);
  }
  data.AddField("lang", language_)
      .AddField("country", country_)
      .AddField("appVersion", appVersion_)
      .AddField("buildNumber", buildNumber_)
      .AddField("deviceType", deviceType_);
  data.Headers["appVersion"] = appVersion_;
}

// The names must match those that AddDefaultFields adds. The header "appVersion" stays.
HttpData ClearDefaultApiFields(HttpData data) {
  for (auto field : {"token", "lang", "country", "appVersion", "buildNumber", "deviceType"}) data.RemoveField(field);
  return data;
}

}
