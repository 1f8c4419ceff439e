namespace Engine;

/// <summary>A number that may be negative, such as an offset or an angle.</summary>
public sealed class SignedAttribute() : BetweenAttribute(-Written.Usual);
