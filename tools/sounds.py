#!/usr/bin/env python3
"""Plays the game's sounds on a small wooden instrument and writes them to assets/sounds.

A sound is a list of strokes: when (s), which note, how loud (1 is full), how long it rings (s).
Change the list, run this file, listen. Needs `oggenc` (package vorbis-tools).
"""

import array, io, math, pathlib, random, subprocess, wave

RATE = 44100
PEAK = 10 ** (-12 / 20)
FOLDER = pathlib.Path(__file__).parent.parent / "assets" / "sounds"

# A wooden bar: overtone, its loudness, and the part of the ringing it lives for.
BAR = [(1, 1, 1), (3.93, 0.2, 0.35), (9.2, 0.05, 0.12)]

SOUNDS = {
    "blip": [(0, "G5", 1, 0.25)],
    "tab": [(0, "C5", 0.7, 0.25), (0.05, "G5", 1, 0.3)],
    "key": [(0, "G4", 1, 0.12)],
    "erase": [(0, "D4", 1, 0.14)],
    "turn": [(0, "A4", 0.8, 0.12), (0.06, "D5", 1, 0.18)],
    "countdown": [(0, "C5", 1, 0.2)],
    "correct": [(0, "E5", 0.7, 0.3), (0.07, "G5", 0.8, 0.35), (0.14, "C6", 1, 0.5)],
    "incorrect": [(0, "D4", 1, 0.25), (0.12, "B3", 0.9, 0.35)],
    "lock": [(0, "G4", 0.8, 0.2), (0.07, "D4", 1, 0.3)],
    "unlock": [(0, "D4", 0.8, 0.2), (0.07, "G4", 1, 0.3)],
    "open": [(0, "C5", 0.7, 0.25), (0.06, "E5", 1, 0.35)],
    "close": [(0, "E5", 0.7, 0.25), (0.06, "C5", 1, 0.3)],
    "notice": [(0, "G5", 0.9, 0.5), (0.16, "D5", 0.5, 0.5), (0.16, "B5", 1, 0.7)],
    "transition": [(0, "breath", 1, 0.35), (0.1, "C4", 0.35, 0.3), (0.16, "G4", 0.35, 0.3)],
    "coins": [(i * 0.07, note, 0.6 + i * 0.08, 0.35) for i, note in enumerate("B5 E6 B5 E6 G6".split())],
    "power-up": [(i * 0.05, note, 0.4 + i * 0.08, 0.4) for i, note in enumerate("G4 A4 C5 D5 E5 G5 A5 C6".split())],
    "level-up": [(0, "G4", 0.6, 0.5), (0.11, "C5", 0.7, 0.5), (0.22, "E5", 0.8, 0.5), (0.33, "G5", 0.9, 0.9),
                 (0.5, "C5", 0.5, 1.2), (0.5, "E6", 0.6, 1.1), (0.5, "C6", 1, 1.2)],
    "win": [(0, "C5", 0.7, 0.5), (0.1, "E5", 0.7, 0.5), (0.2, "G5", 0.8, 0.6), (0.3, "C6", 0.9, 0.8),
            (0.5, "A5", 0.7, 0.6), (0.65, "C5", 0.5, 1.3), (0.67, "G5", 0.6, 1.3), (0.69, "E6", 1, 1.3)],
    "lose": [(0, "G4", 0.9, 0.6), (0.2, "E4", 0.9, 0.6), (0.4, "D4", 0.8, 0.6), (0.6, "C4", 1, 1)],
}


def pitch(note):
    semitones = "C D EF G A B".index(note[0]) + 12 * int(note[1])
    return 440 * 2 ** ((semitones - 57) / 12)


def bar(frequency, ring):
    """A stroke on the bar: tones that swell for 3 ms and die away to a thousandth, high ones first."""
    for i in range(int(ring * RATE)):
        t = i / RATE
        tone = sum(loud * math.exp(-6.9 * t / (ring * life)) * math.sin(math.tau * frequency * partial * t)
                   for partial, loud, life in BAR)
        yield tone * min(1, t / 0.003)


def breath(length):
    """Air that rises and falls: noise without its hiss and without its rumble."""
    noise, soft, softer, rumble = random.Random(1), 0, 0, 0
    for i in range(int(length * RATE)):
        soft += 0.1 * (noise.uniform(-1, 1) - soft)
        softer += 0.1 * (soft - softer)
        rumble += 0.05 * (softer - rumble)
        yield 4 * (softer - rumble) * math.sin(math.pi * i / (length * RATE)) ** 2


def play(strokes):
    sound = [0.0] * int(max(start + ring for start, _, _, ring in strokes) * RATE + 1)
    for start, note, loud, ring in strokes:
        first = int(start * RATE)
        for i, value in enumerate(breath(ring) if note == "breath" else bar(pitch(note), ring)):
            sound[first + i] += loud * value

    fade = int(0.02 * RATE)
    for i in range(fade):
        sound[-1 - i] *= i / fade
    top = max(map(abs, sound))
    return [value / top * PEAK for value in sound]


def write(name, sound):
    file = io.BytesIO()
    with wave.open(file, "wb") as out:
        out.setnchannels(1)
        out.setsampwidth(2)
        out.setframerate(RATE)
        out.writeframes(array.array("h", (round(value * 32767) for value in sound)).tobytes())
    subprocess.run(["oggenc", "--quiet", "--quality=4", "--serial=1", f"--output={FOLDER / name}.ogg", "-"],
                   input=file.getvalue(), check=True)


if __name__ == "__main__":
    FOLDER.mkdir(parents=True, exist_ok=True)
    for name, strokes in SOUNDS.items():
        write(name, play(strokes))
