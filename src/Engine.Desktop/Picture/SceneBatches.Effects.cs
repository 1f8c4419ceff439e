namespace Engine.Desktop;

/// <summary>Particles, ropes, trails and soft discs: many copies of a few small meshes.</summary>
sealed partial class SceneBatches
{
    void GatherEffects(Camera camera, in Frustum picture)
    {
        foreach (var component in Scene.Running<Particles>())
            if (component is Particles { Count: > 0 } particles && IsSeen(particles, camera)) Add(particles, picture);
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

    void Add(Particles particles, in Frustum picture)
    {
        var style = particles.Style;
        var batch = this[PassOf(style.Matter, fading: false)];
        var mesh = GpuMesh.Of(ParticleMeshes.Of(style.Shape));
        int white = table.Skin(Skin.Plain);
        foreach (ref readonly var particle in particles.Flying)
        {
            var pose = particles.Pose(particle, out var colour);
            if (style.Matter == Matter.Shade) colour *= shade;
            if (colour.A > 0 && picture.MaySee(pose.Translation, particle.Size))
                batch.Add(mesh, new(pose, colour, colour.A, Colour.Black, 0, 0, white), mirrored: false);
        }
    }

    void Add(Disc disc, in Frustum picture)
    {
        var pose = disc.Pose(out float opacity);
        if (picture.MaySee(pose.Translation, disc.Size.Length()))
            this[Pass.Shade].Add(GpuMesh.Of(DiscMesh.Soft), new(pose, shade, opacity, Colour.Black, 0, 0, table.Skin(Skin.Plain)), mirrored: false);
    }
}
