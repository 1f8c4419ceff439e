namespace Trovano;

/// <summary>
/// Spots, cracks, grass and pebbles on the track. A few plots of them are made once for each zone and laid side by side. So a wide track
/// has as many as a narrow one, and a new piece costs no more than a copy.
/// </summary>
static class Litter
{
    public const int Variants = 7;
    const float Width = 8;

    public static MeshBuilder Make(Place place, string zone, int variant)
    {
        var builder = new MeshBuilder { Far = true, Softness = 0, Grain = 0.02f };
        var dice = new Dice(SceneryStore.SeedOf("litter", variant));
        new PropMaker(place, Paint.Land, builder, dice) { OnLand = static at => at, Variant = variant }.Add(place.Zone(zone).Ground);
        return builder;
    }

    /// <summary>Chooses the plots for a piece of track. There is one edge for the start of each tile, and one for the end of the last.</summary>
    public static IEnumerable<(int Variant, Matrix4x4 Place)> Over(TrackEdge[] edges, int seed)
    {
        var dice = new Dice(SceneryStore.SeedOf("plots", seed));
        for (int tile = 0; tile + 1 < edges.Length; tile++)
        {
            float left = MathF.Max(edges[tile].Left, edges[tile + 1].Left), right = MathF.Min(edges[tile].Right, edges[tile + 1].Right);
            int plots = Math.Max(1, (int)((right - left) / Width)), first = dice.Range(0, Variants);
            float width = (right - left) / plots;
            for (int plot = 0; plot < plots; plot++)
            {
                var size = Matrix4x4.CreateScale(width / Width * (dice.Chance(0.5f) ? 1 : -1), 1, 1);
                yield return ((first + plot) % Variants, size * Matrix4x4.CreateTranslation(left + width * (plot + 0.5f), 0, edges[tile].Z));
            }
        }
    }
}
