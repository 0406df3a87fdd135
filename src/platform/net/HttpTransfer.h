#pragma once
#include <curl/curl.h>

#include <chrono>
#include <memory>

#include "platform/net/HttpRequest.h"

namespace Platform {

class HttpTransfer {
public:
  HttpTransfer(int id, HttpRequest);
  HttpTransfer(const HttpTransfer&) = delete;

  // Returns how long the next data may still take, or a negative time if the request has timed out.
  std::chrono::milliseconds Patience();
  FinishedHttpRequest Finish(CURLcode);

  const int Id;
  const std::unique_ptr<CURL, decltype(&curl_easy_cleanup)> Handle{curl_easy_init(), curl_easy_cleanup};
  std::function<void(double)> Arrived;  // called on the network's thread

private:
  using Clock = std::chrono::steady_clock;

  static size_t OnHeader(char*, size_t, size_t, void* self);
  static size_t OnBody(char*, size_t, size_t, void* self);
  static size_t GiveBody(char*, size_t, size_t, void* self);
  static int RewindBody(void* self, curl_off_t, int);

  void SetUp();
  void SetHeaders();
  double Progress() const;

  HttpRequest request_;
  FinishedHttpRequest answer_;
  std::string body_, statusLine_;
  std::size_t sent_ = 0;
  bool tooLarge_ = false;
  Clock::time_point start_ = Clock::now(), lastByte_ = start_;
  std::unique_ptr<curl_slist, decltype(&curl_slist_free_all)> headers_{nullptr, curl_slist_free_all};
  char failure_[CURL_ERROR_SIZE] = "";
};

}
