namespace Trovano;

/// <summary>What a pass still owed is told together with that of all other events that are over.</summary>
public static class BattlePassUnclaimedRewardService
{
    public static Steps PopupQueue() => EventEnds.Instance.PopupQueue();
}
