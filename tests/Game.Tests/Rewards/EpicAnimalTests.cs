/*
 * Checks the epic animals whose ownership changes the economy, whether they are bought, won as a
 * present or lent for a time. Each test starts in the zoo that the constructor enters, acts
 * through the managers' Instance and compares the economy's flags with what the zoo really holds.
 * ComeBack starts the game again from what was saved, so an assertion after it also proves that
 * the state survives a restart.
 */
namespace Game.Tests.Rewards;

public class EpicAnimalTests : FreshGame
{
    static EconomyManager Shop => EconomyManager.Instance;

    public EpicAnimalTests() => EnterTheZoo("zoo");

    [Fact]
    public void The_cash_cow_stands_in_her_pen_and_doubles_what_visitors_pay()
    {
        // Buying twice must not stack: the multiplier stays 2, so a plain ticket total of 100 pays
        // 200 and not 400.
        Shop.PurchaseCashCow(false);
        Shop.PurchaseCashCow(false);
        var pen = ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!.epicEnclosure!;
        Assert.Equal((2, 2 * ZooManager.Instance.GetTotalTicketCost(true)),
            (Shop.cashCowPurchasedMultiplier.Value, ZooManager.Instance.GetTotalTicketCost(false)));
        // The purchase counts at once, but the animal reaches its pen only after some frames.
        PlayUntil(() => pen.HasAnimal("buffalo6"), atMost: 5);
        ComeBack();
        Assert.Equal(2 * ZooManager.Instance.GetTotalTicketCost(true), ZooManager.Instance.GetTotalTicketCost(false));
        NothingWentWrong();
    }

    [Fact]
    public void Won_as_a_present_they_help_all_the_same()
    {
        // Presents take another way than the Purchase methods, yet have to set the same flags.
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("animal_buffalo6", "animal_reviveBird", "animal_luckyLamb"),
            useRewardUI: false, showAni: false, null);
        Assert.Equal((2, true, true),
            (Shop.cashCowPurchasedMultiplier.Value, Shop.IsPurchasedReviveBird(checkAvailable: true), Shop.IsPurchasedLuckyLamb(checkAvailable: true)));
        Assert.Equal(1, Shop.economyData.MaxUseReviveBirdCount);
    }

    [Fact]
    public void A_purchase_that_lost_its_animal_gets_it_back()
    {
        // Only the flag is set and no animal is added, so the save holds a purchase without its
        // animal, which the next start has to mend.
        Shop.luckyLambPurchased.Value = true;
        Cloud.Provider.Storage.Save();
        ComeBack();
        Assert.True(ZooManager.Instance.HasAnimalById("luckyLamb"));
    }

    /// <summary>Their sale is closed by default.</summary>
    [Fact]
    public void Nobody_misses_the_cat_and_the_dog_who_has_never_met_them()
    {
        var epics = AnimalManager.Instance.GetAnimalMeta(GenusName.epic)!;
        string[] Shown() => [.. epics.animalVariantsMeta.Where(epics.IsToCollect).Select(static epic => epic.id).Where(static id => id is "cat" or "dog")];
        // Counted before the dog arrives. Meeting it raises the total by one, while the cat stays
        // out of both the list and the total.
        int all = ZooManager.Instance.GetGenusAnimalMax(GenusName.epic, ignoreIapAnimal: true);
        Assert.Empty(Shown());
        ZooManager.Instance.AddAnimalByAnimalId("dog");
        Assert.Equal(["dog"], Shown());
        Assert.Equal(all + 1, ZooManager.Instance.GetGenusAnimalMax(GenusName.epic, ignoreIapAnimal: true));
    }

    [Fact]
    public void A_lent_mule_helps_as_long_as_it_is_there()
    {
        // The loan lasts 3,600 seconds, so the 1.1 hours below end it. Meanwhile the mule helps,
        // but the shop does not count it as owned.
        BuffManager.Instance.AddBuff("buff_missionmule", 3_600);
        Assert.Equal((true, false), (Shop.IsPurchasedMissionMule(), ShopManager.IsOwned("iap_mission_mule")));
        Pass(TimeSpan.FromHours(1.1));
        Assert.False(Shop.IsPurchasedMissionMule());

        // A player who pays gets his own helper, even if he already has one on loan.
        BuffManager.Instance.AddBuff("buff_missionmule", 3_600);
        Shop.PurchaseEpicBundle("test", "iap_epic_bundle");
        // IsPurchasedMissionMule would be true through the loan alone, so the lasting flag is read
        // directly.
        Assert.True(Shop.missionMulePurchased.Value);
    }

    [Fact]
    public void Without_adverts_the_game_begins_anew_after_half_a_second()
    {
        Assert.False(Shop.TryPurchaseProduct(new("wings")));
        Assert.True(Shop.TryPurchaseProduct(EconomyProductId.RemoveAllAds));
        Assert.True(Shop.GetProductPurchased(EconomyProductId.RemoveAllAds));
        // The old manager is kept for comparison, because a new beginning shows only in Existing
        // no longer being this object.
        var scene = ZooManager.Instance;
        PlayUntil(() => ZooManager.Existing != scene, atMost: 2);
    }
}
