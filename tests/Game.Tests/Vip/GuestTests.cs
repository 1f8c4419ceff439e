/*
 * Covers the VIP guests: how money paid becomes levels, how a level's reward brings an animal into
 * its pen, and what that animal can do. Purchases enter through AddVipExp, LevelsToTake counts
 * what is waiting, and the take button of VipMainUI hands it over. The constructor enters the
 * "late" zoo for every test. Where something has to last, or a changed setting has to show, the
 * test goes through ComeBack or BeginAnew and reads the managers anew.
 */
namespace Game.Tests.Vip;

public sealed class GuestTests : FreshGame
{
    static VipManager Vip => VipManager.Instance;
    static ZooAirshipRegular Ship => ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!;
    static ProductData Few => new() { productId = "iap_few_coins", price = 0.99f };

    public GuestTests() => EnterTheZoo("late");

    [Fact]
    public void The_first_purchase_brings_a_guest_with_a_pen_of_his_own()
    {
        AnswerGreetings();
        // No pen stands yet, so the one found later must have come with the guest.
        Assert.Null(Vip.vipEnclosure.Live);
        Vip.vipUserData.AddVipExp(Few);
        Assert.Equal((1, 1), (Vip.vipUserData.GetCurrentVipLevel(), Vip.LevelsToTake));
        Vip.vipUIMgr.ShowMainUI();
        Frames(3);
        Press<VipMainUI>("Drawer/Footer/Take");
        Assert.Equal(0, GarbageOfAsking(static () => _ = Vip.LevelsToTake));
        Assert.Equal((0, true), (Vip.LevelsToTake, HatManager.Instance.IsHatUnlocked(HatManager.Instance.GetHatIndexByName("vipturban"))));
        Frames(60);
        Press<VipRewardUI>("Stage/IntoTheZoo");
        PlayUntil(static () => Ship.selectedAdultAnimal?.Get<Animal>()?.animalVariantMeta?.id == "elephantVIP0", atMost: 15);
        Assert.Same(Vip.vipEnclosure, Ship.GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(GenusName.vip)));
        Assert.Null(Scene.First<VipMainUI>());
        // Saved first, so that the guest found after ComeBack comes from the storage.
        Cloud.Provider.Storage.Save();
        ComeBack();
        PlayUntil(static () => Vip.vipEnclosure.Live?.HasAnimal("elephantVIP0") == true, atMost: 10);
        NothingWentWrong();
    }

    /// <summary>The guest is given on another ship. Other guests live in his pen already, and the camera has to turn to him.</summary>
    [Fact]
    public void Nobody_sees_a_guest_before_he_arrives_and_then_everybody_looks_at_him()
    {
        AnswerGreetings();
        Vip.CheckAndConstructVipSectionGroup(true);
        ZooManager.Instance.AddAnimalByAnimalId("elephantVIP0");
        // The boar is given from the ocean ship, so the game also has to fly back before he can
        // arrive.
        GM.Instance.TransitionZooToZoo(ZooAirshipType.OCEAN);
        PlayUntil(static () => ZooAirshipManager.Instance is { lastAirshipLoaded: ZooAirshipType.OCEAN, IsAtRest: true }, atMost: 20);
        ZooManager.Instance.AddAnimalByAnimalId("boarVIP0");
        Vip.ShowGuest("boarVIP0");
        PlayUntil(static () => Vip.vipEnclosure.Live?.HasAnimal("boarVIP0") == true, atMost: 20);
        // The ship is still in its UPGRADING state here: the animal is in the pen before the
        // arrival is over.
        Assert.Equal(ZooAirshipState.UPGRADING, Ship.currentState);
        var boar = Vip.vipEnclosure!.GetAnimalFromList("boarVIP0")!;
        PlayUntil(() => AnimalCaptureCache.Instance.HasImageInLocal(boar.Get<Animal>()!.animalVariantMeta!), atMost: 10);
        Assert.InRange(Vector3.Distance(boar.Position, CameraTargetZoo.Instance.focusObject!.Position), 0, 1);
        NothingWentWrong();
    }

    /// <summary>
    /// Invokes Click directly, without a pointer. The window must be open, and the path starts at
    /// its root object.
    /// </summary>
    static void Press<T>(string button) where T : WindowScreen => Scene.First<T>()!.Object.Find(button)!.Get<Button>()!.Click.Invoke();

    [Fact]
    public void A_guest_from_a_world_that_was_never_fetched_waits_until_it_is_there()
    {
        var savannah = new AssetBundleMeta { bundlePath = "worlds/savannah", version = 1 };
        WorldManager.Instance.GetWorldMetaByArea(Area.Savannah)!.assetBundleMeta = savannah;
        Vip.vipUserData.AddVipExp(Few);
        Vip.vipUIMgr.ShowMainUI();
        Frames(3);
        Press<VipMainUI>("Drawer/Footer/Take");
        // Nothing is lost by taking too early: the bundle starts downloading, the level stays to
        // be taken and no animal is added.
        Assert.Equal((AssetBundleStatus.Downloading, 1, false), (savannah.status, Vip.LevelsToTake, ZooManager.Instance.HasAnimalById("elephantVIP0")));
    }

    [Fact]
    public void Two_guests_on_the_stage_change_places_and_one_has_it_to_himself()
    {
        Vip.vipUIMgr.ShowRewardUI(Vip.vipDatas[0]);
        var page = Scene.First<VipRewardUI>()!.Object;
        Assert.False(page.Find("Stage/Navigation")!.On);
        page.Get<VipRewardUI>()!.RefreshUI(Vip.vipDatas[6]);
        Frames(120);
        var cast = page.Find("Stage/Guest")!.Get<Film>()!.Filmed<PodiumCast>()!;
        var name = page.Find("Stage/Name")!.Get<Text>()!;
        string griffin = name.Value;
        // With the scale at 0 the change of guests can finish only if it runs on real time.
        Time.Scale = 0;
        double began = Time.Real;
        Press<VipRewardUI>("Stage/Navigation/Right");
        Frames(1);
        // This press falls into the running change and must be ignored. With two guests, a second
        // step would lead back to the griffin and the next assertion would fail.
        Press<VipRewardUI>("Stage/Navigation/Right");
        Assert.NotEqual(griffin, name.Value);
        PlayUntil(() => !cast.IsChanging, atMost: 1);
        Assert.Equal(0.3, Time.Real - began, 0.04);
        Press<VipRewardUI>("Stage/Navigation/Right");
        Assert.Equal(griffin, name.Value);
    }

    [Fact]
    public void A_level_pays_once_what_it_was_worth_when_it_was_reached()
    {
        var first = Vip.vipDatas[0];
        Vip.vipUserData.AddVipExp(Few);
        // The worth is fixed when the level is reached: the higher coinBase raises the reward of
        // the next level, not of this one.
        int worth = first.GetCointValue();
        // The zoo has grown.
        RewardManager.Instance.coinBase = 9000;
        Assert.True(Vip.vipDatas[1].GetCointValue() > worth);
        Assert.Equal(worth, first.GetCointValue());
        int coins = EconomyManager.Instance.CurrentMoney;
        Vip.DoVipReward(first);
        // The second call must add nothing, so the balance grows by worth once.
        Vip.DoVipReward(first);
        Assert.Equal(coins + worth, EconomyManager.Instance.CurrentMoney);
        NothingWentWrong();
    }

    /// <summary>
    /// The floats are compared without a tolerance, so the sum must be exact to the cent: 0.99 and
    /// 1.99 give 2.98, and 0.125 becomes 0.12, not 0.13.
    /// </summary>
    [Theory, InlineData(2.98f, 0.99f, 1.99f), InlineData(0.12f, 0.125f)]
    public void What_was_paid_adds_up_to_the_cent(float total, params float[] prices)
    {
        foreach (float price in prices) Vip.vipUserData.AddVipExp(new ProductData { productId = "iap_few_coins", price = price });
        Assert.Equal(total, Vip.vipUserData.GetTotalCost());
    }

    [Fact]
    public void Levels_are_told_once_and_two_at_a_time_together()
    {
        Vip.vipUserData.AddVipExp(Few);
        // 0.99 + 8 makes 8.99, which leads from level 1 straight to level 3. Both new levels share
        // the one line with 3_1, yet each gets its own vip_level record.
        Vip.vipUserData.AddVipExpDirect(8);
        Frames(60);
        string[] told =
            [.. PublisherLink.Publisher.Disk.Read("analytics.log")!.Split('\n').Where(static line => line.Contains("level_up", StringComparison.Ordinal))];
        Assert.Equal(2, told.Length);
        Assert.Contains("3_1", told[1]);
        Assert.Equal(3, Vip.vipUserData.GetCurrentVipLevel());
        Assert.All((string[])["vip_level_1", "vip_level_2", "vip_level_3"], static name => Assert.True(CustomAnalyticUtils.Instance.IsRecordAnalytic(name)));
        Assert.Equal("$8.99/$8.99", Vip.vipDatas[2].GetProgressStr());
    }

    [Theory, InlineData(0, false), InlineData(1, true), InlineData(2, false), InlineData(7, false)]
    public void Only_one_word_of_the_publisher_builds_the_pen_before_a_guest_has_come(int word, bool stands)
    {
        // With two dollar signs before the string, single braces are plain JSON and only the
        // doubled ones take in the word.
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.VIP_DATA, $$"""{"open": "on", "enclosure": {{word}}}""");
        BeginAnew();
        Assert.Equal(stands, Vip.vipEnclosure.Live is not null);
    }

    [Theory, InlineData(null), InlineData(0f)]
    public void A_sheet_without_a_number_takes_that_of_the_species(float? value)
    {
        var elephant = AnimalManager.Instance.GetAnimalMeta(GenusName.elephant);
        // Guards the next assertion, which would also hold if the species had 0 and the sheet's 0
        // were simply passed on.
        Assert.True(elephant!.GetAnimalUpgradeModifier(UpgradeKeys.smashStrength)!.value > 0);
        Assert.Equal(elephant.GetAnimalUpgradeModifier(UpgradeKeys.smashStrength)!.value,
            new PropertyData(UpgradeKeys.smashStrength, value).ValueFor(elephant));
        Assert.Equal(3, new PropertyData(UpgradeKeys.smashStrength, 3).ValueFor(elephant));
    }

    [Fact]
    public void What_one_guest_can_the_next_one_does_not_learn_from_him()
    {
        // The order matters: the elephant sets smashStrength to 2 first, so an upgrade shared
        // between guests would show 2 instead of 0 for the panda.
        foreach (var (guest, key, value) in ((string, UpgradeKeys, float)[])[("elephantVIP0", UpgradeKeys.smashStrength, 2),
            ("pandaVIP0", UpgradeKeys.smashStrength, 0), ("pandaVIP0", UpgradeKeys.rideLength, 6)])
        {
            var upgrade = AnimalManager.Instance.GetAnimalVariant(guest)!.animalUpgrades!.GetUpgrade(key);
            Vip.animalPropertyController.SetPropertyValue(guest, key, upgrade);
            Assert.Equal(value, upgrade?.Value);
        }
    }

    [Fact]
    public void Guests_of_the_chain_can_something_better_than_save_energy()
    {
        // A function and not a stored list, so the skills are read again after ComeBack.
        UpgradeKeys[] Learned() => [.. Vip.animalPropertyController.GetAnimalPropertyData("trexVIP0")!.Values.Select(static skill => skill.Key)];
        Assert.Contains(UpgradeKeys.slowerEnergyDrain, Learned());
        npsManager.Instance.Debug_OpenNps();
        ComeBack();
        Assert.DoesNotContain(UpgradeKeys.slowerEnergyDrain, Learned());
        var lasso = AnimalManager.Instance.GetAnimalVariant("trexVIP0")!.animalUpgrades!.GetUpgrade(UpgradeKeys.lassooExtraSizeModifier);
        // SetPropertyValue changes the upgrade object it is given, so the result is read from
        // lasso itself.
        Vip.animalPropertyController.SetPropertyValue("trexVIP0", UpgradeKeys.lassooExtraSizeModifier, lasso);
        Assert.Equal(0.2f, lasso?.Value);
        NothingWentWrong();
    }
}
