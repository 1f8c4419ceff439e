namespace Trovano;

/// <summary>One opening of the sale, in the player's local time. Without products, it is the pause before the next one.</summary>
public sealed record SpecialSalePackData(long StartTime, long EndTime, IReadOnlyList<SpecialSaleData> specialSaleDatas)
{
    public int SecondsLeft => EventTimer.SecondsUntilLocal(EndTime);

    public bool IsWaitPackData() => specialSaleDatas.Count == 0;
    public bool IsActive() => specialSaleDatas.Any(static pack => pack.IsActive());
    public bool IsTimeActive(long time) => StartTime <= time && time < EndTime;
}
