namespace Trovano;

/// <summary>Gifts that a pass still owed are shown together with those of all other events that are over.</summary>
public static class BattlePassUnclaimedRewardService
{
    public static Steps PopupQueue() => EventEnds.Instance.PopupQueue();
}
