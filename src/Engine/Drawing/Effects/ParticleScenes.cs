/*
 * Sets up a scene for a particle style, with a ground, an object that carries the effect and a
 * camera that looks at it. Where the style depends on movement, a Runner moves the object, and the
 * camera goes along as its child.
 */
namespace Engine;

/// <summary>Shows each particle style alone. Those that leave traces run about, all others play again every two seconds.</summary>
sealed class ParticleScenes : Scenes
{
    static string[] All => Content.Names("Particles");

    [Scene(ForEach = nameof(All))]
    void Of(string name)
    {
        var style = ParticleStyle.Of(name);
        Size = (480, 480);
        // A lifetime of 1 gives 0.7 if the style loops, because 0.6 is below the minimum, and 0.4
        // if not.
        Seconds = style.Loops ? MathF.Max(0.7f, style.Lifetime * 0.6f) : style.Lifetime * 0.4f;
        Environment.Current = new();
        var ground = new MeshBuilder { Grain = 0 };
        ground.Box(new(0, -0.5f, 0), new(80, 0.5f, 200), 0);
        Show(new GameObject("ground")).Add<MeshRenderer>(r => (r.Mesh, r.Skin) = (ground.Build("ground"), Skin.Of("ground", "#5f8a86")));

        var source = Show(new GameObject(name), new(0, style.Way.Y < 0 ? 7 : 0.8f, 0));
        var particles = source.Add<Particles>(p => p.Style = style);
        // PerMetre and Carried both work from the distance the object moves, so at a standstill
        // they would have no effect.
        if (style.PerMetre > 0 || style.Carried > 0)
        {
            source.Position = new(0, 0.06f, 0);
            source.Add<Runner>();
            Camera.Object.SetParent(source);
        }
        float z = source.Position.Z;
        View(new(0, 5.5f, z - 10), new(0, 1.5f, z), fieldOfViewDegrees: 45);
        // Without Loops the effect stops playing after its Duration, so it must be restarted.
        if (!style.Loops) particles.Repeat(particles.Restart, 2, 2);
        Slider("speed", 0, 3, 1, speed => particles.SimulationSpeed = speed);
        Step("once more", particles.Restart);
    }

    sealed class Runner : Component
    {
        const float MetresPerSecond = 12;
        public override void OnUpdate() => Object.Position += Vector3.UnitZ * (MetresPerSecond * Time.Step);
    }
}
