namespace Trovano;

public sealed class BattlePassUnclaimedRewardService
{
    public static Steps PopupQueue() { yield break; }
}
