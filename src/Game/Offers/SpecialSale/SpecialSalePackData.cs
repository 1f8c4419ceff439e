namespace Trovano;

/// <summary>One opening of the sale, by the player's own clock. One without stalls is the wait for the next.</summary>
public sealed record SpecialSalePackData(int StartTime, int EndTime, IReadOnlyList<SpecialSaleData> specialSaleDatas)
{
    public int SecondsLeft => EndTime - EventTimer.Instance.GetCurrTimeLocal();

    public bool IsWaitPackData() => specialSaleDatas.Count == 0;
    public bool IsActive() => specialSaleDatas.Any(static pack => pack.IsActive());
    public bool IsTimeActive(int time) => StartTime <= time && time < EndTime;
}
