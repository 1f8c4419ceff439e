using static Trovano.LuckyDrawBuffType;

namespace Trovano;

/// <summary>Who may stand where on the wheel. The best places are kept apart, so that the feast and the things never lie side by side.</summary>
static class WheelPlaces
{
    /// <summary>Clockwise: R for the feast, S for coins and revives, G for things, and o for whatever comes.</summary>
    const string Ordinary = "RoSoSo", LuckyEvent = "RoGSoGSo";

    /// <summary>In the order of the fields. Whatever finds no place is left out.</summary>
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
                if (Enumerable.Range(0, places.Length).Where(i => placed[i] is null && on.Contains(places[i])).ToArray() is { Length: > 0 } free) placed[World.Dice.Pick(free)] = row;
        }
    }
}
