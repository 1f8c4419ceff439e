/*
 * Builds the backdrop for won hats from generated meshes, particles and an animator that turns the
 * wheel. Piece runs a shape method on a MeshBuilder and wraps the mesh in an object, and the Paint
 * values pick the colours. While the scenery is enabled it replaces the global lighting, and it
 * puts the former one back when disabled.
 */
namespace Trovano;

/// <summary>A podium on a cloud before a wheel of rays, in a light of its own, whatever the weather is where the rider comes from.</summary>
public sealed class HatScenery : Component
{
    /// <summary>
    /// Must be divisible by four. An even number lets the two colours alternate all the way round,
    /// and half a turn must also pass an even number of rays, here 14, for the wheel to look the
    /// same after buildingUp.
    /// </summary>
    const int Rays = 28;
    const float WheelBehind = 7, WheelRadius = 24, BuildUpSeconds = 3.4f;

    /// <summary>
    /// Each value is an index into the colours of Paints, from Ray at 0 to Cloud at 5, so both
    /// lists must keep the same order.
    /// </summary>
    enum Paint { Ray, BetweenRays, Podium, Gold, Bulb, Cloud }

    static Skin Paints => Skin.Of("hat scenery", "#a678f0ff", "#8a5be0ff", "#e8485a", "#ffcf4a30", "#fff6c8ff", "#fff0fa90");

    /// <summary>
    /// The lighting that was current when the scenery was enabled.
    /// </summary>
    Lighting? outside;

    /// <summary>Its animator is sent "Reward" when a hat is about to appear.</summary>
    public static GameObject Build()
    {
        var wheel = Piece("Wheel", Wheel);
        wheel.LocalPosition = new(0, 1.6f, WheelBehind);
        var stars = new GameObject("Stars") { LocalPosition = new(0, 2, 2.5f) }.And<Particles>(static p => (p.Style, p.RealTime) = (ParticleStyle.Of("StageStars"), true));
        var confetti = new GameObject("Confetti") { LocalPosition = new(0, 1.6f, 1.2f) }
            .And<Particles>(static p => (p.Style, p.RealTime, p.PlaysWhenShown) = (ParticleStyle.Of("StageConfetti"), true, false));
        return new GameObject("Scenery").And<HatScenery>().And<Animator>(static a => (a.Controller, a.RealTime) = (Moves(), true))
            .With(wheel, Piece("Podium", Podium), stars, confetti);
    }

    /// <summary>
    /// The right side is evaluated first, so the old lighting is kept before Portrait replaces it.
    /// </summary>
    public override void OnEnable() => (outside, Environment.Current) = (Environment.Current, Lighting.Of("Portrait"));
    public override void OnDisable() => Environment.Current = outside ?? Environment.Current;

    static AnimatorController Moves()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        // One turn in 40 seconds, repeated: after 10 seconds the wheel stands at 90 degrees.
        layer.State("turning", new("turning", 40, true) { Pose = static (scenery, seconds, _) => Turn(scenery, seconds / 40) });
        // The square makes the wheel gather speed: 45 degrees at 1.7 seconds, 180 at 3.4. Then
        // turning starts from 0 without a blend, which does not show because the pattern repeats
        // after half a turn.
        layer.State("buildingUp", new("buildingUp", BuildUpSeconds) { Pose = static (scenery, seconds, _) => Turn(scenery, MathF.Pow(seconds / BuildUpSeconds, 2) / 2) });
        layer.On("Reward", "buildingUp", blend: 0).After("buildingUp", "turning", blend: 0);
        return controller;

        // Finds the wheel by name, so the name given in Build must stay "Wheel".
        static void Turn(Animator scenery, float turns) => scenery.Object.Find("Wheel")!.LocalEuler = new(0, 0, 360 * turns);
    }

    static GameObject Piece(string name, Action<MeshBuilder> shape)
    {
        var clay = new MeshBuilder { Grain = 0, Softness = 0.5f };
        shape(clay);
        return new GameObject(name).And<MeshRenderer>(r => (r.Mesh, r.Skin, r.CastsShadow) = (clay.Build(name), Paints, false));
    }

    static void Wheel(MeshBuilder clay)
    {
        // Shade is set at the corners, so the inner rings are there to carry its fall from the
        // centre to radius 8. Beyond that it stays at its darkest. The first ring has radius 0,
        // which narrows the innermost facets to triangles.
        float[] rings = [0, 2, 4, 8, WheelRadius];
        var facets = new Facets();
        for (int ray = 0; ray < Rays; ray++)
            for (int ring = 1; ring < rings.Length; ring++)
                facets.Add((int)(ray % 2 == 0 ? Paint.Ray : Paint.BetweenRays), At(ray, ring - 1), At(ray + 1, ring - 1), At(ray + 1, ring), At(ray, ring));
        clay.Add(facets, closed: false);
        // Bright behind the rider, dark towards the edges.
        foreach (ref var corner in clay.Corners) corner.Shade *= Vector3.Lerp(new(1.5f, 1.45f, 1.1f), new(0.5f, 0.45f, 0.7f), MathF.Min(corner.Position.Length() / 8, 1));

        // Angles are in whole turns, so ray 28 lands on ray 0 and closes the wheel.
        Vector3 At(int ray, int ring) => new Vector3(Wave.Cos(ray / (float)Rays), Wave.Sin(ray / (float)Rays), 0) * rings[ring];
    }

    static void Podium(MeshBuilder clay)
    {
        const int bulbs = 8, puffs = 11;
        // The three drums share their edges at -0.09 and -0.4, so the podium has no gaps from 0
        // down to -0.5.
        Drum(0, -0.09f, 1.08f, Paint.Gold);
        Drum(-0.09f, -0.4f, 1, Paint.Podium);
        Drum(-0.4f, -0.5f, 1.12f, Paint.Gold);
        // Radius 1.01 sets the bulbs on the wall of the middle drum, whose radius is 1, about
        // halfway up.
        for (int i = 0; i < bulbs; i++) clay.Gem(Round(i / (float)bulbs, 1.01f, -0.25f), new(0.08f), (int)Paint.Bulb);
        for (int i = 0; i < puffs; i++) clay.Gem(Round(i / (float)puffs, 1.25f, -0.78f), new Vector3(0.56f, 0.34f, 0.5f) * (1 + 0.2f * Wave.Sin(i * 0.37f)), (int)Paint.Cloud, 10, 6);

        void Drum(float top, float bottom, float radius, Paint paint) => clay.Tube([new(0, top, 0), new(0, bottom, 0)], [radius, radius], (int)paint, Vector3.UnitZ, 0, 0, 0.58f);
        static Vector3 Round(float turns, float radius, float height) => new(Wave.Sin(turns) * radius, height, Wave.Cos(turns) * radius);
    }
}
