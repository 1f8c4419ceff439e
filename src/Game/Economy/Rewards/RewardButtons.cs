namespace Trovano;

/// <summary>The buttons in the zoo for gift codes and for animals that wait for their place.</summary>
static class RewardButtons
{
    public const string WaitingAnimals = "WaitingAnimals";

    public static void Add()
    {
        HomeButtons.Add(new("RedeemCode", HomePlace.Menu, 3, "key")
        {
            Shown = static () => RedeemCodeManager.Instance.IsAvailable(),
            Click = static () => RedeemCodeManager.Instance.window.Open(),
        });
        HomeButtons.Add(new(WaitingAnimals, HomePlace.HubBoard, 2, "paw")
        {
            Activity = ActivityType.UnlockAnimalTip,
            Shown = static () => RewardManager.Instance.IsAnyWaiting,
            IsNew = static () => RewardManager.Instance.CheckUnlockAnimalTipsNotice(),
            Click = static () => RewardManager.Instance.ShowUnlockAnimalTips(),
        });
    }
}
