/*
 * Names the stretches of a score, with Loop as the default value.
 */
namespace Engine.Sound;

enum Section : byte { Loop, Intro, Outro }
