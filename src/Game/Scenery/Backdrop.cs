namespace Trovano;

/// <summary>
/// Hills, clouds and the land before them, too far away to come nearer: they go wherever the camera goes, so nothing of
/// them ever appears or is left behind. Each zone may have a horizon and a weather of its own.
/// </summary>
[Order(80)]
public sealed class Backdrop : Component
{
    const float ChangeSeconds = 4, Sunk = -90;

    /// <summary>Far enough ahead that flakes and bubbles have spread when the rider gets there.</summary>
    static readonly Vector3 weatherAt = new(0, 9, 52);

    readonly record struct View(GameObject Horizon, Particles[] Weather, Skin? Sky);

    readonly List<View> views = [];
    MeshRenderer? clouds;
    int shown, left;
    float changed = 1;

    /// <summary>One horizon goes down while the other one comes up behind it.</summary>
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

    /// <summary>The colours of a festival, for each zone.</summary>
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
        // The light is on its half way then, and nobody sees them change.
        if (changed >= 0.5f) clouds?.Skin = views[shown].Sky;
        for (int i = 0; i < views.Count; i++) views[i].Horizon.On = i == shown || i == left && changed < 1;
        if (left != shown) views[left].Horizon.LocalPosition = new(0, Sunk * Ripple.Smooth(changed), 0);
        views[shown].Horizon.LocalPosition = new(0, Sunk * (1 - Ripple.Smooth(changed)), 0);
    }

    /// <summary>Asleep, for the template of a world.</summary>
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
            views.Add(new(horizon, [.. (zone.Weather ?? Place.Named(place).Weather).Select(style => Falling(backdrop, style, plays: views.Count == 0))], Scenery.Skin(place, name, Paint.Far)));
        }
        return backdrop;
    }

    /// <summary>Weather alone, which goes with the camera too.</summary>
    public static GameObject Weather(string style)
    {
        var sky = new GameObject(style).And<Backdrop>();
        Falling(sky, style, plays: true);
        return sky;
    }

    /// <summary>Something of a festival that stands there too.</summary>
    public static GameObject Sight(GameObject thing)
    {
        thing.Get<MeshRenderer>()!.CastsShadow = false;
        return thing;
    }

    static Particles Falling(GameObject backdrop, string style, bool plays) =>
        backdrop.Add(new GameObject(style) { LocalPosition = weatherAt }).Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(style), plays));

    static GameObject Painted(string place, string zone, string prop) => Sight(Scenery.Build(place, zone, prop));
}
