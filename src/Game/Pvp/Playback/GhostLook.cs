namespace Trovano;

/// <summary>One sees through rivals, so that nobody hides the way, and less still of whoever rides beside the player. They glow in the colour of their lane.</summary>
sealed class GhostLook
{
    const float Opacity = 0.55f, OpacityNear = 0.25f, Near = 4, Light = 0.22f;

    static readonly Hue[] lanes = [Hue.Gold, Hue.Blue, Hue.Red, Hue.Green];

    readonly List<MeshRenderer> parts;
    readonly Disc? disc;
    readonly float discOpacity;
    float shown = Opacity;

    /// <summary>Nobody looks closely at a ghost: the simpler form does, in as few triangles as from afar. Shadows neither come from it nor fall on it.</summary>
    public GhostLook(GameObject body)
    {
        parts = body.All<MeshRenderer>(hidden: true);
        foreach (var part in parts) (part.Alpha, part.CastsShadow, part.ReceivesShadow, part.IsRough, part.Mesh) = (Opacity, false, false, true, part.FarMesh ?? part.Mesh);
        (disc, discOpacity) = (body.Get<Disc>(), body.Get<Disc>()?.Opacity ?? 0);
    }

    public static Hue HueOf(int track) => lanes[track & 3];

    public void Wear(int track)
    {
        var rim = HueOf(track).Top;
        foreach (var part in parts) part.Glow = new(rim.R * Light, rim.G * Light, rim.B * Light);
    }

    /// <summary>Each frame, with the place of the ghost's animal.</summary>
    /// <param name="share">From 0 to 1 it comes out of the air.</param>
    public void Show(Vector3 place, float share = 1)
    {
        bool near = Player.Instance.steed.Live is { } steed && Vector3.DistanceSquared(steed.Position, place) < Near * Near;
        float opacity = share * (near ? OpacityNear : Opacity);
        if (opacity == shown) return;
        shown = opacity;
        foreach (var part in parts) (part.Alpha, part.Visible) = (opacity, opacity > 0);
        disc?.Opacity = discOpacity * share;
    }
}
