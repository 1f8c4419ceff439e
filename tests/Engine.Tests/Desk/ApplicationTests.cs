/*
 * Checks what the engine asks of the computer around it, and how its clock and device id survive
 * pauses and resets. The test class is itself the IComputer: its constructor installs it as the
 * static Application.Computer, and opened links and notifications are noted in one list, which the
 * tests compare. Dispose removes it again and closes Files, also after a test that failed halfway.
 */
using Engine.Desktop;

namespace Engine.Tests.Desk;

public sealed class ApplicationTests : Fresh, IDisposable, IComputer
{
    readonly List<string> seen = [];

    public ApplicationTests() => Application.Computer = this;

    string IComputer.Clipboard { get; set; } = "";
    bool IComputer.Open(Uri link)
    {
        seen.Add(link.AbsoluteUri);
        // Answers that the link was opened, so that ShowPicture can report success.
        return true;
    }

    void IComputer.Notify(string title, string text) => seen.Add($"{title}: {text}");

    public void Dispose()
    {
        Application.Computer = null;
        Files.Open(null);
    }

    [Fact]
    public void Only_pages_of_the_web_are_opened()
    {
        // Four of the five must be dropped without an exception: a local file, a bare program
        // name, a script and an empty link.
        foreach (string link in (string[])["file:///etc/passwd", "calc.exe", "javascript:alert(1)", "", "https://example.com/?a=1"]) Application.OpenLink(link);
        Assert.Equal(["https://example.com/?a=1"], seen);
    }

    [Fact]
    public void A_shared_picture_is_on_the_disk_when_it_is_opened()
    {
        string folder = Directory.CreateTempSubdirectory("pictures").FullName;
        Files.Open(folder);
        // The space in the name becomes %20 in the link that is noted; LocalPath turns it back
        // before the file is read.
        Files.Write("Pictures/zebra 2.png", [1, 2, 3]);
        Assert.True(Application.ShowPicture("Pictures/zebra 2.png"));
        // A picture that does not exist gives false and opens nothing, otherwise Assert.Single
        // below would find two links.
        Assert.False(Application.ShowPicture("Pictures/gone.png"));
        Assert.Equal([1, 2, 3], File.ReadAllBytes(new Uri(Assert.Single(seen)).LocalPath));
        Files.Open(null);
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_reminder_comes_when_it_is_due_unless_it_is_cancelled()
    {
        Reminders.Schedule(3, "Trovano", "The old text", 1);
        // The same number 3 again replaces both the text and the time of the first reminder.
        Reminders.Schedule(3, "Trovano", "The airship is back", 2);
        Reminders.Schedule(4, "Trovano", "Never", 2);
        Reminders.Cancel(4);
        // The player is looking at the game, so he needs no notification.
        Reminders.Schedule(5, "Trovano", "A new mission", 1);
        // At 60 frames a second this is 1.98 seconds: reminder 5 falls due during play and passes
        // silently, while reminder 3, due at 2, is still waiting.
        Frames(119);
        Assert.Empty(seen);
        // The game is paused now, but the window still asks for notifications.
        Reminders.ShowDue(Time.Calendar.AddSeconds(5));
        Assert.Equal(["Trovano: The airship is back"], seen);
        Assert.Equal(3, Reminders.LastShown);
    }

    /// <summary>The system refuses a notification if its record has another size.</summary>
    [Fact]
    public unsafe void A_note_on_Windows_is_as_long_as_the_system_wants_it()
    {
        Assert.Equal(976, sizeof(WindowsNotes.TrayIcon));
        // Eight places hold seven letters and the closing zero, so a longer text is cut to fit.
        char[] place = new char[8];
        WindowsNotes.Write("The airship is back", place);
        Assert.Equal("The air\0", new(place));
    }

    [Fact]
    public void A_computer_that_slept_through_the_change_to_summer_time_wakes_up_at_the_right_hour()
    {
        // 23:00 at an offset of one hour is 22:00 UTC, and 9:00 at two hours is 07:00 UTC. Nine
        // hours have passed, not the ten that the clocks on the wall suggest, so LocalOffset has
        // to change along with Calendar.
        var evening = new DateTimeOffset(2027, 3, 27, 23, 0, 0, TimeSpan.FromHours(1));
        Loop.Reset(evening.UtcDateTime, evening.Offset);
        Assert.False(Time.KeepUp(evening));
        Assert.True(Time.KeepUp(new(2027, 3, 28, 9, 0, 0, TimeSpan.FromHours(2))));
        Assert.Equal(new DateTime(2027, 3, 28, 9, 0, 0), Time.Calendar + Time.LocalOffset);
    }

    [Fact]
    public void An_hour_away_from_the_game_passes_only_once()
    {
        var left = new DateTimeOffset(Time.Calendar);
        // The window keeps the clock running, and the first frame after the pause also contains the whole hour.
        for (int minutes = 0; minutes <= 60; minutes += 10) Time.KeepUp(left.AddMinutes(minutes));
        // KeepUp has already moved the calendar by the hour, and this frame brings the same 3600
        // seconds again. Adding both would end two hours after leaving.
        Loop.Frame(3600);
        Assert.Equal(left.AddHours(1).UtcDateTime, Time.Calendar);
    }

    [Fact]
    public void A_device_keeps_its_id_for_as_long_as_its_folder_exists()
    {
        string[] ids = [.. Enumerable.Range(0, 2).Select(_ =>
        {
            string folder = Directory.CreateTempSubdirectory("device").FullName;
            Files.Open(folder);
            Loop.Reset(Time.Calendar);
            string first = Application.DeviceId;
            // The id must outlive the preferences, so it cannot rest on them alone; a new folder,
            // as in the second round, gives a new id.
            Preferences.DeleteAll();
            Loop.Reset(Time.Calendar);
            Assert.Equal(first, Application.DeviceId);
            Files.Open(null);
            Directory.Delete(folder, true);
            return first;
        })];
        Assert.NotEqual(ids[0], ids[1]);
    }
}
