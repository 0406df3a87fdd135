/*
 * Keeps one number for each thread; a scope replaces it and puts the previous one back, so scopes
 * can nest.
 */
#include "platform/task/TaskOrigin.h"

#include <utility>

namespace Platform {

namespace {

thread_local int CurrentOrigin = 0;

}

int TaskOrigin::Current() { return CurrentOrigin; }

TaskOrigin::TaskOrigin(int origin) : previous_(std::exchange(CurrentOrigin, origin)) {}
TaskOrigin::~TaskOrigin() { CurrentOrigin = previous_; }

}
