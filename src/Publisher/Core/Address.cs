namespace Publisher;

/// <summary>Where an answer goes: an object of the game by its name, and the method that takes the text.</summary>
public readonly record struct Address(string Object, string Method);
