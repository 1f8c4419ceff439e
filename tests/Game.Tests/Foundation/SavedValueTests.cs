/*
 * Checks that saved values keep their contents through saves, restarts, damage, changes of player
 * and new days. A value is bound to its key: making another object with the same key gives access
 * to the same stored item. Most tests set values, call Storage.Save, then Restart, and read
 * through new objects, so that nothing can come from the old ones. Restart keeps only what is on
 * the disk, so a value that was not saved before it is lost.
 */
namespace Game.Tests.Foundation;

public class SavedValueTests : FreshGame
{
    [Fact]
    public void A_new_value_is_written_with_what_a_merge_needs()
    {
        // Nothing is assigned here: the constructor alone puts the item into the document, with 5
        // both as the value and as the default.
        _ = new CloudInt("level", 5, PersistenceType.Latest);
        Assert.Contains("""{"_vs":"5","_md":{"pT":"Latest","dT":"Int","dV":"5","tS":"635396832000000000"}}""",
            DataManager.SerializeLocalData());
    }

    [Fact]
    public void Every_kind_of_value_survives_a_restart()
    {
        // Quotes, letters beyond ASCII, a bar and a line break are what a careless text format
        // would spoil.
        const string name = "Zoë \"the rider\" 骑手 |\n";
        new CloudInt("int", PersistenceType.Latest).Value = -42;
        new CloudUInt("uint", PersistenceType.Latest).Value = uint.MaxValue;
        new CloudBool("bool", PersistenceType.Latest).Value = true;
        new CloudFloat("float", PersistenceType.Latest).Value = 0.1f;
        // This is far below the range of a float and would become 0 if it were stored as one.
        new CloudDouble("double", PersistenceType.Latest).Value = 1e-300;
        new CloudString("string", PersistenceType.Latest).Value = name;
        new CloudCurrencyInt("coins", 4).Value = 10;
        Cloud.Provider.Storage.Save();
        Restart();

        // The first saved value of a game loads the save, and may be one that the save does not contain yet.
        Assert.Equal(3, new CloudInt("new in this version", 3, PersistenceType.Latest).Value);
        Assert.Equal(-42, new CloudInt("int", PersistenceType.Latest).Value);
        Assert.Equal(uint.MaxValue, new CloudUInt("uint", PersistenceType.Latest).Value);
        Assert.True(new CloudBool("bool", PersistenceType.Latest).Value);
        Assert.Equal(0.1f, new CloudFloat("float", PersistenceType.Latest).Value);
        Assert.Equal(1e-300, new CloudDouble("double", PersistenceType.Latest).Value);
        Assert.Equal(name, new CloudString("string", PersistenceType.Latest).Value);
        // The starting amount of 4 must not be added again to the loaded 10.
        Assert.Equal(10, new CloudCurrencyInt("coins", 4).Value);
    }

    [Fact]
    public void A_damaged_number_begins_anew_and_harms_no_other()
    {
        var flour = new CloudInt("flour", 3, PersistenceType.Latest) { Value = 7 };
        var sugar = new CloudInt("sugar", 3, PersistenceType.Latest) { Value = 8 };
        Cloud.Provider.Storage.Save();
        Frames(1);
        // This writes past the CloudInt straight into the document, so flour notices the damage
        // only when Load reads the item again.
        DataManager.Document.SyncableItems["flour"].Write("abc");
        flour.Load(false);
        Assert.Equal((3, 8), (flour.Value, sugar.Value));
        // The default also replaces the damaged text in the document, so the next save is readable
        // again.
        Assert.Equal("3", DataManager.Document.SyncableItems["flour"].ValueString);
    }

    sealed class Purse : Component
    {
        public readonly CloudInt Coins = new("purse", PersistenceType.Latest);
    }

    [Fact]
    public void The_value_of_a_manager_made_from_a_template_is_saved()
    {
        var template = new GameObject("purse");
        template.Add<Purse>();
        // The Purse of the template has already made a CloudInt with this key. What is set through
        // the Purse of the copy must still be what gets saved.
        template.Copy().Get<Purse>()!.Coins.Value = 12;
        Cloud.Provider.Storage.Save();
        Restart();

        Assert.Equal(12, new CloudInt("purse", PersistenceType.Latest).Value);
    }

