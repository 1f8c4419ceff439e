/*
 * Checks the buttons and windows that lead out of the game: another game, the arcade and the pages
 * of partners. The class plays the computer itself, so a link that the game opens lands in a list
 * and not in a browser. Rules and Say change what the publisher sends, and IsShown reads the
 * effect on the home buttons.
 */
using Publisher;

namespace Game.Tests.Minigames;

/// <summary>The windows that lead to other games. They are off until the publisher names an address.</summary>
public sealed class LinkTests : FreshGame, IComputer
{
    readonly List<string> opened = [];

    /// <summary>
    /// Application.Computer is static, so Dispose has to take this object out again, or later tests
    /// would go on using it.
    /// </summary>
    public LinkTests() => Application.Computer = this;

    string IComputer.Clipboard { get; set; } = "";
    bool IComputer.Open(Uri link)
    {
        opened.Add(link.AbsoluteUri);
        return true;
    }

    void IComputer.Notify(string title, string text) { }

    public override void Dispose()
    {
        Application.Computer = null;
        base.Dispose();
    }

    static PublisherRules Rules => PublisherLink.Publisher.Rules;
    static void Say(string key, string text) => PublisherLink.Publisher.Parameters.Change(key, text);
    static bool IsShown(string button) => HomeButtons.All.Single(other => other.Name == button).Shown();

    /// <summary>
    /// The switch is read without regard to case or surrounding blanks, so " Off " and "NO" both
    /// hide the button. For null the key is left out of the record altogether, which hides it too.
    /// </summary>
    [Theory]
    [InlineData("yes", true), InlineData(" Off ", false), InlineData("NO", false), InlineData("0", false),
        InlineData("false", false), InlineData("1", true), InlineData(null, false)]
    public void Another_game_has_a_button_unless_its_switch_says_no(string? written, bool shown)
    {
        EnterTheZoo();
        Say(OnlineParameConstants.APP_PROMPT,
            $$"""{ "open": "on", "start_time": "20251201", "end_time": "20270101"{{(written is null ? "" : $", \"other_game\": \"{written}\"")}} }""");
        // Even a switch that says yes shows nothing until there is an address.
        Assert.False(IsShown("OtherGame"));
        Rules.GameLinks["prompt"] = "https://games.trovano.example";
        Assert.Equal(shown, IsShown("OtherGame"));
    }

    [Fact]
    public void Only_pages_of_the_web_are_opened_and_the_arcades_present_comes_once()
    {
        EnterTheZoo();
        Say(OnlineParameConstants.ArcadeLinkActive, "true");
        Assert.False(IsShown("Arcade"));
        int before = EconomyManager.Instance.CurrentMoney;
        // The first visit brings 500 coins and the second none. The button is also shown for the
        // file link, which is refused only when Go is pressed, so 2 links are opened in the end.
        foreach (string link in (string[])["https://arcade.trovano.example/", "https://arcade.trovano.example/", "file:///usr/bin/true"])
        {
            Rules.GameLinks["arcade"] = link;
            Assert.True(IsShown("Arcade"));
            ArcadeManager.Instance.ShowUI();
            Frames(3);
            Scene.First<ArcadePanel>()!.Object.Find("Panel/Go")!.Get<Button>()!.Click.Invoke();
            Frames(30);
        }
        Assert.Equal((2, before + 500), (opened.Count, EconomyManager.Instance.CurrentMoney));
    }

    [Theory, InlineData("0", false), InlineData("", false), InlineData("https://films.trovano.example", true)]
    public void Pages_of_partners_stay_away_from_a_store_that_allows_none(string link, bool available)
    {
        EnterTheZoo();
        Say(OnlineParameConstants.DouYinLinkUrl, link);
        Say(OnlineParameConstants.PushLinkUrl, link);
        Assert.Equal((false, false), (PushManager.IsAvailable(), PushManager.IsAvailableDouYin()));
        // The same links that counted for nothing a moment ago are judged anew for this channel,
        // where "0" still means no page.
        OstrixLocalization.SetChannelCode(OstrixLocalization.CHANNEL_APP_STORE);
        Assert.Equal((available, available), (PushManager.IsAvailable(), IsShown("ShortFilms")));
    }
}
