namespace Trovano;

/// <summary>Gives what features pay out.</summary>
public sealed class RewardManager : Singleton<RewardManager>
{
    /// <summary>Without it no granted animal would ever arrive.</summary>
    public bool IsCanUnlockAnimal(string rewardId) => !AnimalManager.Instance.IsAnimalLocked(rewardId, true);

    public void SetIconSprite(Image? image, string rewardId, RewardType type, string? specificName = null) { }
    public void CheckUnlockAnimal() { }
    /// <summary>The window, if there is one; it closes by the player's hand.</summary>
    public GameObject? ShowUnlockAnimalTips() => null;
    public void HideUnlockAnimalTips() { }
}
