namespace Trovano;

/// <summary>A sound that the moves of an object can ask for by its id.</summary>
public sealed record AudioEventSelector(string id, string soundFile);
