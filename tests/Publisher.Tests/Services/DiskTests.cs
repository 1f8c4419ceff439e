/*
 * Damages, locks or blocks the publisher's files on disk and checks that it goes on, complains
 * once where a record is lost, and keeps the old content. The tests follow one path: change
 * something through a service, call Flush so that it reaches the disk, spoil the file, then
 * Restart so that it is read again. Flush matters because changes may still wait in memory.
 */
namespace Publisher.Tests.Services;

public class DiskTests
{
    [Fact]
    public void A_damaged_record_is_put_aside_and_the_publisher_goes_on()
    {
        using var computer = new Computer();
        computer.Publisher.Achievements.Unlock("first ride");
        string file = computer.Publisher.Disk.Path("achievements.json");
        computer.Publisher.Disk.Flush();
        // Ten characters are too few for the whole record, so the JSON breaks off in the middle.
        File.WriteAllText(file, File.ReadAllText(file)[..10]);

        computer.Restart();
        Assert.Contains("achievements.json", Assert.Single(computer.Complaints));
        computer.Publisher.Achievements.Unlock("second ride");
        computer.Restart();
        Assert.True(computer.Publisher.Achievements.IsUnlocked("second ride"));
        Assert.True(File.Exists(file + ".broken"));
    }

    [Fact]
    public void A_record_that_another_program_has_closed_is_never_written_over()
    {
        using var computer = new Computer();
        computer.Publisher.Achievements.Unlock("first ride");
        string file = computer.Publisher.Disk.Path("achievements.json");
        computer.Publisher.Disk.Flush();
        // FileShare.None keeps everybody else out while the publisher starts, so it has to begin
        // without its record. The file is free again before the second unlock, which is when the
        // old content could be lost.
        using (new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None)) computer.Restart();
        computer.Publisher.Achievements.Unlock("second ride");
        computer.Publisher.Disk.Flush();
        Assert.Contains("first ride", File.ReadAllText(file + ".broken"));
    }

    [Fact]
    public void A_record_that_names_a_key_twice_is_damaged_too()
    {
        using var computer = new Computer();
        // Unlike a record that is cut off, this one has all its brackets; only the repeated key
        // makes it damaged.
        File.WriteAllText(computer.Publisher.Disk.Path("receipts.json"), """[{"orderId":"1","orderId":"2"}]""");
        computer.Restart();
        Assert.Contains("receipts.json", Assert.Single(computer.Complaints));
    }

    /// <summary>A virus scanner or a backup can lock files for some seconds while the player goes on.</summary>
    [Fact]
    public void What_cannot_be_written_for_a_moment_is_written_later()
    {
        using var computer = new Computer();
        string ada = computer.LogIn("ada"), ben = computer.LogIn("ben");
        computer.Publisher.Disk.Flush();
        // Records are written by way of a file ending in ".new". A directory of that name makes
        // the writing fail and leaves the record itself alone.
        string[] blocked = [.. ((string[])["server/clans.json", "server/friends.json", "used-codes.json"]).Select(name => computer.Publisher.Disk.Path(name) + ".new")];
        foreach (string file in blocked) Directory.CreateDirectory(file);
        computer.Found(ada, "River Giants");
        computer.Get(ada, "applyForFriend", $$"""{"friendGameUserId":"{{ben}}"}""");
        computer.Publisher.Codes.Use("wildride");
        computer.Publisher.Disk.Flush();
        Assert.False(computer.Publisher.Disk.IsSafe("server/clans.json"));

        foreach (string file in blocked) Directory.Delete(file);
        // Nothing is changed after the directories are gone, so what is found after the restart
        // comes from writing the earlier changes again.
        computer.Restart();
        Assert.Equal("River Giants", (string)computer.Get(ada, "getPlayerClanInfo")["clanName"]!);
        Assert.Single(computer.Get(ben, "getApplyFriendList")["list"]!.AsArray());
        // The code was used in small letters and is asked for in capitals: 2 means that it still
        // counts as used.
        Assert.Equal(2, (int)computer.Answer(publisher => publisher.Codes.Verify("WILDRIDE", computer.Game))["errorCode"]!);
    }

    [Fact]
    public void Every_event_is_a_line_of_the_log()
    {
        using var computer = new Computer();
        computer.Publisher.Analytics.Track("Guide_Touch_Run", """{"default":"1"}""", habits: true);
        computer.Publisher.Analytics.TrackAcquisition("AF_Catch", """{"default":"1"}""");
        computer.Publisher.Disk.Flush();

        // The whole lines are compared, so the order of the fields matters too, and the values
        // must stand there as an object and not as a quoted string.
        Assert.Equal(
        [
            """{"at":"2026-12-26T12:00:00","event":"Guide_Touch_Run","values":{"default":"1"}}""",
            """{"at":"2026-12-26T12:00:00","acquisition":"AF_Catch","values":{"default":"1"}}""",
        ], File.ReadAllLines(computer.Publisher.Disk.Path(Analytics.File)));
    }

    [Fact]
    public void A_long_log_that_cannot_be_put_aside_keeps_no_game_from_starting()
    {
        using var computer = new Computer();
        string log = computer.Publisher.Disk.Path(Analytics.File);
        // 5 << 20 is 5,242,880 bytes, long enough for the log to be put aside at the start. The
        // directory below takes the name that it would get.
        File.WriteAllBytes(log, new byte[5 << 20]);
        Directory.CreateDirectory(log + ".old");
        computer.Restart();
        Assert.Contains(Analytics.File, Assert.Single(computer.Complaints));
    }
}
