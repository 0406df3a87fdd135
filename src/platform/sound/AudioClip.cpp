/*
 * Finds the length of a sound from a few header fields, without decoding it, and refuses bytes
 * whose length can't be found. The samples are decoded at the first call of Samples() and kept
 * until the clip is destroyed.
 */
#include "platform/sound/AudioClip.h"

#include <SDL_mixer.h>

#include "platform/log/Log.h"

namespace Platform {

namespace {

template <class T>
std::optional<T> Number(std::string_view bytes, size_t at) {
  T number = 0;
  // The first test keeps the subtraction from wrapping around when the position lies behind the
  // end.
  if (at > bytes.size() || bytes.size() - at < sizeof number) return std::nullopt;
  std::memcpy(&number, bytes.data() + at, sizeof number);
  return number;
}

// The last page contains the number of samples, the first one the number of samples a second.
std::optional<double> OggLength(std::string_view ogg) {
  using namespace std::string_view_literals;
  auto head = ogg.substr(0, 100).find("\x01vorbis"), last = ogg.rfind("OggS"sv);
  if (!ogg.starts_with("OggS") || head == ogg.npos) return std::nullopt;

  // The rate follows 7 bytes of signature, 4 of version and 1 of channels: 12 in all. 441000
  // samples at a rate of 44100 last 10 seconds.
  auto rate = Number<std::uint32_t>(ogg, head + 12);
  auto samples = Number<std::int64_t>(ogg, last + 6);
  if (!rate || !samples || *rate == 0 || *samples <= 0) return std::nullopt;
  return double(*samples) / *rate;
}

// Reads a WAV file with the plain header of 44 bytes.
std::optional<double> WaveLength(std::string_view wave) {
  auto bytesPerSecond = Number<std::uint32_t>(wave, 28), bytes = Number<std::uint32_t>(wave, 40);
  // If the field at 40 could be read, so could the one at 28, and substr(36) can't throw. So this
  // test comes first.
  if (!bytes || wave.substr(36, 4) != "data" || *bytesPerSecond == 0) return std::nullopt;
  return double(*bytes) / *bytesPerSecond;
}

}

AudioClip::Ref AudioClip::FromBytes(std::string bytes, std::string name) {
  auto seconds = bytes.starts_with("RIFF") ? WaveLength(bytes) : OggLength(bytes);
  if (seconds) return Ref(new AudioClip(std::move(bytes), std::move(name), *seconds));
  // The name is still intact here, as it is moved only on success.
  Log::Error("The sound {} can't be read.", name);
  return nullptr;
}

AudioClip::AudioClip(std::string bytes, std::string name, double seconds)
    : Name(std::move(name)), Seconds(seconds), bytes_(std::move(bytes)) {}

AudioClip::~AudioClip() { Mix_FreeChunk(decoded_); }

const Mix_Chunk* AudioClip::Samples() const {
  // SDL reads bytes_ in place, and the final 1 lets the mixer free the reader.
  if (!decoded_) decoded_ = Mix_LoadWAV_RW(SDL_RWFromConstMem(bytes_.data(), int(bytes_.size())), 1);
  if (!decoded_) Log::Error("The sound {} can't be played: {}", Name, Mix_GetError());
  return decoded_;
}

}
