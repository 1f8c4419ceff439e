namespace Trovano;

public sealed class SpecialEventPersistentContent
{
    public bool IsRewardUnlocked(string key) => false;
    public void UnlockReward(string key, bool isNowSave) { }
}
