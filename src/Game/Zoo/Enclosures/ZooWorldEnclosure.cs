namespace Trovano;

/// <summary>The park of a world. No animals live here, but visitors pay more for their ticket.</summary>
public sealed class ZooWorldEnclosure : ZooEnclosureSection
{
    /// <summary>The finest fence of the ship: a built park has it at any level.</summary>
    const int FenceOfParks = 10;

    static ParkManager Parks => ParkManager.Instance;

    public override bool IsPark() => true;
    public override bool CanUpgrade() => false;
    public int GetUpgradeCost() => Parks.GetUpgradeParkCost(areaNameEnum);

    public override void OnStart()
    {
        SetActiveBounds();
        SetupEnclosureDisplay();
        RefreshScenery();
    }

    public override void SetupEnclosureDisplay()
    {
        Show(Parks.IsBuilt(areaNameEnum) ? builtStuff : unbuiltStuff);
        SpawnFences(0);
    }

    public override void SpawnFences(int fenceLevel) => base.SpawnFences(Parks.IsBuilt(areaNameEnum) ? FenceOfParks : 0);

    void RefreshScenery()
    {
        if (!Parks.IsBuilt(areaNameEnum)) return;
        Show(builtStuff);
        int level = Parks.GetParkLevel(areaNameEnum);
        for (int i = 0; i < sceneryUpgrades.Length; i++) sceneryUpgrades[i].On = i < level;
    }

    public override void ShowTicketValue()
    {
        if (!Parks.IsBuilt(areaNameEnum)) return;
        ZooAirshipManager.Instance.ModifyCruiseTicketValue(Parks.GetTicketValue(areaNameEnum, ignoreCashCow: false));
        ShowValuePopup();
    }

    internal override int Worth() => Parks.GetTicketValue(areaNameEnum, !SubscribeManager.Instance.subscribeFunctionSwitch.IsIgnoreRadio());

    public override void ShowZeroValuePopup() { }

    /// <summary>Pays for the next level and saves it at once, so the player has it even if the celebration is interrupted.</summary>
    public override bool UpgradeCheck(bool prepaidUpgrade)
    {
        if (!Parks.CanUpgradePark(areaNameEnum) || !EconomyManager.Instance.MakePayment(GetUpgradeCost(), "Park Upgrade", "???", true)) return false;
        Parks.UpgradeParkLevel(areaNameEnum);
        return true;
    }

    public override void UpgradeScenery()
    {
        RefreshScenery();
        ShowNewFences();
    }
}
