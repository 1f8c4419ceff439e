namespace Trovano;

/// <summary>How a young animal hops along: its height and its squeeze over one hop, and how many hops it makes in a second.</summary>
public sealed record Hop(string name, Curve curve, Curve squish, float speed, float lean = 0, bool neverStopMoving = false) : IShared;
