#pragma once

namespace Drive {

// How often the calling thread has waited until something was on the disk.
int FlushesOfThisThread();

}
