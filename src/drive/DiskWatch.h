#pragma once

namespace Drive {

// Returns how often the calling thread has waited until data was on the disk.
int FlushesOfThisThread();

}
