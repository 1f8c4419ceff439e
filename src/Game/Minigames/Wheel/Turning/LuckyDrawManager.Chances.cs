namespace Trovano;

// The dice. The page that lists the prizes asks the same function as the turn.
public sealed partial class LuckyDrawManager
{
    /// <summary>Of a lucky event: the next turn brings it, whatever the dice say.</summary>
    internal LuckyDrawData? Certain =>
        LuckyDrawList.Find(row => row.openType == OpenType.luckyEvent && row.IsEnable() && row.luckyPoint == giftCtr.GetLuckyPoint());

    /// <summary>A turn for nothing never brings the feast.</summary>
    int[] Weights(bool isFree)
    {
        // Even if it cannot be had in any other way.
        if (Certain is { } certain) return [.. LuckyDrawList.Select(row => row == certain ? 1 : 0)];
        return [.. LuckyDrawList.Select(row => !row.IsEnable() || isFree && row.buffType == LuckyDrawBuffType.Reward ? 0 : row.buffProbability)];
    }

    /// <summary>From 0 to 1.</summary>
    internal float ChanceOf(LuckyDrawData row, bool isFree) => Weights(isFree) is var weights && weights.Sum() is > 0 and var all ? (float)weights[LuckyDrawList.IndexOf(row)] / all : 0;

    /// <summary>None when nothing is in play.</summary>
    internal LuckyDrawData? Draw(bool isFree)
    {
        int[] weights = Weights(isFree);
        int dice = World.Dice.Range(0, weights.Sum());
        for (int i = 0; i < weights.Length; i++)
            if ((dice -= weights[i]) < 0) return LuckyDrawList[i];
        return null;
    }
}
