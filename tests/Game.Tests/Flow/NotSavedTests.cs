using Publisher;

namespace Game.Tests.Flow;

public sealed class NotSavedTests : FreshGame
{
    readonly string folder = NewFolder();

    /// <summary>A folder with something in it stands in the way of the file, so that the file can't be written.</summary>
    string InTheWay => Path.Combine(folder, "preferences.json");

    void PlayOnAFullDisk()
    {
        Directory.CreateDirectory(Path.Combine(InTheWay, "full"));
        Trovano.Game.Start(new GameOptions { Save = folder, Scene = "GameScene", Seed = 1, Calendar = FirstDay });
        GoOnBoard();
        // The disk is written on another thread.
        AwaitTheDisk(isFailing: true);
    }

    static void AwaitTheDisk(bool isFailing)
    {
        for (int i = 0; i < 100 && Files.AreFailing != isFailing; i++) Thread.Sleep(100);
    }

    [Fact]
    public void Whoever_plays_on_a_full_disk_is_told_once()
    {
        PlayOnAFullDisk();
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 5);
        var dialog = Scene.First<OstrixDialogUI>()!;
        Assert.Equal(Texts.Get("notSavedMessage"), dialog.DescTxt.Value);

        dialog.OnConfirmClick();
        Frames(120);
        Assert.False(OstrixDialogUI.HasAnyDialog());
    }

    /// <summary>The goods are only in memory. If the store knew that they have arrived, it would not send them again.</summary>
    [Fact]
    public void What_is_bought_on_a_full_disk_stays_open_until_it_is_saved()
    {
        PlayOnAFullDisk();
        int before = EconomyManager.Instance.CurrentMoney;
        PaymentManager.Instance.Purchase("iap_few_coins", OfferPackType.None);
        Assert.IsType<PurchaseWindow>(PublisherLink.Publisher.Windows.Top).Pay();
        PlayUntil(() => EconomyManager.Instance.CurrentMoney > before, atMost: 5);
        Frames(120);
        var order = Assert.Single(PublisherLink.Publisher.Store.Orders);
        Assert.Null(order.Delivered);

        Directory.Delete(InTheWay, recursive: true);
        AwaitTheDisk(isFailing: false);
        PlayUntil(() => order.Delivered is not null, atMost: 5);
    }
}
