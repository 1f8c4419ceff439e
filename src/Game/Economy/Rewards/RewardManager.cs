namespace Trovano;

/// <summary>Gives what features pay out.</summary>
public sealed class RewardManager : Singleton<RewardManager>
{
    /// <summary>
    /// Whether a granted animal can move in now. One whose world is closed belongs to the player all the same, and moves in with it.
    /// </summary>
    public bool IsCanUnlockAnimal(string rewardId)
    {
        string animal = rewardId.Replace("iap_", "").Replace("animal_", "").Replace("kt_", "");
        if (!AnimalManager.Instance.IsAnimalLocked(rewardId == "random_animal" ? rewardId : animal, true)) return true;
        ZooManager.Instance.AddDatabaseAnimal(animal);
        return false;
    }

    public void SetIconSprite(Image? image, string rewardId, RewardType type, string? specificName = null) { }
    public void CheckUnlockAnimal() { }
    /// <summary>The window, if there is one; it closes by the player's hand.</summary>
    public GameObject? ShowUnlockAnimalTips() => null;
    public void HideUnlockAnimalTips() { }
}
