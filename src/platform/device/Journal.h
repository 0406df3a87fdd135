#pragma once
#include <deque>

namespace Platform {

// What a stand-in was given, oldest first. A long run keeps only the latest entries.
template <class T>
struct Journal : std::deque<T> {
  static constexpr std::size_t Capacity = 1000;

  void Add(T entry) {
    if (this->size() == Capacity) this->pop_front();
    this->push_back(std::move(entry));
  }
};

}
