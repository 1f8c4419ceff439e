namespace Game.Tests.Vip;

public sealed class GuestTests : FreshGame
{
    static VipManager Vip => VipManager.Instance;
    static ZooAirshipRegular Ship => ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!;

    public GuestTests() => EnterTheZoo("late");

    [Fact]
    public void The_first_purchase_brings_a_guest_with_a_pen_of_his_own()
    {
        Assert.Null(Vip.vipEnclosure.Live);
        Vip.vipUserData.AddVipExp(new ProductData { productId = "iap_few_coins", price = 0.99f });
        Assert.Equal(1, Vip.vipUserData.GetCurrentVipLevel());
        int coins = EconomyManager.Instance.CurrentMoney;
        Vip.DoVipReward(Vip.vipDatas[0]);
        Assert.True(EconomyManager.Instance.CurrentMoney > coins);
        PlayUntil(static () => Vip.vipEnclosure.Live?.HasAnimal("elephantVIP0") == true, atMost: 10);
        Assert.Same(Vip.vipEnclosure, Ship.GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(GenusName.vip)));
        Cloud.Provider.Storage.Save();
        ComeBack();
        PlayUntil(static () => Vip.vipEnclosure.Live?.HasAnimal("elephantVIP0") == true, atMost: 10);
        NothingWentWrong();
    }

    [Fact]
    public void What_one_guest_can_the_next_one_does_not_learn_from_him()
    {
        foreach (var (guest, key, value) in ((string, UpgradeKeys, float)[])[("elephantVIP0", UpgradeKeys.smashStrength, 2), ("pandaVIP0", UpgradeKeys.smashStrength, 0), ("pandaVIP0", UpgradeKeys.rideLength, 6)])
        {
            var upgrade = AnimalManager.Instance.GetAnimalVariant(guest)!.animalUpgrades!.GetUpgrade(key);
            Vip.animalPropertyController.SetPropertyValue(guest, key, upgrade);
            Assert.Equal(value, upgrade?.Value);
        }
    }

    [Fact]
    public void Each_thing_that_a_guest_can_is_told_in_words()
    {
        var silent = new List<string>();
        foreach (var sheet in AnimalPropertyData.All)
            foreach (var (key, value) in sheet.Values)
                if (AnimalManager.Instance.GetAnimalMeta(GenusName.vip)!.GetTextDescribe(key, value ?? 0, "A", "B", "C", "D", null, sheet.Species.Name) is "" or null) silent.Add(sheet.Animal + " " + key);
        Assert.Equal("", string.Join(", ", silent));
    }
}
