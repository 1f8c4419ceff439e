/*
 * Checks how the name of a store channel is validated, which folder its saved data gets, and how
 * it affects the language. Channels is asked directly, while the language test sets
 * PublisherLink.Channel before OstrixSDKManager is created.
 */
namespace Game.Tests.PublisherSdk;

public class ChannelTests : SdkGame
{
    /// <summary>
    /// Case counts in channel names: "Vivo" is refused although "vivo" exists.
    /// </summary>
    [Theory]
    [InlineData("googleplay", "GooglePlay")]
    [InlineData("xiaomi", "XIAOMI")]
    [InlineData("Vivo", "vivo")]
    public void A_name_that_no_store_has_is_refused_with_the_nearest(string slip, string meant) =>
        Assert.Contains($"did you mean \"{meant}\"?", Assert.Throws<ArgumentException>(() => Channels.Require(slip)).Message);

    [Fact]
    public void Each_store_of_China_has_a_folder_below_the_players_own()
    {
        string[] folders = [.. Channels.All.Select(static channel => Channels.FolderOf(channel, "/home"))];
        // Compared without case, because two folders that differ only in case are one on some file
        // systems.
        Assert.Equal(folders.Length, folders.Distinct(StringComparer.OrdinalIgnoreCase).Count());
        Assert.Equal("/home", Channels.FolderOf("GooglePlay", "/home"));
    }

    /// <summary>Otherwise a single start with another channel would change the language of the player's own game to Chinese.</summary>
    [Fact]
    public void Who_has_chosen_a_language_keeps_it_and_reads_the_editions_own_texts_in_it()
    {
        Texts.Language = "de";
        PublisherLink.Channel = "XIAOMI";
        _ = OstrixSDKManager.Instance;
        Assert.Equal(("de", "Kaufen"), (Texts.Language, OstrixLocalization.GetStringWithKey("PURCHASE")));
        Texts.Language = "zh-CN";
        // An unknown key gives an empty text, not null or the key itself.
        Assert.Equal(("购买", ""), (OstrixLocalization.GetStringWithKey("PURCHASE"), OstrixLocalization.GetStringWithKey("nothing")));
    }
}
