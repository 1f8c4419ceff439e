using static Engine.Anchor;

namespace Trovano;

/// <summary>Says goodbye to the events that are over, and shows what the player still had coming.</summary>
public sealed class EventEndsScreen : WindowScreen
{
    const int MostInARow = 4;
    const float RewardSize = 124;

    Text names = null!;
    GameObject gifts = null!;

    [Template("Ostrix/Prefabs/UI/EventEnds")]
    static GameObject Build() => Panel<EventEndsScreen>("eventOverTitle", Hue.Gold, 640, 760, static screen =>
    [
        Kit.Text("Names", "", Theme.Head.At(34), wraps: true).Wide(Top, -76, 92, 40, 40).Is(out screen.names),
        Kit.Text("About", "", Theme.Body.At(25), wraps: true).Term("eventOverGifts").Wide(Top, -172, 104, 40, 40),
        Kit.Column("Gifts", 16, Centre).Fill(24, 290, 24, 160).Is(out screen.gifts),
        Kit.Button("Take", Hue.Green, "", style: Theme.Big.At(44)).Term("rewardTake").Main().At(Bottom, 0, 36, 340, 104).OnClick(screen, static s => s.Close()),
    ]);

    public void Show(IEnumerable<string> titles, IReadOnlyList<RewardInfo> given)
    {
        names.Value = string.Join("\n", titles.Select(static title => Texts.Format("eventOver", Texts.Get(title))));
        foreach (var some in given.Chunk(MostInARow))
        {
            var row = Kit.Row("Row", 22, Centre).Sized(0, RewardSize);
            foreach (var reward in some) row.Add(RewardPicture.WithAmount(reward, RewardSize));
            gifts.Add(row);
        }
    }
}
