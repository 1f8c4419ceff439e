/*
 * Checks what picked-up coins are worth and how a burst shows them. CoinBonuses works out the
 * credit from draw, advert and weekly bonus, and CoinEffectsManager divides the plain sum among
 * its particles and pays the raised one after addDelay.
 */
namespace Game.Tests.Media;

public class CoinBurstTests : FreshGame
{
    /// <summary>
    /// Without a draw 10 coins become 20, and an advert doubles that to 40. With draw 1 it is 30,
    /// advert or not. A weekly 50 raises 20 to 30.
    /// </summary>
    [Theory]
    [InlineData(10, null, false, 0, 20)]
    [InlineData(10, null, true, 0, 40)]
    [InlineData(10, 1, false, 0, 30)]
    [InlineData(10, 1, true, 0, 30)]
    [InlineData(10, null, false, 50, 30)]
    public void Picked_up_coins_are_worth_more_than_they_look(int coins, int? draw, bool advert, float weekly, int credited) =>
        Assert.Equal(credited, new CoinBonuses(draw, advert, weekly).Apply(coins));

    [Fact]
    public void A_burst_takes_as_few_coins_as_will_do_and_is_credited_a_moment_later()
    {
        EnterTheZoo();
        var economy = EconomyManager.Instance;

        var coins = new GameObject("coins");
        int[] values = [1, 5, 25];
        var particles = values.Select(value => coins.Add(new GameObject("coin")).Add<Particles>(static p => p.PlaysWhenShown = false)).ToArray();
        var bursts = coins.Add<CoinEffectsManager>(c => c.currencies = [.. values.Zip(particles, (value, particle) => new CurrencyEffectDef(particle, value))]);
        Scene.Add(coins);
        Loop.Frame();

        bursts.SpawnCurrency(37, new(0, 1, 2), "crate", isFromAnimal: false);
        // 37 is 25 + 5 + 5 + 1 + 1, so the particles show 2, 2 and 1 coins.
        Assert.Equal([2, 2, 1], particles.Select(particle => particle.Count));
        Assert.Equal(0, economy.CurrentMoney);
        Frames((int)(bursts.addDelay * 60) + 2);
        Assert.Equal(74, economy.CurrentMoney);
        Assert.Empty(Log.FirstErrors);
    }
}
