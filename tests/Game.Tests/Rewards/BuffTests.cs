/*
 * Checks how long buffs last, how they combine, and how they shorten waiting times. Most tests add
 * buffs through BuffManager, then move the game clock with Pass or the time zone offset and read
 * what is left. Times are in seconds, and a buff stores the moment it ends rather than its length.
 * The last test compares the buff configurations with the publisher's server files.
 */
namespace Game.Tests.Rewards;

public class BuffTests : FreshGame
{
    const int Hour = 3_600;

    static BuffManager Buffs => BuffManager.Instance;
    /// <summary>
    /// Seconds until the buff ends, or 0 when there is none of this type.
    /// </summary>
    static long Left(BuffType type) => Buffs.GetBuffData(type) is { } buff ? buff.timestamp - EventTimer.Instance.GetCurrTimeLocal() : 0;

    public BuffTests() => EnterTheZoo();

    [Fact]
    public void The_same_buff_grows_longer_and_the_older_of_two_counts()
    {
        Buffs.AddBuff("buff_moregold50", Hour);
        Buffs.AddBuff("buff_moregold50", Hour);
        Buffs.AddBuff("buff_moregold20", Hour);
        Buffs.AddBuff(BuffType.MoreGold, -5, 70);
        // Two equal buffs add up to 7200 seconds. Neither the weaker one of 20 nor the call with
        // -5 and 70 changes the value or the time.
        Assert.Equal((50, 2 * Hour), (Buffs.GetBuffData(BuffType.MoreGold)!.param, Left(BuffType.MoreGold)));
        ComeBack(daysLater: 0);
        Assert.Equal(50, Buffs.GetBuffData(BuffType.MoreGold)!.param);
        Pass(TimeSpan.FromHours(2.1));
        Assert.Null(Buffs.GetBuffData(BuffType.MoreGold));
    }

    [Fact]
    public void A_clock_that_was_ahead_for_a_moment_ends_no_buff()
    {
        Buffs.AddBuff("buff_moregold50", Hour);
        const int year = 365 * 24 * Hour;
        EventTimer.TimeZoneOffset += year;
        Frames(2);
        Assert.Null(Buffs.GetBuffData(BuffType.MoreGold));
        // Adding a buff while the clock is ahead must not discard the one that only seems to be
        // over. When the clock is back, its full hour has to be there again.
        Buffs.AddBuff("buff_eventrareanimal", Hour);
        EventTimer.TimeZoneOffset -= year;
        Frames(2);
        Assert.Equal(Hour, Left(BuffType.MoreGold), tolerance: 2);
    }

    [Fact]
    public void What_was_won_on_another_device_arrives_while_the_game_runs()
    {
        long end = EventTimer.Instance.GetCurrTimeLocal() + Hour;
        DataManager.SetString("BuffManager_buffData", $"MoreGold|50|{end}");
        DataManager.SetString("TryManager_standaloneData", $"crown|{end}|0");
        // The strings above are written past the running managers. Loading the keys must make both
        // managers take over the new values without a restart.
        foreach (string key in (string[])["BuffManager_buffData", "TryManager_standaloneData"]) DataManager.CloudPrefs[key].Load(true);
        Frames(2);
        Assert.Equal((50, true), (Buffs.GetBuffData(BuffType.MoreGold)?.param, TryManager.Instance.IsRewardTarget("crown")));
    }

    [Fact]
    public void Each_effect_stands_once_in_the_list()
    {
        Buffs.AddBuff("buff_moregold50", Hour);
        Buffs.AddBuff("buff_moregold20", Hour);
        Buffs.AddBuff("buff_eventrareanimal", Hour);
        EconomyManager.Instance.PurchaseLuckyLamb(false);
        var list = GamePrefabsLoader.LoadUiPrefabs("Buff/BuffListUI")!.Get<BuffListUI>()!;
        list.Object.On = true;
        Frames(2);
        NothingWentWrong();
        // Four gifts make three rows, because the two MoreGold buffs share one. The others are the
        // rare animal and the lucky lamb.
        Assert.Equal((true, 3), (list.Object.Shown, list.Object.ChildCount));
        NothingWentWrong();
    }

    /// <summary>The wait for the ocean is four hours, and the help lasts for one.</summary>
    [Fact]
    public void A_shortened_wait_ends_sooner_and_never_grows_again()
    {
        var energy = EnergyManager.Instance;
        energy.oceanPlayCooldown = 4 * Hour;
        EventTimer.Instance.StartEventTimer("oceanPlayTimestamp", Hour / 2);
        EventTimer.Instance.StartEventTimer("missionTimer_REGULAR");
        int mission = MissionManager.Instance.GetActiveMissionController()!.TimeTillNextMission;
        Buffs.AddBuff("buff_oceancd50", Hour);
        Buffs.AddBuff("buff_missioncd50", 1);
        // Half of the four hours is 7200 seconds. Less the 1800 already counted by the timer, 5400
        // remain.
        Assert.Equal(3 * Hour / 2, energy.OceanPlayCooldownTimeRemaining, tolerance: 2);
        Pass(TimeSpan.FromSeconds(5));
        // The mission buff lasts one second and is over by now, yet the wait stays halved and has
        // merely run on by five seconds.
        Assert.Equal(mission / 2 - 5, MissionManager.Instance.GetActiveMissionController()!.TimeTillNextMission, tolerance: 2);
        Pass(TimeSpan.FromHours(1.2));
        // Another gift must not end the effect of the first one.
        Buffs.AddBuff("buff_moregold50", Hour);
        Assert.Null(Buffs.GetBuffData(BuffType.OceanCD));
        // Of the 1.5 hours, 1.2 have passed, which leaves 0.3 hours or 1080 seconds. The tolerance
        // covers the five seconds passed earlier.
        Assert.Equal(0.3 * Hour, energy.OceanPlayCooldownTimeRemaining, tolerance: 10);
    }

    /// <summary>The help for rare animals of a festival belongs to a kind of festival that no calendar has.</summary>
    [Fact]
    public void Every_kind_of_help_is_given_by_somebody()
    {
        string server = string.Concat(Directory.EnumerateFiles(Path.Combine(Content.Folder, "Publisher/Server")).Select(File.ReadAllText));
        // Lists the configured types whose name, as in buff_MoreGold, occurs in none of the server
        // files. Case is ignored. A new type that no server file mentions makes this fail until
        // something gives it.
        Assert.Equal([BuffType.EventRareAnimal], Buffs.buffConfigs.Select(static buff => buff.type)
            .Where(type => !server.Contains($"buff_{type}", StringComparison.OrdinalIgnoreCase)));
    }
}
