/*
 * Carries one HTTP request through a curl easy handle, from its options to the finished answer.
 * The constructor builds the header list and sets the options, and curl then calls back to send
 * the body and to collect the status line, headers and data. Patience measures the wait for data
 * and notes a timeout, which Finish weighs together with curl's code and the HTTP status. Finish
 * moves the answer out, so it can be called only once.
 */
#include "platform/net/HttpTransfer.h"

namespace Platform {

namespace {

constexpr const char* Protocols = "http,https";

std::string_view Trimmed(std::string_view text) {
  auto start = text.find_first_not_of(" \t\r\n");
  return start == text.npos ? "" : text.substr(start, text.find_last_not_of(" \t\r\n") - start + 1);
}

}

bool IsThisMachine(const std::string& address) {
  std::unique_ptr<CURLU, decltype(&curl_url_cleanup)> url(curl_url(), curl_url_cleanup);
  char* host = nullptr;
  if (curl_url_set(url.get(), CURLUPART_URL, address.c_str(), 0) || curl_url_get(url.get(), CURLUPART_HOST, &host, 0))
    return false;
  std::string_view name = host;
  // A host such as 127.example.com also starts with "127." but is a name that can lead anywhere,
  // so only digits and dots count as an address. The brackets of [::1] are part of the host that
  // curl returns.
  bool isAddress = name.find_first_not_of("0123456789.") == name.npos;
  bool here = name == "localhost" || name == "[::1]" || (isAddress && name.starts_with("127."));
  curl_free(host);
  return here;
}

HttpTransfer::HttpTransfer(int id, HttpRequest request) : Id(id), request_(std::move(request)) {
  // The headers come first, because SetUp gives curl the head of the list, which is null until a
  // line has been added.
  SetHeaders();
  SetUp();
}

// Curl keeps the header list, the error buffer and this object as bare pointers, so the transfer
// must stay at one address for as long as its handle is in use.
void HttpTransfer::SetUp() {
  auto set = [this](CURLoption option, auto value) {
    if (curl_easy_setopt(Handle.get(), option, value) != CURLE_OK)
      throw std::logic_error(fmt::format("The HTTP library refuses option {}", int(option)));
  };
  set(CURLOPT_URL, request_.Url.c_str());
  set(CURLOPT_HTTPHEADER, headers_.get());
  set(CURLOPT_PROTOCOLS_STR, Protocols);
  set(CURLOPT_REDIR_PROTOCOLS_STR, Protocols);
  set(CURLOPT_FOLLOWLOCATION, 1L);
  set(CURLOPT_MAXREDIRS, 10L);
  if (IsThisMachine(request_.Url)) set(CURLOPT_PROXY, "");  // a server on this machine is never asked through a proxy

  // The body is given out by callbacks, so that RewindBody decides whether curl may send it a
  // second time.
  if (request_.Body) {
    set(CURLOPT_POST, 1L);
    set(CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request_.Body->size()));
    set(CURLOPT_READFUNCTION, GiveBody);
    set(CURLOPT_READDATA, this);
    set(CURLOPT_SEEKFUNCTION, RewindBody);
    set(CURLOPT_SEEKDATA, this);
  }
  set(CURLOPT_HEADERFUNCTION, OnHeader);
  set(CURLOPT_HEADERDATA, this);
  set(CURLOPT_WRITEFUNCTION, OnBody);
  set(CURLOPT_WRITEDATA, this);
  set(CURLOPT_ERRORBUFFER, failure_);
  set(CURLOPT_PRIVATE, this);
  set(CURLOPT_NOSIGNAL, 1L);
  set(CURLOPT_QUICK_EXIT, 1L);  // a name server that doesn't answer must not hold up other requests
}

void HttpTransfer::SetHeaders() {
  auto add = [this](const std::string& line) {
    // A line break inside a name or value would start another header.
    if (line.find_first_of("\r\n") != line.npos) throw std::invalid_argument("A header is one line.");
    auto list = curl_slist_append(headers_.release(), line.c_str());
    headers_.reset(list);
  };
  // Curl takes "Name:" without a value as an order to leave that header out. "Name;" sends it
  // empty.
  for (auto& [name, value] : request_.Headers) add(value.empty() ? name + ";" : name + ": " + value);
  if (request_.Body) add("Expect:");  // sends the body at once, without asking the server first
}

