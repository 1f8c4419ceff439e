namespace Trovano;

/// <summary>Runs faster and faster in its anger until something stops it.</summary>
public sealed class AnimalBoar : AnimalZoomer;
