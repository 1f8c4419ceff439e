namespace Trovano;

/// <summary>
/// Hills, clouds and the land in front of them, too far away to come nearer. They move with the camera, so they never appear or stay
/// behind. Each zone may have a horizon and weather of its own.
/// </summary>
[Order(80)]
public sealed class Backdrop : Component
{
    const float ChangeSeconds = 4, Sunk = -90;

    /// <summary>Weather begins this far ahead of the camera, so that flakes and bubbles have spread when the rider gets there.</summary>
    static readonly Vector3 weatherAt = new(0, 9, 52);

    readonly record struct View(GameObject Horizon, Particles[] Weather, Skin? Sky);

    readonly List<View> views = [];
    MeshRenderer? clouds;
    int shown, left;
    float changed = 1;

    /// <summary>Changes to the horizon of another zone: the old one sinks while the new one rises.</summary>
    public void Show(int zone, bool atOnce)
    {
        zone = Math.Clamp(zone, 0, views.Count - 1);
        if (zone == shown) return;
        foreach (var falling in views[shown].Weather) falling.Stop();
        foreach (var falling in views[zone].Weather) falling.Play();
        (left, shown, changed) = (shown, zone, atOnce ? 1 : 0);
        Settle();
    }

    public override void OnAfterUpdate()
    {
        if (Camera.Main is { } camera) Object.Position = camera.Position with { Y = 0 };
        if (changed >= 1) return;
        changed = MathF.Min(1, changed + Time.Step / ChangeSeconds);
        Settle();
    }

    /// <summary>Paints the horizon of each zone in the colours of a festival.</summary>
    public void Wear(ReadOnlySpan<Skin> far)
    {
        for (int i = 0; i < Math.Min(far.Length, views.Count); i++)
        {
            views[i].Horizon.Get<MeshRenderer>()!.Skin = far[i];
            views[i] = views[i] with { Sky = far[i] };
        }
        clouds?.Skin = views[shown].Sky;
    }

    void Settle()
    {
        // Changed half-way, because the light changes as well at that moment and nobody notices.
        if (changed >= 0.5f) clouds?.Skin = views[shown].Sky;
        for (int i = 0; i < views.Count; i++) views[i].Horizon.On = i == shown || i == left && changed < 1;
        if (left != shown) views[left].Horizon.LocalPosition = new(0, Sunk * Ripple.Smooth(changed), 0);
        views[shown].Horizon.LocalPosition = new(0, Sunk * (1 - Ripple.Smooth(changed)), 0);
    }

    /// <summary>Built switched off, for the template of a world.</summary>
    public static GameObject Build(string place, params string[] zones)
    {
        var backdrop = new GameObject("backdrop");
        var sky = backdrop.Add<Backdrop>();
        var views = sky.views;
        var clouds = backdrop.Add(Painted(place, zones[0], "clouds"));
        clouds.Add<AutoMover>(static m => m.Drift(new(90, 0, 0), roundSeconds: 940));
        sky.clouds = clouds.Get<MeshRenderer>();
        if (Place.Named(place).SkyGlow is { } glow) backdrop.Add(Painted(place, zones[0], glow)).Get<MeshRenderer>()!.Matter = Matter.Light;
        foreach (string name in zones)
        {
            var zone = Place.Named(place).Zone(name);
            var horizon = backdrop.Add(Painted(place, name, zone.Horizon ?? "hills"));
            horizon.On = views.Count == 0;
            views.Add(new(horizon, [.. (zone.Weather ?? Place.Named(place).Weather).Select(style => Falling(backdrop, style, plays: views.Count == 0))],
                Scenery.Skin(place, name, Paint.Far)));
        }
        return backdrop;
    }

    /// <summary>Weather without a horizon. It moves with the camera, too.</summary>
    public static GameObject Weather(string style)
    {
        var sky = new GameObject(style).And<Backdrop>();
        Falling(sky, style, plays: true);
        return sky;
    }

    /// <summary>Makes something of a festival ready to stand on the horizon.</summary>
    public static GameObject Sight(GameObject thing)
    {
        thing.Get<MeshRenderer>()!.CastsShadow = false;
        return thing;
    }

    static Particles Falling(GameObject backdrop, string style, bool plays) =>
        backdrop.Add(new GameObject(style) { LocalPosition = weatherAt }).Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(style), plays));

    static GameObject Painted(string place, string zone, string prop) => Sight(Scenery.Build(place, zone, prop));
}
