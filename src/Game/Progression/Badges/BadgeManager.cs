namespace Trovano;

/// <summary>Badges that the player earns and spends in a shop of their own.</summary>
public sealed class BadgeManager : Singleton<BadgeManager>
{
    /// <summary>True while badges are off, since popups wait for it.</summary>
    public bool IsTutorialComplete => true;

    public int MapUpdateRewardBadge => 0;
    public bool IsEnable() => false;
    public bool IsExclusive(string goodsId) => false;
    public Steps TutorialPopupQueue() { yield break; }
    public void EarnBadge(int count, string source) { }
    public void ShowRewardUI(int count, bool showGuide) { }
    public void ShowBadgeNoticeMapUpdate() { }
    public void RewardByMapUnlock(Area area, int level) { }
}
