namespace Trovano;

/// <summary>The plain one: it runs until something stops it.</summary>
public sealed class AnimalBoar : AnimalZoomer;
