/*
 * Fills the card from the data of the level after the reached one, or switches it to the notice
 * for the highest level. RefreshMap calls RefreshUpgradeButton with that level, which sets texts,
 * badges, price, species and requirements and then hands the button's state to its second
 * overload. RefreshUnlockPoint has to come after it, because it reads whether the notice is on.
 * RefreshCostTxt answers an event and renews the price alone.
 */
namespace Trovano;

// The card of the next level: what it brings, requires and costs.
public sealed partial class ZooAirshipUpgradeMapRegular
{
    /// <summary>Pictures of the animals that come with the next level.</summary>
    public Image[] newcomers = [];

    public Text newcomerName = null!;

    /// <summary>The badges that the next level earns.</summary>
    public BadgeOnUI badges = null!;

    public Text nextUpgradeName = null!, maxLevelText = null!;
    public MapUpgradeRequirements requirementViewer = null!;

    public Button upgradeButton = null!;
    public GameObject upgradeInfoRoot = null!;
    public UIRect upgradeInfoBacking = null!;
    /// <summary>
    /// Heights of the backing: the first is a minimum that grows with the requirements, the second
    /// is used as it is.
    /// </summary>
    public float barSizeRegular = 300, barSizeMaxLevel = 130;

    void RefreshUpgradeButton(ZooAirshipUpgradeControllerBase levels, int next)
    {
        var upgrade = levels.GetUpgradeAtLevel(next);
        upgradeInfoRoot.On = upgrade is not null;
        maxLevelText.Object.On = upgrade is null;
        if (upgrade is null)
        {
            upgradeInfoBacking.SetSize(height: barSizeMaxLevel);
            RefreshUpgradeButton(isInteractable: false, shouldFlash: false, isMaxLevel: true);
            return;
        }
        bool met = levels.CheckUpgradeRequirements(upgrade);
        // The world may still be locked. An unlocked one at level 2 offers its level 3, shown as
        // stop 4; a locked one offers its level 0, shown as stop 1.
        int area = levels.GetNextAreaIndex(), level = levels.GetAreaUpgradeLevel(area) + (levels.LastUnlockedAreaIdx >= area ? 1 : 0);
        if (WorldManager.Instance.GetWorldMetaByIdx(area) is { } world)
            nextUpgradeName.Value = $"{Texts.Get("mapNextStop")}{Texts.Get("colon")}{world.areaNameLocalized} {level + 1}";
        badges.SetupMap((Area)area, level, animate: true);
        ShowCost(levels, upgrade);
        ShowNewcomers(levels.GetAnimalsUnlockedAtLevel(next));
        requirementViewer.RefreshRequirements();
        upgradeInfoBacking.SetSize(height: MathF.Max(barSizeRegular, UpgradeMapBar.HeightWith(requirementViewer)));
        // Coins decide only about the flashing, so the button also works when the requirements are
        // met but coins are missing.
        RefreshUpgradeButton(met, met && RefreshUpgradeButtonShouldFlash(levels), isMaxLevel: false);
    }

    void ShowNewcomers(GenusName[] species)
    {
        var news = Array.ConvertAll(species, static genus => AnimalManager.Instance.GetAnimalMeta(genus)!);
        newcomerName.Value = Texts.List(news.Select(static one => Texts.Get(one.LocalizationTermName)));
        // The pictures are reused: with 2 species and 4 pictures the last two are switched off, or
        // they would keep the animals of an earlier level.
        for (int i = 0; i < newcomers.Length; i++)
        {
            newcomers[i].Object.On = i < news.Length;
            if (i >= news.Length) continue;
            AnimalFace.Show(newcomers[i], news[i].animalVariantsMeta[0]);
            UpgradeMapBar.Arrange(newcomers[i].Rect, i, news.Length);
        }
    }

    /// <summary>While a requirement is missing the price stays grey, because coins alone don't buy the level.</summary>
    void ShowCost(ZooAirshipUpgradeControllerBase levels, ShipLevelUpgrade upgrade) =>
        upgradeButton.Object.Costs(CostOf(levels, upgrade), levels.CheckUpgradeRequirements(upgrade) ? null : static () => -1);

    static int CostOf(ZooAirshipUpgradeControllerBase levels, ShipLevelUpgrade upgrade) =>
        levels.CurrentWorld is { } world ? LevelSpawner.Instance.GetNextUnlockCost(upgrade, world.area) : 0;

    /// <summary>
    /// Checks the money alone; the caller has to check the requirements first.
    /// </summary>
    static bool RefreshUpgradeButtonShouldFlash(ZooAirshipUpgradeControllerBase levels) =>
        levels.GetNextUpgrade() is { } next && EconomyManager.Instance.CheckIfCanMakePayment(CostOf(levels, next));

    void RefreshUpgradeButton(bool isInteractable, bool shouldFlash, bool isMaxLevel)
    {
        if (shouldFlash) Helper2D.Flash(upgradeButton);
        else Helper2D.StopFlash(upgradeButton);
        // In China a level can also be bought for money without meeting its requirements, so the button always works.
        upgradeButton.Interactable = isInteractable || OstrixLocalization.IsChinaChannel() && !isMaxLevel;
    }

    void RefreshCostTxt(EventData? data)
    {
        if (Levels is { } levels && levels.GetUpgradeAtLevel(levels.GetAirshipUpgradeLevel() + 1) is { } next) ShowCost(levels, next);
    }

    void RefreshUnlockPoint(EventData? data) =>
        UnlockAreaManager.Instance.RefreshUnlockPoint(data, upgradeInfoRoot, upgradeButton.Object, maxLevelText.Object.On);
}
