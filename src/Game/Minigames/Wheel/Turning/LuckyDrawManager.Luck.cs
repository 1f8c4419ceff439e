namespace Trovano;

// The effect of the last turn, while it lasts. The ride, the herd and the coins ask for it here.
public sealed partial class LuckyDrawManager
{
    internal LuckyDrawData? activeLuckyDrawData { get; private set; }

    int BuffSecondsLeft => activeLuckyDrawData is null ? 0 : Math.Max(0, GameData.BuffSecondsLeft);

    public bool IsBuffDuration() => activeLuckyDrawData is not null && GameData.BuffSecondsLeft >= 0;

    /// <summary>Called often during a ride, so the cheapest check comes first.</summary>
    public bool IsSetBuffValue(LuckyDrawBuffType type) =>
        activeLuckyDrawData is { buffEffect.Length: > 0 } row && row.buffType == type && IsBuffDuration() && IsLuckDrawEnable();

    public int GetLuckydrawBuffValue() => activeLuckyDrawData?.GetEffectValue() ?? 0;

    /// <summary>Lets the ride begin farther along the track.</summary>
    public void BuffEffectStarFrom(float positionZ) => (Player.Instance.cannonDist, Player.Instance.powderAdded) = (positionZ, true);
}
