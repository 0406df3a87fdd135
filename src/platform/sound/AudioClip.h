#pragma once
#include <memory>
#include <string>

struct Mix_Chunk;

namespace Platform {

// A short sound: Ogg Vorbis, or a plain WAV. It is decoded when it is first played.
class AudioClip {
public:
  using Ref = std::shared_ptr<const AudioClip>;

  // Returns null if the bytes are no such sound.
  static Ref FromBytes(std::string bytes, std::string name);
  ~AudioClip();

  std::string Name;
  double Seconds = 0;

private:
  friend class SoundCard;
  AudioClip(std::string bytes, std::string name, double seconds);

  const Mix_Chunk* Samples() const;  // null if the sound can't be decoded

  std::string bytes_;
  mutable Mix_Chunk* decoded_ = nullptr;
};

}
