namespace Trovano;

/// <summary>The player has earned an upgrade and chooses what to use it for: one of several pens, or a level of the world.</summary>
public sealed class ZooAirshipSpaceUI_UpgradePanel : Component
{
    /// <summary>For each level that a pen has, its chance to be offered is multiplied by this. So pens with low levels catch up.</summary>
    const float WeightOfALevel = 0.4f;

    public GameObject? upgradeBarParent, upgradeBarEnclosurePrefab, upgradeBarShipPrefab;
    public int maxBarCount = 3;

    /// <summary>Its height depends on the number of choices.</summary>
    public UIRect card = null!;
    public float barHeight, headHeight;

    public ZooAirshipSpaceUI_UpgradeBarBase? selectedUpgradeBar { get; private set; }
    public readonly List<ZooAirshipSpaceUI_UpgradeBarBase> availableUpgradeBars = [];

    public void SelectUpgrade(ZooAirshipSpaceUI_UpgradeBarBase bar) => selectedUpgradeBar = bar;
    public ZooAirshipSpaceUI_UpgradeBarBase? GetSelectedUpgradeBar() => selectedUpgradeBar;

    /// <summary>
    /// Ends when the player has chosen. Also ends without a choice if there is nothing to upgrade, or if the player leaves the airship.
    /// </summary>
    public Steps WaitForDecision(ZooAirshipUpgradeControllerMission? controller, bool IsOcean)
    {
        selectedUpgradeBar = null;
        if (controller is null)
        {
            Log.Error("no upgrade controller mission");
            yield break;
        }
        if (WorldManager.Instance.GetSelectedWorld(controller.airshipOwnerType) is not { } world)
        {
            Log.Error("no world meta");
            yield break;
        }
        if (!IsOcean && controller.GetAreaUpgradesTillShipUpgrade(world.area) == 0) SetupUpgradeBars_ShipUpgrade(controller, world);
        if (availableUpgradeBars.Count == 0) SetupUpgradeBars_EnclosureUpgrade(controller, world);
        if (availableUpgradeBars.Count > 0) Show();
        var ship = ZooAirshipManager.Instance.GetAirship();
        while (ship.Alive && selectedUpgradeBar is null && availableUpgradeBars.Count > 0) yield return Waits.NextFrame;
        Hide();
    }

    public void Show()
    {
        UIController.Instance.zoo.Live?.HideAllLayers();
        card.SetSize(height: headHeight + availableUpgradeBars.Count * barHeight);
        Object.On = true;
    }

    /// <summary>The choice is kept, because the code that waits for it reads it after the panel is hidden.</summary>
    public void Hide()
    {
        CleanupUpgradeBars();
        Object.On = false;
    }

    public void CleanupUpgradeBars()
    {
        foreach (var bar in availableUpgradeBars) bar.Live?.Object.Destroy();
        availableUpgradeBars.Clear();
    }

    void SetupUpgradeBars_ShipUpgrade(ZooAirshipUpgradeControllerMission controller, WorldMeta world)
    {
        if (controller.GetAreaUpgradeLevel(world.area) < controller.GetAreaMaxUpgradeLevel(world.area)
            && Add<ZooAirshipSpaceUI_UpgradeBarShip>(upgradeBarShipPrefab) is { } bar)
            bar.SetupUpgrades(this, world.area);
    }

    void SetupUpgradeBars_EnclosureUpgrade(ZooAirshipUpgradeControllerMission controller, WorldMeta world)
    {
        var upgradable = GetUpgradableAnimals(controller, world);
        while (availableUpgradeBars.Count < maxBarCount && upgradable.Count > 0)
        {
            var species = GetSelectedAnimal(upgradable);
            upgradable.Remove(species);
            if (Add<ZooAirshipSpaceUI_UpgradeBarEnclosures>(upgradeBarEnclosurePrefab) is not { } bar) return;
            bar.SetupUpgrades(this, species);
        }
    }

    T? Add<T>(GameObject? template) where T : ZooAirshipSpaceUI_UpgradeBarBase
    {
        if (template?.Copy(parent: upgradeBarParent).Get<T>() is not { } bar) return null;
        availableUpgradeBars.Add(bar);
        return bar;
    }

    static List<AnimalMeta> GetUpgradableAnimals(ZooAirshipUpgradeControllerMission controller, WorldMeta world) =>
    [
        .. from species in world.Species
           where controller.IsAnimalUnlocked(species.genusName)
               && ZooAirshipUpgradeControllerMission.IsOwned(species) && !ZooManager.Instance.IsGenusMaxLevel(species)
           select species,
    ];

    static AnimalMeta GetSelectedAnimal(List<AnimalMeta> among)
    {
        float left = World.Dice.Range(0f, among.Sum(Weight));
        foreach (var species in among)
        {
            float weight = Weight(species);
            if (weight > left) return species;
            left -= weight;
        }
        // The random number can be exactly the sum of all weights.
        return among[^1];
    }

    public static float Weight(AnimalMeta species) => MathF.Pow(WeightOfALevel, ZooManager.Instance.GetGenusUpgradeLevel(species.genusName));
}