    [Fact]
    public void Two_who_use_one_value_lose_nothing_to_each_other()
    {
        var first = new CloudInt("coins", PersistenceType.Latest) { Value = 5 };
        var second = new CloudInt("coins", PersistenceType.Latest);
        Assert.Equal(5, second.Value);
        first.Value += 3;
        // The second object has to see the 8 that the first one just wrote: 5 + 3 + 4 = 12. With a
        // remembered 5 it would write 9 and lose the first addition.
        second.Value += 4;
        Cloud.Provider.Storage.Save();
        Restart();

        Assert.Equal(12, new CloudInt("coins", PersistenceType.Latest).Value);
    }

    [Fact]
    public void A_best_value_only_rises_until_it_is_reset()
    {
        // The value starts at 5 but is reset to 1. Setting 3 is ignored because it is lower than
        // 5, and only Reset can lower the value.
        var best = new CloudInt("best", 5, 1, PersistenceType.Highest);
        best.Value = 3;
        Assert.Equal(5, best.Value);
        best.Value = 7;
        Assert.Equal(7, best.Value);
        best.Reset();
        Assert.Equal(1, best.Value);
    }

    [Fact]
    public void Two_players_of_one_device_have_their_own_progress()
    {
        var level = new CloudInt("level", 1, PersistenceType.Latest);
        var coins = new CloudCurrencyInt("coins");
        (level.Value, coins.Value) = (7, 50);
        Cloud.Provider.Storage.Save();
        LogIn("sister");
        // The same two objects now show the sister's fresh values, 1 and 0, so they need not be
        // made again when the player changes.
        Assert.Equal((1, 0), (level.Value, coins.Value));

        (level.Value, coins.Value) = (2, 5);
        Cloud.Provider.Storage.Save();
        LogIn("");
        Assert.Equal((7, 50), (level.Value, coins.Value));
        LogIn("sister");
        Assert.Equal((2, 5), (level.Value, coins.Value));

        static void LogIn(string player)
        {
            OstrixPrefs.SetUserId(player);
            // This drops what is loaded but not what each player has saved, since (7, 50) and (2,
            // 5) are both found again below. Progress that was not saved before the change would
            // be gone.
            DataManager.DeleteData();
        }
    }

    [Fact]
    public void Counts_of_the_day_are_fresh_the_next_morning()
    {
        int created = 0;
        CloudDailyRecord Plays() => new("plays", [5, 0], () => created++);
        var plays = Plays();
        // The record starts with the counts 5 and 0, so this leaves 4 for the rest of the day.
        plays[0]--;
        Cloud.Provider.Storage.Save();
        Restart();
        Assert.Equal(4, Plays()[0]);
        Restart(daysLater: 1);
        // The tuple is evaluated from left to right, so created is read after the third record is
        // made. Of the three records made in this test, just one has run the callback.
        Assert.Equal((5, 1), (Plays()[0], created));
    }

    sealed class Broken : IPersistent
    {
        public void Flush() => throw new InvalidOperationException("a broken feature");
        public void Load(bool isNeedMerge) { }
        public void Reset() { }
    }

    [Fact]
    public void One_value_that_cannot_be_saved_keeps_no_other_from_it()
    {
        // Putting it directly into CloudPrefs makes each save call its Flush, which throws.
        DataManager.CloudPrefs["broken"] = new Broken();
        new CloudInt("level", PersistenceType.Latest).Value = 7;
        for (int save = 0; save < 2; save++)
        {
            Cloud.Provider.Storage.Save();
            Loop.Frame();
        }
        // Each of the two saves logs one error: the exception goes to the log and does not stop
        // the save or this test.
        Assert.Equal(2, Log.Errors);
        Restart();
        Assert.Equal(7, new CloudInt("level", PersistenceType.Latest).Value);
    }
}
