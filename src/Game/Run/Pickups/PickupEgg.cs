namespace Trovano;

/// <summary>An egg that missions ask for. When it is collected its nest stays.</summary>
public sealed class PickupEgg : Pickup
{
    public GameObject? egg, shine;

    public override void OnEnable()
    {
        if (ShouldShow()) KeepEgg();
        else RemoveEgg();
    }

    /// <summary>
    /// Eggs lie on the track whether or not a mission asks for them, so that the player knows them before he needs them. Those behind the Great Wall
    /// belong to the new year.
    /// </summary>
    static bool ShouldShow() => IsOfTheNewYear ? NewYear is not null : npsManager.Instance.IsActive
        ? WorldManager.Instance.GetSelectedWorld() is not null
        : ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.SPACE) is not null;

    static bool IsOfTheNewYear => LevelSpawner.Instance.LoadedArea == Area.greatwall;
    static SpecialEvent_CNY2019? NewYear => SpecialEventManager.Instance.GetEvent<SpecialEvent_CNY2019>();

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
        if (IsOfTheNewYear) NewYear?.EarnTokens(1);
    }

    void Show(bool shown)
    {
        egg?.On = shown;
        shine?.On = shown;
    }
}
