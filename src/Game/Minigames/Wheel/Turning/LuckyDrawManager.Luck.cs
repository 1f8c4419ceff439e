namespace Trovano;

// What the luck of the last turn does while it lasts. The ride, the herd and the coins ask here.
public sealed partial class LuckyDrawManager
{
    internal LuckyDrawData? activeLuckyDrawData { get; private set; }

    int BuffSecondsLeft => activeLuckyDrawData is null ? 0 : Math.Max(0, GameData.BuffSecondsLeft);

    public bool IsBuffDuration() => activeLuckyDrawData is not null && GameData.BuffSecondsLeft >= 0;

    /// <summary>Asked in the middle of a ride, so the cheap question comes first.</summary>
    public bool IsSetBuffValue(LuckyDrawBuffType type) => activeLuckyDrawData is { buffEffect.Length: > 0 } row && row.buffType == type && IsBuffDuration() && IsLuckDrawEnable();

    public int GetLuckydrawBuffValue() => activeLuckyDrawData?.GetEffectValue() ?? 0;

    /// <summary>The ride begins further on.</summary>
    public void BuffEffectStarFrom(float positionZ) => (Player.Instance.cannonDist, Player.Instance.powderAdded) = (positionZ, true);
}
