#pragma once
#include <deque>

namespace Platform {

// The entries that a stand-in was given, oldest first. Only the latest ones are kept.
template <class T>
struct Journal : std::deque<T> {
  static constexpr std::size_t Capacity = 1000;

  void Add(T entry) {
    if (this->size() == Capacity) this->pop_front();
    this->push_back(std::move(entry));
  }
};

}
