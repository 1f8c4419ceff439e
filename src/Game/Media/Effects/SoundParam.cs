namespace Trovano;

/// <summary>A value that an effect sets for its sound.</summary>
public sealed record SoundParam(string param, float value);
