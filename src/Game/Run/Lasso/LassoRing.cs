namespace Trovano;

/// <summary>Shows on the ground how far the lasso reaches. It opens like a thrown loop, and turns green when an animal is within reach.</summary>
public sealed class LassoRing : Component
{
    const float OpensWithin = 0.18f, TurnDegrees = 50, Height = 0.12f;

    static readonly Colour ready = Colour.Hex("#8cf03c");

    public Colour calm = Colour.Hex("#fffbe8");

    public MeshRenderer? line, inside;

    /// <summary>Real seconds since the ring appeared, because game time is slow in a flight.</summary>
    float age;

    public override void OnEnable() => Open(0);

    public override void OnUpdate()
    {
        Open(age + Time.RealStep);
        bool reaches = Player.Instance.landingRange.Live?.targetedAnimal is not null;
        line!.Tint = inside!.Tint = reaches ? ready : calm;
    }

    void Open(float seconds)
    {
        age = seconds;
        float size = Ease.QuadOut(Math.Clamp(age / OpensWithin, 0.1f, 1));
        Object.LocalScale = new(size, 1, size);
        Object.LocalEuler = new(0, TurnDegrees * age, 0);
    }

    public static GameObject Build(float radius, Colour? calm = null)
    {
        var ring = new GameObject("lassoRing") { LocalPosition = new(0, Height, 0) };
        var inside = ring.Add(GroundRings.Whole("inside", 0, radius, opacity: 0.13f));
        var line = ring.Add(GroundRings.Dashed("line", radius - 0.42f, radius, dashes: 18));
        line.LocalPosition = new(0, 0.03f, 0);
        return ring.And<LassoRing>(r => (r.line, r.inside, r.calm) = (line.Get<MeshRenderer>(), inside.Get<MeshRenderer>(), calm ?? r.calm));
    }
}
