namespace Trovano;

/// <summary>Guests of honour, hats and coins for those who paid something in the store.</summary>
public sealed class VipManager : Singleton<VipManager>
{
    bool _IsUnlockVipEnclousure;

    public VipData[] vipDatas { get; private set; } = [];
    public VipExpData vipExpData => field ??= new();
    public VipUserData vipUserData { get; } = new();
    public VipUIController vipUIMgr { get; } = new();
    public AnimalPropertyController animalPropertyController { get; } = new();
    public ZooSpecialEnclosure? vipEnclosure { get; private set; }

    public override void OnCreate() => vipDatas = VipData.Rows;
    public override void OnStart() => animalPropertyController.Init();

    public bool IsVipEnable() => false;

    /// <summary>The caller adds its own areas to the list.</summary>
    public List<Area> GetDownloadAreas() => [];

    public void DoVipReward(VipData level)
    {
        if (level.IsClaimed) return;
        if (level.GetCointValue() is > 0 and var coins) EconomyManager.Instance.EarnMoney(coins, "VipReward", "VipReward");
        foreach (string animal in level.AnimalRewards ?? [])
        {
            CheckAndConstructVipSectionGroup(true);
            ZooManager.Instance.AddAnimalByAnimalId(animal);
        }
        foreach (int hat in level.Hats) HatManager.Instance.UnlockSpecificHat(hat);
        level.Claim();
        Cloud.Provider.Storage.SaveToDisk();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIP_REWARD_STATE);
    }

    bool IsUnlockVipEnclosure() => _IsUnlockVipEnclousure |= ZooManager.Instance.GetGenusAnimalCount(GenusName.vip) > 0;

    public void CheckAndConstructVipSectionGroup(bool isUnlockVipEnclousure)
    {
        _IsUnlockVipEnclousure = isUnlockVipEnclousure;
        if (vipEnclosure.Alive || ZooAirshipManager.Instance.GetAirship() is not ZooAirshipRegular ship) return;
        if (ConstructVipSectionGroup(ship) is null) return;
        ship.RelinkSpecialEnclosure();
        ship.PostConstruct();
    }

    /// <summary>The first pen behind the gate.</summary>
    public ZooSpecialEnclosure? ConstructVipSectionGroup(ZooAirshipRegular? airship)
    {
        if (airship is null || !IsUnlockVipEnclosure()) return null;
        if (vipEnclosure.Alive) return vipEnclosure;
        var group = airship.Object.Add(new GameObject("vipEnclosure")).Add<ZooAirshipSectionGroup>();
        group.Initialise(airship);
        var section = airship.enclosureSectionSingle!.Copy(parent: group.Object).Get<ZooAirshipEnclosureSection>()!;
        section.Initialise(airship);
        vipEnclosure = section.AddEnclosure(Resources.Template("ZooAirship/Enclosures/vip")) as ZooSpecialEnclosure;
        if (vipEnclosure is null) Log.Error("Enclosure is of wrong type");
        group.AddEnclosureSection(section, addEnclosures: true);
        group.LinkNext(airship.FirstSectionGroup, reverseLink: true);
        airship.AddSectionGroup(group);
        return vipEnclosure;
    }

    /// <summary>The ship goes, and would stay in memory with its pen.</summary>
    public void LeaveTheShip() => vipEnclosure = null;
}
