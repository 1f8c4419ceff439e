using static Engine.Anchor;

namespace Trovano;

/// <summary>All that a subscription gives, a golden card for each thing, and a plus between them.</summary>
static class SubsribeRewardUI
{
    public const float Height = 128;
    const int columnCount = 3;
    const float Width = 214, Gap = 12, PlusSize = 40;

    public static IEnumerable<GameObject> Rows(SubscribeModel model) =>
        model.RewardItems.Chunk(columnCount).Select(row => Kit.Row("Row", Gap, Centre).Sized(0, Height).With([.. row.Select((item, place) => Card(model, item, place))]));

    static GameObject Card(SubscribeModel model, SubscribeRewardItemData item, int place) => Kit.Panel("Reward", Look.Card, Hue.Gold, 24).Sized(Width, Height).With(
        Kit.Icon("Icon", "gift", 76).Set<Image>(i => i.Sprite = item.Picture).At(Top, 0, -8),
        Kit.Text("Name", item.Title(model), Theme.Head.At(21)).BestFit().Wide(Bottom, 11, 32, 8, 8),
        // Before the later one of two cards, which lies over the other.
        place == 0 ? null : Kit.Panel("Plus", Look.Disc, Hue.Teal).At(Left, -(PlusSize + Gap) / 2, 0, PlusSize, PlusSize).With(Kit.Icon("Sign", "plus", 30).At(Centre, 0, 1)));
}
