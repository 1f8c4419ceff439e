namespace Engine;

/// <summary>A number that may go either way: an offset, an angle, a pull.</summary>
public sealed class SignedAttribute() : BetweenAttribute(-Written.Usual);
