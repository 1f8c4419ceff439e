/*
 * Tests how the player's language is chosen, and how terms and numbers are written in it. The
 * language is state of the whole program: setting it on Texts also changes how grouped numbers
 * come out of plain string interpolation, on other threads too. It is kept in Preferences, from
 * which a test can set it before Texts is first asked.
 */
namespace Engine.Tests.Wording;

public class TextTests : Fresh
{
    [Fact]
    public void A_term_gives_its_text_in_the_language_of_the_player()
    {
        Assert.Equal("Done", Texts.Get("DONE"));
        Assert.Null(Texts.Find("no such term"));
        int changes = 0;
        void Count() => changes++;
        Texts.Changed += Count;
        Texts.Language = "zh-CN";
        // Setting the same language again must not raise Changed, so one change is counted for two
        // assignments.
        Texts.Language = "zh-CN";
        Texts.Changed -= Count;
        Assert.Equal((1, "完成", "还剩3天"), (changes, Texts.Get("Done"), Texts.Format("specialEventCountdownDays", 3)));
        // A language given in the call goes before that of the player, which is Chinese here.
        Assert.Equal("NotoSansArabic", Texts.Get("game_font_MAIN", "ar"));

        // The choice is saved, and each game has its own.
        Loop.Frame();
        Assert.Equal("zh-CN", Preferences.GetText("language"));
        Loop.Reset(Time.Calendar);
        Assert.Equal("en", Texts.Language);
    }

    /// <summary>A German reader would take "30,000 metres" for thirty metres.</summary>
    [Theory, InlineData("en", "Days left: 1.5", "30,000"), InlineData("de", "Tage übrig: 1,5", "30.000"),
        InlineData("fr", "Jours restants\u00a0: 1,5", "30\u00a0000")]
    public void Numbers_are_written_as_readers_write_them(string language, string part, string large)
    {
        Texts.Language = language;
        Assert.Equal((part, large), (Texts.Format("specialEventCountdownDays", 1.5f), $"{30_000:N0}"));
        Assert.Contains(large, Texts.Format("specialEventCountdownDays", 30_000));
        var text = new GameObject("text").Add<Text>();
        text.Write($"{30_000}");
        Assert.Equal(large, text.Value);
        // In files and reports numbers are written the same way in every language.
        Assert.Equal("30000 0.5 -1", $"{30_000} {0.5f} {-1}");
    }

    /// <summary>The program starts the game on another thread than the one that runs its frames.</summary>
    [Fact]
    public void Numbers_are_written_alike_on_all_threads()
    {
        // The language is put into the preferences only, so that the inner thread is the one that
        // finds it there.
        Preferences.SetText("language", "de");
        string? shown = null;
        var frames = new Thread(() =>
        {
            // This thread only reads the language and ends. The number is then written on the
            // thread that started it, which has to follow German all the same.
            var start = new Thread(static () => _ = Texts.Language);
            start.Start();
            start.Join();
            shown = $"{12345:N0}";
        });
        // A new thread normally inherits the culture of the one that starts it through the
        // execution context. Without that flow, the result cannot come from the test's own thread.
        using (ExecutionContext.SuppressFlow()) frames.Start();
        frames.Join();
        Assert.Equal("12.345", shown);
    }

    [Fact]
    public void A_text_that_asks_for_too_much_is_shown_and_reported()
    {
        // The text needs a value and gets none: it comes back with its placeholder, and one error
        // is logged instead of an exception.
        Assert.Equal("Days left: {0}", Texts.Format("specialEventCountdownDays"));
        Assert.Equal(1, Log.Errors);
    }

    /// <summary>
    /// A region is dropped or added as needed, an underscore works like a hyphen, and what has no
    /// relative falls back to English.
    /// </summary>
    [Theory]
    [InlineData("de-AT", "de")]
    [InlineData("pt", "pt-BR")]
    [InlineData("zh_HK", "zh-TW")]
    [InlineData("zh-Hans-SG", "zh-CN")]
    [InlineData("sv", "en")]
    [InlineData("C", "en")]
    public void Every_reader_gets_the_nearest_language(string theirs, string ours) => Assert.Equal(ours, Languages.Nearest(theirs));
}
