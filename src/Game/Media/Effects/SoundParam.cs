namespace Trovano;

/// <summary>A number that an effect hands to its sound.</summary>
public sealed record SoundParam(string param, float value);
