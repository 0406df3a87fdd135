/*
 * Tells how often the calling thread has called `fsync` or `fdatasync`.
 */
#pragma once

namespace Drive {

int FlushesOfThisThread();

}
