using static Trovano.LuckyDrawBuffType;

namespace Trovano;

/// <summary>Places the prizes on the wheel, so that the best ones never lie side by side.</summary>
static class WheelPlaces
{
    /// <summary>The places clockwise: R for the great prize, S for coins and revives, G for things, and o for all others.</summary>
    const string Ordinary = "RoSoSo", LuckyEvent = "RoGSoGSo";

    /// <summary>The prizes in the order of their fields. Those without a place are left out.</summary>
    public static LuckyDrawData[] Place(IReadOnlyList<LuckyDrawData> rows, bool luckyEvent)
    {
        string places = luckyEvent ? LuckyEvent : Ordinary;
        var placed = new LuckyDrawData?[places.Length];
        Put("R", static row => row.buffType == Reward);
        Put("G", static row => row.IsThing);
        Put("S", static row => row.buffType == CollectGoldTimes);
        Put("S", static row => row.buffType == FreeResurrection);
        Put("oRS", static row => !row.IsThing && row.buffType is not (Reward or CollectGoldTimes or FreeResurrection));
        return [.. placed.OfType<LuckyDrawData>()];

        void Put(string on, Func<LuckyDrawData, bool> which)
        {
            foreach (var row in rows.Where(which))
                if (Enumerable.Range(0, places.Length).Where(i => placed[i] is null && on.Contains(places[i])).ToArray() is { Length: > 0 } free)
                    placed[World.Dice.Pick(free)] = row;
        }
    }
}
