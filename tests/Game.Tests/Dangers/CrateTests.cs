/*
 * Lets the rider run into a coin crate placed 14 ahead of him and checks that it is counted as
 * smashed and paid for once.
 */
using Game.Tests.Run;

namespace Game.Tests.Dangers;

public class CrateTests : RunGame
{
    [Fact]
    public void Riding_through_a_crate_pays_its_coins_once()
    {
        BeginRun();
        SendHerdAway();
        CheatOptions.Current.IsInvincible = true;
        var crate = Resources.Template("Worlds/Savannah/Pickups/coinCrate")!.Copy(Rider.Position with { Y = 0 } + new Vector3(0, 0, 14));
        PlayUntil(() => !crate.On, atMost: 2);
        Assert.Equal(1, StatsManager.Instance.cratesSmashed.Value);
        Play(1);
        // A second has passed since the crate broke, so the payout has arrived; one more must add
        // nothing.
        int paid = (int)EconomyManager.Instance.CurrentMoney;
        Assert.True(paid > 0);
        Play(1);
        Assert.Equal(paid, (int)EconomyManager.Instance.CurrentMoney);
    }
}
