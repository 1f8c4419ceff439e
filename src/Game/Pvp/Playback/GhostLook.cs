namespace Trovano;

/// <summary>One sees through rivals, so that nobody hides the way, and less still of whoever rides beside the player. They glow in the colour of their lane.</summary>
sealed class GhostLook
{
    const float Opacity = 0.55f, OpacityNear = 0.25f, Near = 4, Light = 0.22f;

    static readonly Hue[] lanes = [Hue.Gold, Hue.Blue, Hue.Red, Hue.Green];

    readonly List<MeshRenderer> parts;
    bool isNear;

    /// <summary>Nobody looks closely at a ghost: the simpler form does, and no shadow.</summary>
    public GhostLook(GameObject body)
    {
        parts = body.All<MeshRenderer>(hidden: true);
        foreach (var part in parts) (part.Alpha, part.CastsShadow, part.Mesh) = (Opacity, false, part.FarMesh ?? part.Mesh);
    }

    public static Hue HueOf(int track) => lanes[track & 3];

    public void Wear(int track)
    {
        var rim = HueOf(track).Top;
        foreach (var part in parts) part.Glow = new(rim.R * Light, rim.G * Light, rim.B * Light);
    }

    /// <summary>Each frame, with the place of the ghost's animal.</summary>
    public void KeepOutOfTheWay(Vector3 place)
    {
        bool near = Player.Instance.steed.Live is { } steed && Vector3.DistanceSquared(steed.Position, place) < Near * Near;
        if (near == isNear) return;
        isNear = near;
        foreach (var part in parts) part.Alpha = near ? OpacityNear : Opacity;
    }
}
