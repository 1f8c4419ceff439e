namespace Engine;

/// <summary>A rope between two objects: a lasso from the hand to its loop, a line of flags, the rail of a bridge.</summary>
public sealed class Rope : Component
{
    readonly Chain chain = new();

    public GameObject? From, To;

    /// <summary>How far the middle hangs below the straight line, in metres.</summary>
    public float Slack = 0.4f;

    /// <summary>How far the rope swings to the sides while it is thrown, in metres.</summary>
    public float Swing;

    public float Radius = 0.05f;
    public Colour Colour = Colour.Hex("#e9c98a");

    /// <summary>The rope as it hangs now. Null while one of its ends is gone.</summary>
    internal Chain? Laid
    {
        get
        {
            if (!From.Alive || !To.Alive) return null;
            Vector3 from = From.Position, to = To.Position;
            var side = Vector3.Cross(Vector3.UnitY, to - from);
            side = side.LengthSquared() > 1e-6f ? Vector3.Normalize(side) : Vector3.UnitX;
            Span<Vector3> points = stackalloc Vector3[Chain.Points];
            Span<float> radii = stackalloc float[Chain.Points];
            radii.Fill(Radius);
            radii[0] = radii[^1] = 0;
            for (int i = 0; i < Chain.Points; i++)
            {
                // At each end two points lie at the same place, which closes the tube.
                float t = Math.Clamp((i - 1) / (Chain.Points - 3f), 0, 1), sag = 4 * t * (1 - t);
                float wave = MathF.Sin(t * 9 - (float)Time.Now * 14);
                points[i] = Vector3.Lerp(from, to, t) - Vector3.UnitY * (sag * Slack) + side * (sag * wave * Swing);
            }
            chain.Lay(points, radii);
            return chain;
        }
    }
}
