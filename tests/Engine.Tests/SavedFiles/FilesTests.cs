/*
 * Checks that files and preferences can be read back at once, reach the player's folder and
 * survive into the next game. Each test has a temporary folder of its own, which it hands to
 * Files.Open. Writes are pushed out with Files.Flush or Loop.Quit, and OnDisk then looks past the
 * engine at the real file. Loop.Reset stands for the start of the next game, which has to read its
 * preferences again.
 */
namespace Engine.Tests.SavedFiles;

public sealed class FilesTests : Fresh, IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("saved").FullName;

    /// <summary>
    /// The engine lets go of the folder before it is deleted, so that no later write is aimed at
    /// it.
    /// </summary>
    public void Dispose()
    {
        Files.Open(null);
        Directory.Delete(folder, true);
    }

    string OnDisk(string name) => File.ReadAllText(Path.Combine(folder, name));

    [Theory, InlineData(true), InlineData(false)]
    public void A_read_sees_the_last_write_at_once(bool disk)
    {
        // With null there is no folder: reads must give the same results, and the last line checks
        // that nothing appeared on the disk.
        Files.Open(disk ? folder : null);
        for (int i = 0; i < 50; i++)
        {
            // No Flush stands between write and read, so the read has to see data that may not be
            // on the disk yet, also when a function supplies the bytes.
            Files.Write("Selfies/zebra.txt", $"picture {i}");
            Assert.Equal($"picture {i}", Files.ReadText("Selfies/zebra.txt"));
            Files.Write("Selfies/zebra.txt", () => "packed on the way"u8.ToArray());
            Assert.Equal("packed on the way", Files.ReadText("Selfies/zebra.txt"));
        }
        Files.Write("other.txt", "kept");
        Files.Delete("Selfies/zebra.txt");
        Assert.Null(Files.ReadText("Selfies/zebra.txt"));
        Assert.False(Files.Exists("Selfies/zebra.txt"));
        Files.Flush();
        // Asked again after the Flush, because an earlier write that landed after the delete would
        // bring the file back.
        Assert.False(Files.Exists("Selfies/zebra.txt"));
        Assert.Equal("kept", Files.ReadText("other.txt"));
        Assert.Equal(disk ? ["other.txt"] : [], Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(Path.GetFileName));
    }

    /// <summary>
    /// These numbers get lost if they pass through a float. 1 &lt;&lt; 30 fits a float exactly, but
    /// its shortest text is 1.0737418E+09, which reads back as 1073741800. int.MaxValue would be
    /// rounded up to 2147483648.
    /// </summary>
    [Theory, InlineData(1_790_000_128), InlineData(1 << 30), InlineData(int.MaxValue), InlineData(-7)]
    public void A_whole_number_comes_back_to_its_last_digit(int number)
    {
        Files.Open(folder);
        Preferences.SetInt("seconds", number);
        Loop.Quit();
        Loop.Reset(Time.Calendar);
        Assert.Equal(number, Preferences.GetInt("seconds"));
    }

    [Fact]
    public void What_cannot_be_written_is_reported_once_and_tried_again()
    {
        Files.Open(folder);
        string inTheWay = Path.Combine(folder, "save.txt");
        // A folder that isn't empty takes the file's name, so the file can't be put there.
        Directory.CreateDirectory(Path.Combine(inTheWay, "full"));
        Files.Write("save.txt", "coins");
        Files.Write("other.txt", "kept");
        for (int i = 0; i < 3; i++) Files.Flush();
        Assert.Contains("save.txt cannot be written", Assert.Single(Log.FirstErrors));
        // The text that could not be written is still readable, and the failure did not hold up
        // the other file.
        Assert.Equal(("coins", "kept"), (Files.ReadText("save.txt"), OnDisk("other.txt")));

        Directory.Delete(inTheWay, true);
        // No new Write is needed: the text was kept and goes out with the next Flush.
        Files.Flush();
        Assert.Equal("coins", OnDisk("save.txt"));
    }

    [Fact]
    public void No_name_leads_out_of_the_players_folder() =>
        Assert.Throws<ArgumentException>(() => Files.Write("../elsewhere.txt", "x"));

    [Fact]
    public void Preferences_are_written_after_the_frame_and_read_by_the_next_game()
    {
        Files.Open(folder);
        Preferences.SetInt("coins", int.MaxValue);
        Preferences.SetFloat("steering", 0.1f);
        // JSON has no NaN, and the lone half of a surrogate pair two lines below can't be encoded
        // as UTF-8. Neither may cost the other values their place in the file.
        Preferences.SetFloat("broken", float.NaN);
        Preferences.SetText("save", "A+/=\"狮子\"");
        Preferences.SetText("cut", "half a face \ud83d");
        Preferences.Save();
        Assert.Equal(int.MaxValue, Preferences.GetInt("coins"));
        Loop.Frame();
        Files.Flush();
        Assert.Contains("A+/=", OnDisk("preferences.json"));

        Loop.Reset(Time.Calendar);
        Assert.Equal((int.MaxValue, 0.1f, "A+/=\"狮子\""), (Preferences.GetInt("coins"), Preferences.GetFloat("steering"), Preferences.GetText("save")));
        Assert.Equal((7, false), (Preferences.GetInt("none", 7), Preferences.Has("none")));
    }

    sealed class Counter : Component
    {
        /// <summary>
        /// Called during Loop.Quit, so Quit has to pause the components before it writes the
        /// preferences, or this value would be lost.
        /// </summary>
        public override void OnPause(bool paused) => Preferences.SetInt("paused", 1);
    }

    [Fact]
    public void Closing_the_game_saves_what_changed()
    {
        Files.Open(folder);
        Scene.Add<Counter>("counter");
        Loop.Frame();
        Loop.Quit();
        Assert.Contains("\"paused\": 1", OnDisk("preferences.json"));
    }

    /// <summary>
    /// JSON that was cut off, valid JSON that is no object, zeros and an empty file all have to
    /// count as damaged.
    /// </summary>
    [Theory, InlineData("{ \"coins\": 12"), InlineData("[1, 2]"), InlineData("\0\0\0\0"), InlineData("")]
    public void A_damaged_file_is_kept_aside_and_reported(string damaged)
    {
        File.WriteAllText(Path.Combine(folder, "preferences.json"), damaged);
        Files.Open(folder);
        Assert.Equal(0, Preferences.GetInt("coins"));
        Assert.Contains("preferences.json is damaged", Assert.Single(Log.FirstErrors));
        Files.Flush();
        // The folder holds exactly one file and it has the old content, so nothing was lost and no
        // new preferences were written without a change.
        Assert.Equal(damaged, File.ReadAllText(Assert.Single(Directory.GetFiles(folder))));
    }

    /// <summary>Another program may keep a file locked: a virus scanner for a moment, or a backup for good.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public async Task A_file_that_another_program_has_closed_is_waited_for_and_never_written_over(bool forGood)
    {
        const string saved = "{ \"coins\": 12 }";
        string file = Path.Combine(folder, "preferences.json");
        File.WriteAllText(file, saved);
        Files.Open(folder);
        var other = new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        // In the short case the lock ends while GetInt is waiting, and 12 is read. In the long
        // case it outlasts the wait, and GetInt gives 0.
        var letsGo = forGood ? Task.CompletedTask : Task.Run(other.Dispose);
        Assert.Equal(forGood ? 0 : 12, Preferences.GetInt("coins"));
        await letsGo;
        other.Dispose();

        Preferences.SetInt("coins", 1);
        Loop.Quit();
        Assert.Contains("\"coins\": 1", OnDisk("preferences.json"));
        // If the file could not be read, its old content must survive beside the new one. If it
        // was read, no copy is made.
        Assert.Equal(forGood ? [saved] : [], Directory.GetFiles(folder, "*.damaged-*").Select(File.ReadAllText));
    }
}
