namespace Trovano;

/// <summary>An egg that missions ask for. Its nest stays where it was.</summary>
public sealed class PickupEgg : Pickup
{
    public GameObject? egg, shine;

    public override void OnEnable()
    {
        if (ShouldShow()) KeepEgg();
        else RemoveEgg();
    }

    /// <summary>Eggs lie about whether or not a mission counts them: one sees them before one needs them.</summary>
    static bool ShouldShow() => npsManager.Instance.IsActive
        ? WorldManager.Instance.GetSelectedWorld() is not null
        : ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.SPACE) is not null;

    void KeepEgg()
    {
        pickedUp = false;
        Show(true);
    }

    void RemoveEgg() => Object.On = false;

    public override void Collect()
    {
        Deeds.FoundAnEgg();
        pickedUp = true;
        Sparkle();
        Show(false);
        HandleCNY2019Collect();
    }

    void Show(bool shown)
    {
        egg?.On = shown;
        shine?.On = shown;
    }

    static void HandleCNY2019Collect()
    {
        if (LevelSpawner.Instance.LoadedArea == Area.greatwall)
            SpecialEventManager.Instance.GetEvent<SpecialEvent_CNY2019>()?.EarnTokens(1);
    }
}
