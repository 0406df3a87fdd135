/*
 * Reads files from a folder and wraps them in the same responses that HTTP requests give, so that
 * callers can treat both alike. LoadText builds on LoadBytes, and Outcome turns a file error into
 * a status.
 */
#include "pelto/files/StreamingAssetsReader.h"

#include "platform/text/Utf.h"

namespace Pelto {

bool StreamingAssetsReader::Has(const std::string& path) const {
  try {
    return disk_.Now().Exists(path);
  } catch (const PathError&) { return false; }
}

Task<HttpResponse<std::string>> StreamingAssetsReader::LoadBytes(std::string path, StepCode step) const {
  auto bytes = co_await disk_.ReadBytes(std::move(path));
  if (!bytes) co_return HttpResponse<std::string>{{}, {}, Outcome(step, bytes.error())};
  co_return HttpResponse<std::string>{std::move(*bytes), {}, Outcome(step)};
}

Task<HttpResponse<std::string>> StreamingAssetsReader::LoadText(std::string path, StepCode step) const {
  auto response = co_await LoadBytes(std::move(path), step);
  // A failed read has no data to decode and keeps its error.
  if (response.Data) response.Data = DecodeUtf8(*response.Data);
  co_return response;
}

// Any read error becomes status 404, and the message tells the cause.
HttpSupportCode StreamingAssetsReader::Outcome(StepCode step, std::error_code error) {
  if (!error) return {.Step = step, .HttpStatusCode = 200};
  return {.Step = step, .HttpStatusCode = 404, .Error = error.message(), .IsHttpError = true};
}

}
