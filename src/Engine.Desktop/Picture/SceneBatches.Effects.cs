namespace Engine.Desktop;

/// <summary>Gathers particles, ropes, trails and soft discs, which are many copies of a few small meshes.</summary>
sealed partial class SceneBatches
{
    const float Faintest = 0.02f, FadeSpeed = 3;

    /// <summary>The largest size of a leaf on the screen, so that one that drifts past the camera does not fill it.</summary>
    const float LargestLeaf = 0.035f;

    void GatherEffects(Camera camera, in Frustum picture, in Sight sight)
    {
        foreach (var component in Scene.Running<Particles>())
            if (component is Particles { Count: > 0 } particles && IsSeen(particles, camera)) Add(particles, picture, sight);
        foreach (var component in Scene.Running<Disc>())
            if (component is Disc disc && IsSeen(disc, camera)) Add(disc, picture);
        foreach (var component in Scene.Running<Rope>())
            if (component is Rope rope && IsSeen(rope, camera) && rope.Laid is { } chain && picture.MaySee(chain.Bounds))
                this[Pass.Solid].Add(GpuMesh.Of(ChainMesh.Rope), Bent(rope, chain, rope.Colour), mirrored: false);
        foreach (var component in Scene.Running<Trail>())
            if (component is Trail trail && IsSeen(trail, camera) && trail.Laid is var chain && picture.MaySee(chain.Bounds))
                this[Pass.Light].Add(GpuMesh.Of(ChainMesh.Trail), Bent(trail, chain, trail.Colour), mirrored: false);
    }

    static bool IsSeen(Component component, Camera camera) => (component.Object.Layer & camera.Sees) != 0;

    Copy Bent(Component of, Chain chain, Colour colour) =>
        new(Matrix4x4.Identity, colour, colour.A, Colour.Black, 0, table.Pose(of, chain.Joints), table.Skin(Skin.Plain));

    void Add(Particles particles, in Frustum picture, in Sight sight)
    {
        var style = particles.Style;
        var batch = this[PassOf(style.Matter, Pass.Solid)];
        var (fine, small) = (GpuMesh.Of(ParticleMeshes.Of(style.Shape)), GpuMesh.Of(ParticleMeshes.Small(style.Shape)));
        // Dust has no clear outline, so a simple mesh is enough. Of a bubble one sees nothing but the outline.
        float fineFrom = style.Matter == Matter.Glass ? 0 : limits.FineParticlesFrom;
        int white = table.Skin(Skin.Plain);
        foreach (ref readonly var particle in particles.Flying)
        {
            var pose = particles.Pose(particle, out var colour);
            float radius = MathF.Max(pose.X.Length(), pose.Z.Length()) / 2, size = sight.SizeOf(pose.Translation, radius);
            if (style.Matter == Matter.Solid && size > LargestLeaf) pose = Matrix4x4.CreateScale(LargestLeaf / size) * pose;
            // Prints lie flat on the ground, so they look half as large as something that stands.
            if (style.Matter == Matter.Shade) (colour, size) = (colour * shade, size / 2);
            // Small particles become transparent before they are left out. Otherwise a trail would end abruptly.
            float opacity = colour.A * MathF.Min((size / limits.SmallestSeen - 1) * FadeSpeed, 1);
            if (opacity > Faintest && picture.MaySee(pose.Translation, radius * 2))
                batch.Add(size < fineFrom ? small : fine, new(pose, colour, opacity, Colour.Black, 0, 0, white), mirrored: false);
        }
    }

    void Add(Disc disc, in Frustum picture)
    {
        var pose = disc.Pose(out float opacity);
        if (picture.MaySee(pose.Translation, disc.Size.Length()))
            this[Pass.Shade].Add(GpuMesh.Of(DiscMesh.Soft), new(pose, shade, opacity, Colour.Black, 0, 0, table.Skin(Skin.Plain)), mirrored: false);
    }
}
