namespace Game.Tests.Offers;

/// <summary>The boost weekend of the publisher's own calendar.</summary>
public sealed class PacksThatGreetTests : DaysGame
{
    static readonly DateTime saturday = new(2026, 1, 10, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>Both packs begin on the same evening, and only one window a day may sell something.</summary>
    [Fact]
    public void Each_pack_opens_by_itself_once_and_is_marked_until_then()
    {
        // The first gifts and the other packs begin at once in a zoo of this size, and end before the weekend.
        Come(FirstDay);
        Leave();
        Come(saturday);
        Assert.Equal((true, true), Marks());
        Assert.Equal(["iap_boost_smallpack"], SoldInThreeRides());
        Assert.Equal((false, true), Marks());
        Leave();
        Come(saturday.AddDays(1));
        Assert.Equal(["iap_boost_mediumpack"], SoldInThreeRides());
        Assert.Equal((false, false), Marks());
        NothingWentWrong();
    }

    /// <summary>The deal for new players can be bought for a week, and would otherwise only wait behind the "More" button.</summary>
    [Fact]
    public void The_deal_that_pays_for_days_opens_by_itself_once()
    {
        Come(FirstDay, start: "zoo");
        Leave();
        var opened = new List<bool>();
        for (int day = 10; day < 13; day++)
        {
            Come(FirstDay.AddDays(day));
            opened.Add(DealOpensInFiveRides());
            Leave();
        }
        Assert.Equal([true, false, false], opened);
    }

    static bool DealOpensInFiveRides()
    {
        bool isSeen = false;
        AnswerGreetings();
        for (int ride = 0; ride < 5; ride++)
        {
            UIPopupManager.Instance.OnGameToZooTransition();
            Frames(120);
            isSeen |= Scene.First<NewUserDailyOfferMainUI>() is not null;
            AnswerGreetings();
        }
        return isSeen;
    }

    static (bool Small, bool Medium) Marks() => (IsMarked("BoostPack"), IsMarked("BigBoostPack"));

    static bool IsMarked(string name) => HomeButtons.All.Single(button => button.Name == name) is var button && button.Shown() && button.IsNew();

    /// <summary>The products in the windows that open by themselves.</summary>
    static IEnumerable<string> SoldInThreeRides()
    {
        AnswerGreetings();
        for (int ride = 0; ride < 3; ride++)
        {
            UIPopupManager.Instance.OnGameToZooTransition();
            Frames(120);
            if (Scene.First<PackWindow>() is { } window) yield return window.Object.All<ShopRefresh>()[0].purchaseId;
            AnswerGreetings();
        }
    }
}
