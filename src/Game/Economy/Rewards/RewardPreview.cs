/*
 * Shows a row of rewards in a window: Build lays it out once around an empty row, and Show refills
 * that row and fits the cards and the window's height to their number.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A closer look at rewards that can still be won.</summary>
sealed class RewardPreview : WindowScreen
{
    const float Alone = 420, Room = 540, Gap = 14, Above = 132, Below = 236;

    GameObject presents = null!;

    [Template("Ostrix/Prefabs/UI/RewardPreview")]
    static GameObject Build() => Panel<RewardPreview>("dailyReward_Reward", Hue.Gold, 600, Above + Alone + Below, static window =>
    [
        Kit.Row("Presents", Gap, Centre).Fill(30, Above, 30, Below).Is(out window.presents),
        Kit.Button("Done", Hue.Green, "", style: Theme.Big.At(38)).Main().Term("ok").At(Bottom, 0, 40, 256, 104).OnClick(window, static w => w.Close()),
    ]);

    public void Show(IReadOnlyList<RewardInfo> rewards)
    {
        // The cards and the gaps between them fill Room: two get 554 / 2 - 14 = 263 each. A single
        // one would get 540, so Alone holds it at 420.
        float size = MathF.Min(Alone, (Room + Gap) / rewards.Count - Gap);
        presents.Parent!.Rect.SetSize(height: Above + size + Below);
        presents.Refill(rewards.Select(reward => RewardItemUI.Of(reward, size)));
    }
}
