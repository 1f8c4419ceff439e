namespace Trovano;

public sealed class BoostEventManager : Singleton<BoostEventManager>
{
    /// <summary>How many of each boost the player has. Packs are sold before the first weekend of boosts, and what they bring waits for it.</summary>
    CloudInt[] buffCounts = [];

    public override void OnCreate() =>
        buffCounts = [.. ConfigTable.Ids("Ostrix/Config/BoostEventBuffData").Select(static id => new CloudInt("BoostEvent_buffCount" + id, 0, PersistenceType.HighestAndLatest))];

    public LuckyDrawBuffType GetCurrentSelectBuffType() => LuckyDrawBuffType.None;
    public int GetCurrentSelectBuffValue() => 0;
    public void BuffEffectStarFrom(float positionZ) { }

    public void AddBuffCountByBoostPackage(int count)
    {
        foreach (var owned in buffCounts) owned.Value += count;
    }

    /// <summary>The play button may lead here; the way goes on to the run.</summary>
    public void ShowMainUI() => GM.Instance.TransitionZooToGame();
}
