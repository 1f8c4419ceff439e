using static Engine.Anchor;

namespace Trovano;

/// <summary>The things that a membership gives: a golden card for each, with a plus between them.</summary>
static class SubsribeRewardUI
{
    public const float Room = 270;
    const int columnCount = 3;
    const float Width = 214, Gap = 12, Height = (Room - Gap) / 2, PlusSize = 40, GroundSize = 88;

    /// <summary>The rows of cards. A single row is twice as high, and its cards say more.</summary>
    public static IEnumerable<GameObject> Rows(SubscribeModel model)
    {
        bool isSingle = model.RewardItems.Length <= columnCount;
        return model.RewardItems.Chunk(columnCount).Select(row => Kit.Row("Row", Gap, Centre).Sized(0, isSingle ? Room : Height)
            .With([.. row.Select((item, place) => Card(model, item, place, isSingle))]));
    }

    static GameObject Card(SubscribeModel model, SubscribeRewardItemData item, int place, bool tellsMore) =>
        Kit.Panel("Reward", Look.Card, Hue.Gold, 24).Sized(Width, tellsMore ? Room : Height).With(
            model.ItemBackGroundColor == "" ? null : Kit.Panel("Ground", Look.Plain, radius: GroundSize / 2)
                .Tinted(Colour.Hex(model.ItemBackGroundColor)).At(Top, 0, tellsMore ? -6 : -2, GroundSize, GroundSize),
            Kit.Icon("Icon", "gift", tellsMore ? 84 : 76).Set<Image>(i => i.Sprite = item.Picture).At(Top, 0, -8),
            Kit.Text("Name", item.Title(model), Theme.Head.At(21)).BestFit().Wide(Top, tellsMore ? -94 : -85, 32, 8, 8),
            tellsMore ? Kit.Text("Why", item.Describe(model), Theme.Body.At(19), Top, wraps: true).BestFit().Fill(12, 128, 12, 14) : null,
            // The plus belongs to the right one of two cards, which is drawn over the left one. It is at the height of the pictures, where it covers no
            // text.
            place == 0 ? null
                : Kit.Panel("Plus", Look.Disc, Hue.Teal).At(tellsMore ? TopLeft : Left, -(PlusSize + Gap) / 2, tellsMore ? -30 : 0, PlusSize, PlusSize)
                    .With(Kit.Icon("Sign", "plus", 30).At(Centre, 0, 1)));
}
