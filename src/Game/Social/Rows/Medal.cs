namespace Trovano;

/// <summary>The place on a leaderboard, on a disc of gold, silver or bronze. All places from the fourth on look alike.</summary>
static class Medal
{
    const float Size = 52;

    public static GameObject Build(int place)
    {
        var metal = place switch { 1 => Hue.Gold, 2 => Hue.Grey, 3 => Hue.Orange, _ => Hue.Violet };
        return Kit.Panel("Place", Look.Disc, metal).Sized(Size, Size)
            .With(Kit.Text("Text", place < 1 ? "–" : $"{place:N0}", Theme.Number.At(Size / 2).On(metal)).BestFit().Fill(3, 0, 3, 0));
    }
}
