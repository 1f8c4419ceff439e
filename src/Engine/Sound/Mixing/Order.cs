namespace Engine.Sound;

enum OrderKind : byte { Play, Change, Stop, PlayPiece, Section, Fader, Scene, Silence }

/// <summary>What the game tells the sound thread. A value, so that telling costs no memory.</summary>
/// <param name="Sound">The number of the sound that is meant.</param>
/// <param name="Bus">The bus that is meant, or on which the sound plays.</param>
/// <param name="Heard">How it is heard; a bus uses gain and cut-off.</param>
/// <param name="Seconds">How long the change takes.</param>
/// <param name="What">The serving or the piece to play.</param>
readonly record struct Order(OrderKind Kind, int Sound = 0, int Bus = 0, Heard Heard = default, float Seconds = 0, object? What = null, Section Section = default);
