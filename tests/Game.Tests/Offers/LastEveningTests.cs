namespace Game.Tests.Offers;

/// <summary>The last evening of the sale for a player eight hours behind UTC.</summary>
public sealed class LastEveningTests : DaysGame
{
    [Fact]
    public void The_sale_is_there_until_the_players_own_midnight()
    {
        Come(new(2027, 2, 1, 7, 30, 0, DateTimeKind.Utc), hoursAhead: -8);
        var sale = HomeButtons.All.Single(static button => button.Name == "Sale");
        Assert.True(sale.Shown());
        Assert.InRange(sale.SecondsLeft(), 1, 1800);
        Pass(TimeSpan.FromMinutes(30));
        Assert.False(sale.Shown());
    }
}