size_t HttpTransfer::OnHeader(char* text, size_t, size_t size, void* self) {
  auto& transfer = *static_cast<HttpTransfer*>(self);
  std::string_view line(text, size);
  if (line.starts_with("HTTP/")) {  // after a redirection or an interim answer the headers begin again
    transfer.statusLine_ = Trimmed(line);
    transfer.answer_.Headers.clear();
  } else if (auto colon = line.find(':'); colon != line.npos) {
    auto& value = transfer.answer_.Headers[std::string(line.substr(0, colon))];
    // Repeated headers become one value: "Vary: A" and then "vary: B" leave "A, B" under the first
    // spelling.
    if (!value.empty()) value += ", ";
    value += Trimmed(line.substr(colon + 1));
  }
  return size;
}

size_t HttpTransfer::OnBody(char* bytes, size_t, size_t size, void* self) {
  auto& transfer = *static_cast<HttpTransfer*>(self);
  // An answer of exactly MostBytes is still accepted. Returning 0 for a larger one makes curl end
  // the transfer with a write error, and tooLarge_ tells Finish the real cause.
  transfer.tooLarge_ = transfer.body_.size() + size > transfer.request_.MostBytes;
  if (transfer.tooLarge_) return 0;

  transfer.body_.append(bytes, size);
  transfer.lastByte_ = Clock::now();
  if (transfer.Arrived) transfer.Arrived(transfer.Progress());
  return size;
}

size_t HttpTransfer::GiveBody(char* to, size_t, size_t most, void* self) {
  auto& transfer = *static_cast<HttpTransfer*>(self);
  // Once sent_ has reached the size, copy returns 0, which tells curl that the body is complete.
  auto size = transfer.request_.Body->copy(to, most, transfer.sent_);
  transfer.sent_ += size;
  return size;
}

// The server may have acted on the body already, so it is sent again only after a redirection.
int HttpTransfer::RewindBody(void* self, curl_off_t, int) {
  auto& transfer = *static_cast<HttpTransfer*>(self);
  // Without a status line no answer has begun, so curl is trying the request again on another
  // connection.
  if (transfer.statusLine_.empty()) return CURL_SEEKFUNC_FAIL;
  transfer.sent_ = 0;
  return CURL_SEEKFUNC_OK;
}

// Returns a number between 0 and 1 that grows with every byte, even if the size of the answer is unknown.
double HttpTransfer::Progress() const {
  constexpr double SomeSize = 1 << 16;
  curl_off_t announced = -1;
  curl_easy_getinfo(Handle.get(), CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &announced);
  double size = double(body_.size());
  // Of 1000 announced bytes, 250 give 0.25. With no size announced, 65536 bytes give 0.5 and
  // 196608 give 0.75, so the number never reaches 1.
  return announced > 0 ? std::min(size / double(announced), 1.0) : size / (size + SomeSize);
}

std::chrono::milliseconds HttpTransfer::Patience() {
  // Until the first data arrives, lastByte_ is the start of the transfer. With a limit of 5 s,
  // data 2 s ago leaves 3000 ms, and data 6 s ago gives -1.
  auto limit = body_.empty() ? request_.FirstByteTimeout : request_.BetweenBytesTimeout;
  auto left = limit - TimeSpan(Clock::now() - lastByte_);
  if (left >= TimeSpan::Zero) return std::chrono::milliseconds(std::int64_t(left.TotalMilliseconds()));

  answer_.AbortReason =
      body_.empty() ? RequestAbortReason::TimeoutBeforeFirstReceivedByte : RequestAbortReason::TimeoutBetweenBytes;
  return std::chrono::milliseconds(-1);
}

FinishedHttpRequest HttpTransfer::Finish(CURLcode code) {
  long status = 0;
  curl_easy_getinfo(Handle.get(), CURLINFO_RESPONSE_CODE, &status);
  answer_.ElapsedTime = Clock::now() - start_;

  auto failed = [&](ResultStatus result, std::string error) {
    answer_.Result = result;
    answer_.Error = std::move(error);
    if (result == ResultStatus::ConnectionError) status = 0;
  };
  // The transfer's own reasons are checked before curl's code, which would only say that something
  // was aborted or not written.
  if (answer_.AbortReason != RequestAbortReason::None)
    failed(ResultStatus::ConnectionError, "Request aborted");
  else if (tooLarge_)
    failed(ResultStatus::DataProcessingError, "The answer is too large");
  else if (code == CURLE_TOO_MANY_REDIRECTS || (code == CURLE_OK && status >= 400))
    failed(ResultStatus::ProtocolError, statusLine_);
  else if (code != CURLE_OK)
    failed(ResultStatus::ConnectionError, *failure_ ? failure_ : curl_easy_strerror(code));
  else
    answer_.Result = ResultStatus::Success;

  answer_.ResponseCode = int(status);
  // Any error leaves Data empty: a 404 keeps its code and headers, but its body is dropped.
  if (answer_.Error.empty()) answer_.Data = std::move(body_);
  return std::move(answer_);
}

}
