/*
 * Builds a round's prize in one of three states: gold while it waits, grey with a tick once taken,
 * violet before it is earned. The state is read only here, so a change shows after a rebuild.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The prize at the end of a round. It pulses while it can be taken.</summary>
static class ChessboardRoundRewardItem
{
    public const float Size = 104;

    public static GameObject Build(ChessboardRoundRewardItemData data, Action<ChessboardRoundRewardItemData> claim)
    {
        bool isReady = data.Prize.IsWaiting, isTaken = data.Prize.IsTaken;
        var item = Kit.Panel($"Round{data.About.id}", Look.Chosen, isReady ? Hue.Gold : isTaken ? Hue.Grey : Hue.Violet, Size).Sized(Size, Size).With(
            Kit.Icon("Icon", "gift", Size * 0.7f).At(Centre, 0, 6).Set<Image>(icon =>
            {
                ChessboardRewardItem.Show(icon, data.Reward);
                if (isTaken) icon.Greyed = 0.6f;
            }),
            isTaken
                ? Kit.Tick("Got", 44).At(BottomRight, 4, -4)
                : Kit.Text("Number", ChessboardRewardItem.Amount(data.Reward), Theme.Number.At(25)).Wide(Bottom, -2, 32, -10, -10));
        // Only a waiting prize gets a click handler, so claim cannot be called from here for an
        // unearned or taken one.
        return isReady ? item.And<Breathing>().OnClick(() => claim(data)) : item;
    }
}
