namespace Engine;

/// <summary>A band of light behind a moving object.</summary>
[Order(70)]
public sealed class Trail : Component
{
    readonly Chain chain = new();
    readonly Vector3[] points = new Vector3[Chain.Points];
    float since;

    /// <summary>How long each piece of the band lasts, in seconds.</summary>
    public float Lifetime = 0.5f;

    public float Radius = 0.12f;
    public Colour Colour = Colour.White;

    public override void OnEnable() => Clear();

    /// <summary>Removes the band and begins a new one here. Needed after the object has jumped to another place.</summary>
    public void Clear()
    {
        Array.Fill(points, Object.Position);
        since = 0;
    }

    public override void OnAfterUpdate()
    {
        float step = Lifetime / (Chain.Points - 1);
        for (since += Time.Step; since >= step; since -= step) Array.Copy(points, 0, points, 1, points.Length - 1);
        points[0] = Object.Position;
    }

    internal Chain Laid
    {
        get
        {
            Span<float> radii = stackalloc float[Chain.Points];
            for (int i = 0; i < radii.Length; i++) radii[i] = Radius * (1 - i / (radii.Length - 1f));
            radii[0] = 0;
            chain.Lay(points, radii);
            return chain;
        }
    }
}
