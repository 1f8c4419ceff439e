namespace Engine;

/// <summary>A number without the usual upper limit, such as coins or the seconds of a long wait.</summary>
public sealed class LargeAttribute(double least = 0) : BetweenAttribute(least, Written.Largest);
