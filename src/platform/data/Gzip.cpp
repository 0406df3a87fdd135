/*
 * Packs and unpacks gzip data in memory with zlib. Both directions start from Over, which points a
 * stream at the input without copying it, so the input must outlive the call. Gzip packs in one
 * step, while Gunzip works in chunks because the unpacked size isn't known beforehand.
 */
#include "platform/data/Gzip.h"

#include <zlib.h>

namespace Platform {

// Adding 16 to the window bits makes zlib use the gzip header and trailer instead of its own.
static constexpr int GzipFormat = MAX_WBITS + 16;

static z_stream Over(std::string_view data) {
  z_stream stream{};
  stream.next_in = reinterpret_cast<unsigned char*>(const_cast<char*>(data.data()));
  stream.avail_in = static_cast<unsigned>(data.size());
  return stream;
}

std::string Gzip(std::string_view data) {
  auto stream = Over(data);
  if (deflateInit2(&stream, Z_BEST_SPEED, Z_DEFLATED, GzipFormat, MAX_MEM_LEVEL, Z_DEFAULT_STRATEGY) != Z_OK) {
    throw std::bad_alloc();
  }
  // deflateBound gives the largest possible size, so a single call with Z_FINISH completes the
  // stream.
  std::string packed(deflateBound(&stream, data.size()), '\0');
  stream.next_out = reinterpret_cast<unsigned char*>(packed.data());
  stream.avail_out = static_cast<unsigned>(packed.size());
  deflate(&stream, Z_FINISH);
  packed.resize(stream.total_out);
  deflateEnd(&stream);
  return packed;
}

std::optional<std::string> Gunzip(std::string_view data, std::size_t mostBytes) {
  auto stream = Over(data);
  if (inflateInit2(&stream, GzipFormat) != Z_OK) throw std::bad_alloc();
  std::unique_ptr<z_stream, decltype(&inflateEnd)> end(&stream, inflateEnd);

  std::string plain;
  std::array<char, 16384> chunk;
  int state = Z_OK;
  // Data that is cut short ends the loop too: without further input inflate reports Z_BUF_ERROR,
  // and the result is nothing.
  while (state == Z_OK) {
    stream.next_out = reinterpret_cast<unsigned char*>(chunk.data());
    stream.avail_out = chunk.size();
    state = inflate(&stream, Z_NO_FLUSH);
    plain.append(chunk.data(), chunk.size() - stream.avail_out);
    // Checking after each chunk keeps the excess over the limit to at most 16384 bytes.
    if (plain.size() > mostBytes) return {};
    // A file may consist of several gzip streams.
    if (state == Z_STREAM_END && stream.avail_in) state = inflateReset(&stream);
  }
  return state == Z_STREAM_END ? std::optional(std::move(plain)) : std::nullopt;
}

}
