/*
 * Checks how the publisher's texts become numbers, lists, switches and dated records, above all
 * when they are incomplete or malformed. A test puts a text under its key with Set and reads it
 * back through the game's own reader, or fills a record from JSON directly. Bad input must end in
 * a default or in "off", not in an exception.
 */
namespace Game.Tests.Online;

public class ParameterTests : FreshGame
{
    static void Set(string key, string value) => PublisherLink.Publisher.Parameters.Change(key, value);

    /// <summary>
    /// Missing places keep their defaults, and places after the sixth are ignored. Reading stops at
    /// the first entry that is no number: in "5,soon,7" only the 5 counts, and the 7 is lost.
    /// </summary>
    [Theory]
    [InlineData("10,20", "10 20 600 1800 10800 21600")]
    [InlineData("5,soon,7", "5 180 600 1800 10800 21600")]
    [InlineData("1,2,3,4,5,6,7", "1 2 3 4 5 6")]
    [InlineData("", "0 180 600 1800 10800 21600")]
    public void Cruises_last_as_long_as_the_publisher_says(string text, string expected)
    {
        Set("cruiseDurationArray", text);
        Assert.Equal(expected, string.Join(' ', OnlineParameter.GetCruiseDurationArray()));
    }

    /// <summary>
    /// Spaces around a number are allowed. A fraction, an empty text and a value beyond the range
    /// of int give the default 7, not a rounded or cut number.
    /// </summary>
    [Theory]
    [InlineData(" 42 ", 42), InlineData("4.2", 7), InlineData("", 7), InlineData("9999999999", 7), InlineData("-3", -3)]
    public void A_number_is_a_whole_one_or_the_default(string text, int expected)
    {
        Set("some_number", text);
        Assert.Equal(expected, OstrixPackage.IntParams("some_number", 7));
    }

    /// <summary>
    /// The text is "false" both times, but only the OPPO edition obeys it; for GooglePlay the
    /// videos stay on.
    /// </summary>
    [Theory]
    [InlineData("GooglePlay", "VideoEnabled", true), InlineData("OPPO", "VideoEnabled", false)]
    public void Some_switches_exist_in_one_edition_only(string channel, string key, bool expected)
    {
        PublisherLink.Channel = channel;
        Set(key, "false");
        Assert.Equal(expected, OnlineParameter.IsVideoEnabled());
    }

    /// <summary>
    /// Only the word "on" opens a record, in any case; "true" does not. An unknown region closes
    /// it, and so does a key that appears twice.
    /// </summary>
    [Theory]
    [InlineData("""{"open":"ON"}""", true), InlineData("""{"open":"true"}""", false), InlineData("{}", false), InlineData("", false)]
    [InlineData("""{"open":"on","region":"China"}""", false), InlineData("""{"open":"on","region":"No_China"}""", true)]
    [InlineData("""{"open":"on","region":"moon"}""", false), InlineData("""{"open":"on","open":"on"}""", false)]
    public void A_record_is_on_when_it_is_open_here(string text, bool expected) =>
        Assert.Equal(expected, Json.Fill<OnlineDataBase>(text).IsEnable());

    /// <summary>
    /// These inner switches are more generous than a record's own "open": true, 1, "on" and "yes"
    /// all count, also with spaces and capitals.
    /// </summary>
    [Theory]
    [InlineData("true", true), InlineData("\" Yes \"", true), InlineData("\"on\"", true), InlineData("1", true)]
    [InlineData("false", false), InlineData("\"no\"", false), InlineData("null", false)]
    public void A_setting_inside_a_record_may_be_a_word(string word, bool expected)
    {
        Set(OnlineParameConstants.SHOP_CONFIG, $$"""{ "missionMuleExtra": { "open": {{word}}, "max": 3 }, "saleIcon": { "open": {{word}} } }""");
        var shop = ShopOnlineData.Create();
        Assert.Equal((expected, expected, 3), (shop.missionMuleExtra.IsOpen, shop.saleIcon.IsOpen, shop.missionMuleExtra.Max));
        Assert.Equal(expected, Json.Fill<ThemeOnlineData>($$"""{ "ship_ribbon_effect": {{word}} }""").shipRibbonEffect);
        var races = Json.Fill<PVPOnlineData>($$"""{ "ad5Times": {{word}}, "newTutorial": {{word}} }""");
        Assert.Equal((expected, expected), (races.ad5Times, races.newTutorial));
    }

    [Fact]
    public void A_record_is_on_until_its_last_second()
    {
        Scene.Add<EventTimer>("clock");
        // The start is a number and the end a longer text; the record has to read both forms.
        var record = Json.Fill<OnlineTimeDataBase>("""{"open":"on","start_time":20260101,"end_time":"202601021200"}""");
        // When the remaining seconds are used up the record is still on; it closes one second
        // later.
        Pass(TimeSpan.FromSeconds(record.GetRemindSeconds()));
        Assert.True(record.IsEnable());
        Pass(TimeSpan.FromSeconds(1));
        Assert.False(record.IsEnable());
    }
}
