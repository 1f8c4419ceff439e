namespace Game.Tests.Offers;

/// <summary>The weekend sale of the publisher's own calendar, which opens twice.</summary>
public sealed class WeekendSaleTests : DaysGame
{
    static HomeButton Button => HomeButtons.All.Single(static button => button.Name == "Sale");

    /// <summary>The player starts the game anew each time, and never sees the whole weekend.</summary>
    [Fact]
    public void Whoever_comes_in_the_pause_hears_when_it_opens_again()
    {
        Assert.Equal("closed", At(new(2026, 1, 30, 12, 0, 0)));
        Assert.Equal($"{Texts.Get("megaBundle_Title_Regular")}: $2.99, 25 hours left", At(new(2026, 1, 30, 19, 0, 0)));
        Assert.Equal($"{Texts.Get("megaBundle_Title_Regular")}: opens in 12 hours", At(new(2026, 1, 31, 22, 0, 0)));
        Assert.Equal($"{Texts.Get("megaBundle_Title_Regular")}: $3.99, 12 hours left", At(new(2026, 2, 1, 12, 0, 0)));
        Assert.Equal("closed", At(new(2026, 2, 2, 12, 0, 0)));
        NothingWentWrong();
    }

    string At(DateTime moment)
    {
        Come(DateTime.SpecifyKind(moment, DateTimeKind.Utc));
        AnswerGreetings();
        string told = "closed";
        if (Button.Shown())
        {
            Button.Click();
            Frames(30);
            var panel = Scene.First<PackWindow>()!.Object.Find("Panel")!;
            string price = panel.Find("Price") is { Shown: true } shown ? shown.Get<ShopRefresh>()!.currentPriceText!.Value : "";
            // The gold dot, which is only for something to buy.
            Assert.Equal(price == "", Button.Version!() == "");
            told = $"{panel.Find("Title")!.GetInChildren<Text>()!.Value}: "
                + (price == "" ? $"opens in {Hours(Button.SecondsAway())} hours" : $"{price}, {Hours(Button.SecondsLeft())} hours left");
        }
        Leave();
        return told;
    }

    static int Hours(int seconds) => (int)Math.Round(seconds / 3600.0);
}
