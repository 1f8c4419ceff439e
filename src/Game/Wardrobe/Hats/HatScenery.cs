/*
 * Build puts the scenery together from generated meshes and particles, and its animator turns the
 * wheel of rays. The trigger makes the wheel start slowly and gather speed before it returns to
 * steady turning. HatRewardScreen finds the confetti by name and restarts it when a prize is
 * revealed. While enabled, the scenery replaces the shared Environment.Current, and it hands the
 * earlier light back when disabled.
 */
namespace Trovano;

/// <summary>The scenery of the stage: a podium on a cloud in front of a wheel of rays. It has its own light, whatever the weather is in the world.</summary>
public sealed class HatScenery : Component
{
    const int Rays = 28;
    const float WheelBehind = 7, WheelRadius = 24, BuildUpSeconds = 3.4f, PodiumSize = 3;

    /// <summary>
    /// These are cast to an index into the colours of Paints, so both must keep the same order.
    /// </summary>
    enum Paint { Ray, BetweenRays, Cloud }

    static Skin Paints => Skin.Of("hat scenery", "#a678f0ff", "#8a5be0ff", "#fff0fa90");

    Lighting? outside;

    /// <summary>Its animator gets the trigger "Reward" when a hat is about to appear.</summary>
    public static GameObject Build()
    {
        var wheel = Piece("Wheel", Wheel);
        wheel.LocalPosition = new(0, 1.6f, WheelBehind);
        var podium = Podium.Build(Hue.Red);
        podium.LocalScale = new(PodiumSize);
        var stars = new GameObject("Stars") { LocalPosition = new(0, 2, 2.5f) }.And<Particles>(static p => (p.Style, p.RealTime) =
            (ParticleStyle.Of("StageStars"), true));
        var confetti = new GameObject("Confetti") { LocalPosition = new(0, 1.6f, 1.2f) }
            .And<Particles>(static p => (p.Style, p.RealTime, p.PlaysWhenShown) = (ParticleStyle.Of("StageConfetti"), true, false));
        return new GameObject("Scenery").And<HatScenery>().And<Animator>(static a => (a.Controller, a.RealTime) = (Moves(), true))
            .With(wheel, podium, Piece("Cloud", Cloud), stars, confetti);
    }

    /// <summary>
    /// The right side is read first, so outside gets the light from before the switch.
    /// </summary>
    public override void OnEnable() => (outside, Environment.Current) = (Environment.Current, Lighting.Of("Portrait"));
    public override void OnDisable() => Environment.Current = outside ?? Environment.Current;

    static AnimatorController Moves()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("turning", new("turning", 40, true) { Pose = static (scenery, seconds, _) => Turn(scenery, seconds / 40) });
        // The angle grows with the square of the time and reaches half a turn after 3.4 seconds.
        // Steady turning then begins at 0 without a blend. That jump is 14 of the 28 rays, an even
        // number, so light and dark rays still match.
        layer.State("buildingUp", new("buildingUp", BuildUpSeconds)
        {
            Pose = static (scenery, seconds, _) => Turn(scenery, MathF.Pow(seconds / BuildUpSeconds, 2) / 2)
        });
        layer.On("Reward", "buildingUp", blend: 0).After("buildingUp", "turning", blend: 0);
        return controller;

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
        // The shade is set only at corners, so the inner rings carry the fade: a quarter done at
        // radius 2, half at 4 and complete at 8. From there to the edge the wheel is evenly dark.
        float[] rings = [0, 2, 4, 8, WheelRadius];
        var facets = new Facets();
        for (int ray = 0; ray < Rays; ray++)
            for (int ring = 1; ring < rings.Length; ring++)
                facets.Add((int)(ray % 2 == 0 ? Paint.Ray : Paint.BetweenRays), At(ray, ring - 1), At(ray + 1, ring - 1), At(ray + 1, ring), At(ray, ring));
        clay.Add(facets, closed: false);
        // The rays are bright behind the rider and dark towards the edges.
        foreach (ref var corner in clay.Corners)
            corner.Shade *= Vector3.Lerp(new(1.5f, 1.45f, 1.1f), new(0.5f, 0.45f, 0.7f), MathF.Min(corner.Position.Length() / 8, 1));

        Vector3 At(int ray, int ring) => new Vector3(Wave.Cos(ray / (float)Rays), Wave.Sin(ray / (float)Rays), 0) * rings[ring];
    }

    static void Cloud(MeshBuilder clay)
    {
        const int puffs = 11;
        for (int i = 0; i < puffs; i++)
        {
            float turn = i / (float)puffs;
            // The last sine keeps each puff between 0.8 and 1.2 times the base size, so that the
            // ring looks uneven.
            clay.Gem(new(Wave.Sin(turn) * 1.35f, -0.72f, Wave.Cos(turn) * 1.35f),
                new Vector3(0.56f, 0.34f, 0.5f) * (1 + 0.2f * Wave.Sin(i * 0.37f)), (int)Paint.Cloud, 10, 6);
        }
    }
}
