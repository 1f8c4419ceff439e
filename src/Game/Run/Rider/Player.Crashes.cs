namespace Trovano;

public sealed partial class Player
{
    /// <summary>How deep a steed has fallen after so many seconds beyond an edge.</summary>
    public Curve edgeFallCurve = new((0, 0), (0.15f, 0.5f), (0.4f, -1.5f), (1, -16), (1.6f, -40));
}
