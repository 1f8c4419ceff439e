using Game.Tests.Offers;
using Publisher;

namespace Game.Tests.China;

/// <summary>The game ends after a payment, before the goods were handed out.</summary>
public sealed class LateTests : DaysGame
{
    static readonly string[] products =
    [
        "iap_revive", "iap_replace_mission", "iap_double_coin", "iap_unlock_map", "iap_gifts_1",
        "iap_gifts_2", "iap_gifts_3", "iap_gifts_4", "iap_gifts_5", "iap_gifts_6", "iap_gifts_7",
        // Only another store sells this pack, but a player who has paid for it has to get it.
        "iap_gifts_newer",
    ];

    void ComeToChina()
    {
        bool isNew = !File.Exists(Path.Combine(folder, "preferences.json"));
        Trovano.Game.Start(new GameOptions
        {
            Save = folder, Scene = "GameScene", Seed = 1, Channel = "XIAOMI", Calendar = FirstDay, Start = isNew ? "late" : null
        });
        ChinaGame.GoIn();
        BadgeManager.Instance.Debug_SkipTutorial();
    }

    [Fact]
    public void What_was_paid_for_arrives_once()
    {
        ComeToChina();
        double usual = Publisher.Rules.AnswerSeconds;
        foreach (string product in products)
        {
            PaymentManager.Instance.Purchase(product, OfferPackType.None);
            PlayUntil(static () => Publisher.Windows.Top is PurchaseWindow, atMost: 2);
            Publisher.Rules.AnswerSeconds = 1_000_000;
            ((PurchaseWindow)Publisher.Windows.Top!).Pay();
            Publisher.Rules.AnswerSeconds = usual;
        }
        Leave();

        ComeToChina();
        PaymentManager.Instance.RequestProductsData();
        for (int i = 0; i < 2000 && Publisher.Store.Orders.Any(static order => order.Delivered is null); i++)
        {
            Frames(5);
            CloseOne();
        }
        Assert.Equal([], Publisher.Store.Orders.Where(static order => order.Delivered is null).Select(static order => order.ProductId));
        var owned = Owned();
        // One bought revive, and three and ten from two packs; one bought stop, and one from a pack.
        Assert.Equal((14, 3, true, 2, true, true), owned);
        NothingWentWrong();
        Leave();

        ComeToChina();
        Frames(300);
        Assert.Equal(owned, Owned());
    }

    static (int, int, bool, int, bool, bool) Owned() =>
        (AdToIAP_Revive.Instance.ReviveResidualCount.Value, AdToIAP_ReplaceMission.Instance.ReplaceCount, AdToIAP_DoubleCoins.Instance.IsDoubleTime,
            UnlockAreaManager.Instance.GetUnlockPointNum(), TraderManagerChina.Instance.OpenFreeGetAllAnimal, GiftManager.Instance.isWithInRewardTime());
}
