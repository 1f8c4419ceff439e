namespace Engine.Sound;

enum OrderKind : byte { Play, Change, Stop, PlayPiece, Section, Fader, Scene, Silence }

/// <summary>What the game tells the sound thread. A struct, so that it allocates nothing.</summary>
/// <param name="Sound">The number of the sound that the order is about.</param>
/// <param name="Bus">The bus that the order is about, or on which the sound plays.</param>
/// <param name="Heard">How the sound is heard. For a bus only gain and cut-off count.</param>
/// <param name="Seconds">How long the change takes.</param>
/// <param name="What">The sound or the piece of music to play.</param>
readonly record struct Order(OrderKind Kind, int Sound = 0, int Bus = 0,
    Heard Heard = default, float Seconds = 0, object? What = null, Section Section = default);
