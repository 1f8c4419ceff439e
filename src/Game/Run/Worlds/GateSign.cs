namespace Trovano;

/// <summary>The banner that hangs in the arch between two zones and bears the name of the next.</summary>
static class GateSign
{
    const float MetresOfAUnit = 0.01f, Height = 7.9f;

    [Template("Worlds/{area}/Gates/banner")]
    static GameObject Build(string area)
    {
        // Wider than the banner: the name in the middle is whole, and runs on to both sides.
        var text = Kit.Text("Zone Title", "", Theme.Hero.At(104)).At(Anchor.Centre, 0, 0, 6000, 150);
        var banner = Kit.Box("banner").Sized(1380, 176).And<Canvas>(static c => c.Space = CanvasSpace.World)
            .With(Kit.Panel("cloth", Look.Banner, Hue.Red).Fill().And<ClipBox>().With(text));
        banner.Layer = Layers.Default;
        banner.LocalPosition = new(0, Height, -2.5f);
        banner.LocalScale = new(MetresOfAUnit);

        var gate = new GameObject("gate") { Tag = ChunkMeshCombiner.KeptTag };
        gate.Add(banner);
        gate.Add<ZoneTransition>(g => g.transitionText = text.Get<Text>());
        // Scenery at the level's edge lies in the piece's own mesh, and nobody bumps into it.
        gate.Add<Obstacle>(static o => (o.isLevelEdge, o.justScenery) = (true, true));
        return gate;
    }
}
