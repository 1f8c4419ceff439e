namespace Trovano;

/// <summary>A sound that an object's animation can ask for by its id.</summary>
public sealed record AudioEventSelector(string id, string soundFile);
