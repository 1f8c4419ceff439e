using static Engine.Anchor;

namespace Trovano;

/// <summary>Says goodbye to the events that are over, and shows what the player still had coming.</summary>
public sealed class EventEndsScreen : WindowScreen
{
    const float Room = 592, Gap = 16;

    Text names = null!;
    GameObject gifts = null!;

    [Template("Ostrix/Prefabs/UI/EventEnds")]
    static GameObject Build() => Panel<EventEndsScreen>("eventOverTitle", Hue.Gold, 640, 760, static screen =>
    [
        Kit.Text("Names", "", Theme.Head.At(34), wraps: true).BestFit().Wide(Top, -76, 92, 40, 40).Is(out screen.names),
        Kit.Text("About", "", Theme.Body.At(25), wraps: true).Term("eventOverGifts").Wide(Top, -172, 104, 40, 40),
        Kit.Column("Gifts", Gap, Centre).Fill(24, 290, 24, 160).Is(out screen.gifts),
        Kit.Button("Take", Hue.Green, "", style: Theme.Big.At(44)).Term("rewardTake").Main().At(Bottom, 0, 36, 340, 104).OnClick(screen, static s => s.Close()),
    ]);

    public void Show(IEnumerable<string> titles, IReadOnlyList<RewardInfo> given)
    {
        names.Value = string.Join("\n", titles.Distinct().Select(static title => Texts.Format("eventOver", Texts.Get(title))));
        var heaps = RewardInfo.Heaped(given);
        // Up to eight pictures stand in rows of four. More than that are smaller, with six in a row.
        int inARow = heaps.Count > 8 ? 6 : 4;
        float size = MathF.Min(124, Room / inARow - Gap);
        foreach (var some in heaps.Chunk(inARow))
        {
            var row = Kit.Row("Row", Gap, Centre).Sized(0, size);
            foreach (var reward in some) row.Add(RewardPicture.WithAmount(reward, size));
            gifts.Add(row);
        }
    }
}
