using RandomHand;

namespace Game.Tests.Playing;

/// <summary>Whatever a player has pressed, it must still be possible to begin a ride. tests/Hand plays thousands of such games.</summary>
public sealed class NobodyIsStuckTests : FreshGame
{
    [Theory]
    [InlineData(7)]
    [InlineData(25)]
    [InlineData(43)]
    public void After_a_minute_of_pressing_anything_one_can_ride(int seed)
    {
        var outcome = Trial.Play(seed, seconds: 45, out var story);
        Assert.True(outcome.Trouble is null, $"{outcome.Trouble}\n{string.Join('\n', story.Deeds.TakeLast(20))}");
    }

    /// <summary>
    /// Where a press on "Play" opens the choice of worlds, an ordinary press later he presses that. It was ignored like the presses of somebody who hammers.
    /// </summary>
    [Fact]
    public void A_calm_player_gets_to_a_ride_by_touches_and_by_keys()
    {
        var story = new Story(RandomHand.Beginning.Read("4|chain|2026-06-05T10:00|GooglePlay|good|60|"), []);
        Assert.Null(Trial.Play(story).Trouble);
    }
}
