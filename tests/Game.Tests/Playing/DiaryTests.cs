using RandomHand;

namespace Game.Tests.Playing;

/// <summary>What greets a player, by the calendar that the game is shipped with. tests/Hand writes the diary of as many days as one likes.</summary>
public sealed class DiaryTests : FreshGame
{
    [Fact]
    public void Somebody_who_comes_back_is_greeted_and_never_pressed_to_buy()
    {
        var diary = Regular.Play(new() { Start = "late", FirstDay = FirstDay, Days = 3, Minutes = 2 });
        Assert.All(diary, static page => Assert.Null(page.Trouble));
        Assert.All(diary, static page => Assert.Contains(page.Greetings, static note => note.What.Contains("CheckIn")));
        Assert.All(diary, static page => Assert.Contains("Wheel", page.Buttons));
    }

    [Theory]
    [InlineData(40, 1, false)]
    [InlineData(40, 2, true)]
    [InlineData(5, 1, true)]
    public void A_diary_complains_of_too_many_offers(int day, int offers, bool complains)
    {
        var page = new DiaryPage(FirstDay) { Day = day };
        for (int i = 0; i < offers; i++) page.Notes.Add(new(1 + i, "pack", CameByItself: true, Sells: true));
        Assert.Equal(complains, page.Trouble is not null);
    }
}
