namespace Publisher;

/// <summary>Where to send an answer: the name of an object in the game, and the method that gets the text.</summary>
public readonly record struct Address(string Object, string Method);
