/*
 * Plays one account on two computers and checks what their saved games become when they meet. Each
 * Play starts the game in one folder on the next day, answers a question about another saved game,
 * runs the test's action, saves and quits. Between two plays CarryTheCloud copies the cloud, so a
 * computer learns of the other's progress only at its next start.
 */
namespace Game.Tests.Online;

public sealed class TwoComputersTests : TwoFolders
{
    /// <summary>
    /// Days since the first one; each Play uses one up. A test may set it ahead to let time pass.
    /// </summary>
    int day;

    /// <returns>Whether the player was asked about another saved game.</returns>
    bool Play(string computer, Action play, bool online = true)
    {
        Trovano.Game.Start(new GameOptions { Save = computer, Scene = "GameScene", Seed = 1, Calendar = FirstDay.AddDays(day++) });
        PublisherLink.Publisher.Rules.Network = Application.NetworkReachable = online;
        GoOnBoard();
        // The question may come late, so up to three times 60 frames are given to it before the
        // answer counts as no.
        for (int second = 0; second < 3 && !OstrixDialogUI.HasAnyDialog(); second++) Frames(60);
        bool asked = OstrixDialogUI.HasAnyDialog();
        if (asked)
        {
            // Confirming replaces the start screen. The old one is kept here to tell when it has
            // gone and the new one is complete; only then is the chosen game loaded.
            var before = StartScreenManager.Instance;
            Scene.First<OstrixDialogUI>()!.OnConfirmClick();
            PlayUntil(() => !before.Alive && Scene.First<StartScreenManager>()?.status == StartStatus.COMPLETE, atMost: 20);
        }
        play();
        // Saving comes before the frames and the quitting, so that what was played is in the
        // folder when the cloud is carried on.
        Cloud.Provider.Storage.Save();
        Frames(60);
        NothingWentWrong();
        Loop.Quit();
        return asked;
    }

    /// <summary>Opens the first world and gives the player this animal with its pen.</summary>
    static void Take(string animal, int coins)
    {
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()!.UnlockedAreaIdx.Value = (int)Area.Savannah;
        var species = AnimalManager.Instance.GetAnimalVariant(animal)!.baseAnimalMeta!;
        species.hasZooSlot.Value = species.enclosureBuilt.Value = true;
        ZooManager.Instance.AddIndividualAnimal(AnimalManager.Instance.GetAnimalVariant(animal), "Ada", constructEnclosure: true);
        EconomyManager.Instance.EarnMoney(coins, "gift", "gift");
    }

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();
    static AnimalVariantMetaBase Zebra => AnimalManager.Instance.GetAnimalVariant("zebra0")!;

    /// <summary>
    /// Sorted, so that two zoos with the same animals compare equal whatever order they were added
    /// in.
    /// </summary>
    static string Zoo =>
        string.Join(' ', ZooManager.Instance.AllGetAnimals().Order(StringComparer.Ordinal)) + $" and {EconomyManager.Instance.CurrentMoney} coins";

    [Fact]
    public void A_card_that_was_bought_on_one_runs_on_the_other_and_ends_on_both()
    {
        static SubscribeModel Club() => SubscribeManager.Instance.GetSubscribeModel("iap_subscribe_unicorn")!;
        int left = 0;
        Play(here, () =>
        {
            Take("zebra0", 300);
            SubscribeManager.Instance.UnlockSubscribeById(Club().Id);
            VipManager.Instance.vipUserData.AddVipExpDirect(5);
        });
        Play(there, () => { Take("buffalo1", 50); VipManager.Instance.vipUserData.AddVipExpDirect(2); }, online: false);
        CarryTheCloud(here, there);
        Play(there, () => left = SubscribeManager.Instance.SecondsLeft(Club()));
        // Bought on day 0 and read on day 2 with about five days left, so the card runs for seven.
        Assert.InRange(left / 86400.0, 4.9, 5.1);
        float exp = 0;
        Play(there, () => exp = VipManager.Instance.vipUserData.GetCurrentVipExp());
        // The 5 points of the first computer win over the 2 of the second; they are not added up
        // to 7.
        Assert.Equal(5, exp);
        CarryTheCloud(there, here);
        // Two days after the card's last day.
        day = 9;
        Play(here, () => Assert.False(SubscribeManager.Instance.HasActiveSubscribe()));
    }

    [Fact]
    public void With_one_account_they_end_with_one_zoo_that_has_lost_nothing()
    {
        string first = "", second = "", merged = "", home = "";
        Assert.False(Play(here, () => { Take("zebra0", 300); first = Zoo; }));
        Assert.False(Play(there, () => { Take("buffalo1", 50); second = Zoo; }, online: false));
        Assert.NotEqual(first, second);

        CarryTheCloud(here, there);
        // Both games hold something the other lacks, so the player is asked. The result has both
        // animals and 300 + 50 coins.
        Assert.True(Play(there, () =>
        {
            merged = Zoo;
            // The animal must also stand in its pen, not only in the list.
            PlayUntil(static () => Airship!.GetEnclosureForAnimalMeta(Zebra.baseAnimalMeta!)?.HasAnimal("zebra0") == true, atMost: 10);
        }));
        Assert.Equal("buffalo1 zebra0 and 350 coins", merged);

        CarryTheCloud(there, here);
        // The zoo is read before zebra1 is added. This computer has nothing new of its own, so it
        // takes over the merged game without a question.
        Assert.False(Play(here, () => { home = Zoo; Take("zebra1", 5); }));
        Assert.Equal(merged, home);

        CarryTheCloud(here, there);
        Assert.False(Play(there, () => merged = Zoo));
        Assert.Equal("buffalo1 zebra0 zebra1 and 355 coins", merged);
    }
}
