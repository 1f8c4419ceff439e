namespace Trovano;

/// <summary>
/// Hills, clouds and the land before them, too far away to come nearer: they go wherever the camera goes, so nothing of
/// them ever appears or is left behind.
/// </summary>
[Order(80)]
public sealed class Backdrop : Component
{
    /// <summary>Far enough ahead that flakes and bubbles have spread when the rider gets there.</summary>
    static readonly Vector3 weatherAt = new(0, 9, 52);

    public override void OnAfterUpdate()
    {
        if (Camera.Main is { } camera) Object.Position = camera.Position with { Y = 0 };
    }

    /// <summary>Asleep, for the template of a world.</summary>
    public static GameObject Build(string place, string zone)
    {
        var backdrop = new GameObject("backdrop");
        backdrop.Add<Backdrop>();
        backdrop.Add(Painted(place, zone, "hills"));
        backdrop.Add(Painted(place, zone, "clouds")).Add<Drifting>(static d => (d.Reach, d.RoundSeconds) = (new(90, 0, 0), 940));
        if (Place.Named(place).SkyGlow is { } glow) backdrop.Add(Painted(place, zone, glow)).Get<MeshRenderer>()!.Matter = Matter.Light;
        foreach (string style in Place.Named(place).Weather)
            backdrop.Add(new GameObject(style) { LocalPosition = weatherAt }).Add<Particles>(p => p.Style = ParticleStyle.Of(style));
        return backdrop;
    }

    static GameObject Painted(string place, string zone, string prop)
    {
        var painted = Scenery.Build(place, zone, prop);
        painted.Get<MeshRenderer>()!.CastsShadow = false;
        return painted;
    }
}
