namespace Engine;

/// <summary>A number that may be as large as it likes: coins, or the seconds of a long wait.</summary>
public sealed class LargeAttribute(double least = 0) : BetweenAttribute(least, Written.Largest);
