namespace Game.Tests.Offers;

/// <summary>How many windows open by themselves in a player's first two months, with all features on.</summary>
public sealed class SixtyDaysTests : DaysGame
{
    const int Days = 60, FirstSale = 7;

    /// <summary>Each day the player starts the game once, rides three times and leaves the shop once. Every ninth day his ship gets a new level.</summary>
    [Fact]
    public void One_window_opens_on_an_arrival_and_one_a_day_sells_something()
    {
        int greeted = 0;
        for (int day = 1; day <= Days; day++)
        {
            Come(FirstDay.AddDays(day - 1), start: "zoo");
            var opened = new List<string> { Arrival() };
            for (int ride = 0; ride < 3; ride++)
            {
                GM.Instance.StartGameTime += 700;
                UIPopupManager.Instance.OnGameToZooTransition();
                if (day % 9 == 0 && ride == 1) OstrixEventManager.Instance.PostNotify(OstrixEventKey.NEW_USER_GIFT);
                opened.Add(Arrival());
            }
            UIController.Instance.ShowShop();
            MapDiscountManager.Instance.SetWantMapName(Area.olympus);
            MapDiscountManager.Instance.IsPlayKTVideo = true;
            UIController.Instance.HideShop();
            string onTheWayOut = Arrival();
            Assert.DoesNotContain('+', onTheWayOut);
            string all = $"day {day}: {string.Join(", ", opened)}; {onTheWayOut}";
            Assert.True(opened.TrueForAll(static windows => !windows.Contains('+')), all);
            Assert.True(opened.Append(onTheWayOut).Count(static windows => windows.Contains("sells")) <= (day < FirstSale ? 0 : 1), all);
            Assert.True(opened.Count(static windows => windows != "") <= 3, all);
            greeted += opened.Count(static windows => windows != "");
            NothingWentWrong();
            Leave();
        }
        Assert.InRange(greeted, Days, 3 * Days);
    }

    /// <summary>The windows that open by themselves after an arrival, joined by a plus. Rewards that the player has earned don't count.</summary>
    static string Arrival()
    {
        var opened = new List<string>();
        for (int quiet = 0; quiet < 25; quiet++)
        {
            Frames(4);
            if (Scene.First<WindowScreen>() is { IsClosing: false } and not EventEndsScreen and var window)
                opened.Add(window is PackWindow ? "sells" : window.GetType().Name);
            else if (UIController.Instance.shopUI is { Object.Shown: true })
            {
                opened.Add("sells");
                UIController.Instance.shopUI.Object.On = false;
            }
            if (CloseOne()) quiet = 0;
        }
        return string.Join('+', opened);
    }
}
