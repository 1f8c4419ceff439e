namespace Trovano;

/// <summary>Makes rivals transparent, so that they don't hide the way, and even more so beside the player. They glow in the colour of their lane.</summary>
sealed class GhostLook
{
    const float Opacity = 0.55f, OpacityNear = 0.25f, Near = 4, Light = 0.22f;

    static readonly Hue[] lanes = [Hue.Gold, Hue.Blue, Hue.Red, Hue.Green];

    readonly List<MeshRenderer> parts;
    readonly Disc? disc;
    readonly float discOpacity;
    float shown = Opacity;

    /// <summary>Ghosts use the simple model for things far away, and neither throw nor receive shadows: nobody looks at them closely.</summary>
    public GhostLook(GameObject body)
    {
        parts = body.All<MeshRenderer>(hidden: true);
        foreach (var part in parts)
            (part.Alpha, part.CastsShadow, part.ReceivesShadow, part.IsRough, part.Mesh) = (Opacity, false, false, true, part.FarMesh ?? part.Mesh);
        (disc, discOpacity) = (body.Get<Disc>(), body.Get<Disc>()?.Opacity ?? 0);
    }

    public static Hue HueOf(int track) => lanes[track & 3];

    public void Wear(int track)
    {
        var rim = HueOf(track).Top;
        foreach (var part in parts) part.Glow = new(rim.R * Light, rim.G * Light, rim.B * Light);
    }

    /// <summary>Called every frame with the place of the ghost's animal.</summary>
    /// <param name="share">Grows from 0 to 1 while the ghost appears.</param>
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
