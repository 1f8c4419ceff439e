/*
 * Covers how two copies of saved data become one, at two levels. ConflictResolver picks a winner
 * between two single items by their persistence type, value and time stamp.
 * DataManager.MergeLocalDataWith takes a whole save as JSON, with plain items under "SIs" and
 * currencies under "SCs", and returns the names of what changed. The last two tests go through a
 * save and a restart, to show that large amounts and unreadable saves survive.
 */
namespace Game.Tests.Foundation;

/// <summary>Merging two copies of a player's progress from two devices.</summary>
public class MergeTests : FreshGame
{
    static readonly DateTime Noon = FirstDay;

    /// <summary>
    /// Both copies are stamped relative to Noon, so only the difference in minutes between them
    /// decides which is later.
    /// </summary>
    static SyncableItem Item(DataType dataType, PersistenceType type, string value, string defaultValue = "", int minutes = 0) =>
        new(value, new(dataType, type, defaultValue, Noon.AddMinutes(minutes)));

    /// <summary>
    /// With equal stamps, Latest takes the other copy. HighestAndLatest lets the higher number win
    /// even if it is older. For strings it takes the later one, "Al" over "Zoé", unless that one is
    /// empty.
    /// </summary>
    [Theory]
    [InlineData(PersistenceType.Latest, DataType.Int, "1", 0, "2", 5, "2")]
    [InlineData(PersistenceType.Latest, DataType.Int, "1", 5, "2", 0, "1")]
    [InlineData(PersistenceType.Latest, DataType.Int, "1", 0, "2", 0, "2")]
    [InlineData(PersistenceType.Highest, DataType.Int, "10", 0, "9", 5, "10")]
    [InlineData(PersistenceType.Highest, DataType.Bool, "False", 5, "True", 0, "True")]
    [InlineData(PersistenceType.Highest, DataType.Bool, "True", 0, "False", 5, "True")]
    [InlineData(PersistenceType.Highest, DataType.String, "cow", 0, "horse", 0, "horse")]
    [InlineData(PersistenceType.Lowest, DataType.Bool, "True", 5, "False", 0, "False")]
    [InlineData(PersistenceType.Lowest, DataType.Double, "1e3", 0, "999", 0, "999")]
    [InlineData(PersistenceType.HighestAndLatest, DataType.Int, "3", 5, "4", 0, "4")]
    [InlineData(PersistenceType.HighestAndLatest, DataType.String, "", 5, "Zoé", 0, "Zoé")]
    [InlineData(PersistenceType.HighestAndLatest, DataType.String, "Al", 5, "Zoé", 0, "Al")]
    public void The_better_copy_survives(PersistenceType type, DataType dataType,
        string local, int localMinutes, string other, int otherMinutes, string winner) =>
        Assert.Equal(winner, ConflictResolver.ResolveConflict(
            Item(dataType, type, local, minutes: localMinutes), Item(dataType, type, other, minutes: otherMinutes)).ValueString);

    [Theory]
    [InlineData(true, 11, "ours")]
    [InlineData(true, 9, "theirs")]
    [InlineData(false, 525_600, "theirs")]
    public void A_copy_from_the_future_is_not_believed(bool timeIsKnown, int minutesAhead, string winner)
    {
        // While the time is known, a stamp 9 minutes ahead still wins and one 11 minutes ahead
        // loses. Without a known time there is nothing to compare with, so even a copy 365 days
        // ahead wins.
        EventTimer.SyncTimeStatus = timeIsKnown ? 2 : 0;
        Assert.Equal(winner, ConflictResolver.ResolveConflict(
            Item(DataType.String, PersistenceType.Latest, "ours"),
            Item(DataType.String, PersistenceType.Latest, "theirs", minutes: minutesAhead)).ValueString);
    }

    [Fact]
    public void What_is_earned_here_and_spent_there_is_both_kept()
    {
        var coins = new CloudCurrencyInt("coins");
        coins.Value = 10;
        // A currency keeps what was added and what was subtracted apart, so these two lines leave
        // +10 and -3, not just 7.
        coins.Value = 7;
        DataManager.MergeLocalDataWith("""{"SIs":{},"SCs":{"coins":{"cID":"coins","cData":{"tablet":{"cdAdd":5,"cdSub":-2}}}}}""");
        // Each device has its own pair of amounts, and the value is the sum of them all: 10 - 3 +
        // 5 - 2 = 10.
        Assert.Equal(10, coins.Value);

        // An older copy of the tablet's amounts arrives late, with more spent in it.
        DataManager.MergeLocalDataWith("""{"SIs":{},"SCs":{"coins":{"cID":"coins","cData":{"tablet":{"cdAdd":3,"cdSub":-4}}}}}""");
        // Within one device the larger addition and the lower subtraction are kept, whichever copy
        // brings them. The tablet now has +5 and -4, so the sums are 10 + 5 = 15 and -3 - 4 = -7.
        Assert.Equal((15, -7, 8), (coins.Additions, coins.Subtractions, coins.Value));
    }

    [Fact]
    public void A_merge_leaves_alone_what_it_does_not_change()
    {
        var level = new CloudInt("level", PersistenceType.Latest);
        var hats = new CloudInt("hats", PersistenceType.Latest);
        (level.Value, hats.Value) = (5, 3);
        string theirs = """{"SIs":{"hats":{"_vs":"8","_md":{"pT":"Latest","dT":"Int","dV":"0","tS":"NOON"}}},"SCs":{}}"""
            .Replace("NOON", Noon.ToBinary().ToString());
        Assert.Equal(["hats"], DataManager.MergeLocalDataWith(theirs));
        Assert.Equal((5, 8), (level.Value, hats.Value));
        // Merging the data with itself must report no change.
        Assert.Empty(DataManager.MergeLocalDataWith(DataManager.SerializeLocalData()));
    }

    [Fact]
    public void A_lifetime_of_coins_still_counts_single_ones()
    {
        // A float could not pass this: above 16,777,216 it cannot hold every whole number, and
        // 100,000,000 + 1 would stay 100,000,000.
        var coins = new CloudCurrencyInt("coins") { Value = 100_000_000 };
        for (int i = 0; i < 100; i++) coins.Value++;
        Cloud.Provider.Storage.Save();
        Restart();
        Assert.Equal(100_000_100, new CloudCurrencyInt("coins").Value);
    }

    [Fact]
    public void A_saved_game_that_nobody_can_read_is_kept()
    {
        const string broken = """{"SIs":{}}""";
        // This must be stored before the first CloudInt is made, because that one loads the save.
        OstrixPrefs.SetString(DataManager.DevStringKey, VellicoreUtils.ToBase64String(broken));
        var level = new CloudInt("level", 1, PersistenceType.Latest);
        level.Value = 2;
        Cloud.Provider.Storage.Save();
        Restart();
        Assert.Equal(2, new CloudInt("level", 1, PersistenceType.Latest).Value);
        // The game goes on with a new save, while the unreadable text is moved to a key of its own
        // instead of being overwritten.
        Assert.Equal(broken, VellicoreUtils.FromBase64StringToString(OstrixPrefs.GetString("QuillmossDevString_unreadable")));
    }
}
