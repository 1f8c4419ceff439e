/*
 * Covers reading numbers from text and masking bad words. Both number readers return 0 for what
 * they cannot read instead of throwing. TabooManager is tested with a short list and then with the
 * one in the game's own prefab.
 */
namespace Game.Tests.Foundation;

public class TextTests : FreshGame
{
    /// <summary>
    /// A comma may separate thousands and a fraction of zero is accepted, but 12.5 gives 0, not 12.
    /// A number beyond the range of int also gives 0.
    /// </summary>
    [Theory]
    [InlineData("1,234", 1234)]
    [InlineData("12.0", 12)]
    [InlineData("12.5", 0)]
    [InlineData(" -7 ", -7)]
    [InlineData("99999999999", 0)]
    [InlineData("seven", 0)]
    [InlineData(null, 0)]
    public void What_is_no_whole_number_counts_as_none(string? text, int number) => Assert.Equal(number, OstrixNumbersUtils.ToInt(text));

    [Theory]
    [InlineData("1e3", 1000)]
    [InlineData("1,5", 0)]
    [InlineData("1e99", 0)]
    [InlineData("NaN", 0)]
    public void A_comma_is_no_decimal_mark(string text, float number) => Assert.Equal(number, OstrixNumbersUtils.ToFloat(text));

    [Fact]
    public void Bad_words_are_masked_letter_by_letter_whatever_they_consist_of()
    {
        // As a regular expression "d.mn(" would be invalid because of its open parenthesis, so
        // words must be matched literally. Case is ignored and each character gives one star: four
        // for "DRAT", five for "d.mN(".
        var taboo = Scene.Add<TabooManager>("TabooManager", t => (t.tabooWords, t.replaceKey) = (["d.mn(", "drat"], "*"));
        Assert.Equal("Oh **** you, ***** Damn", taboo.Replace("Oh DRAT you, d.mN( Damn"));
        Assert.Equal("Hello", taboo.Replace("Hello"));
    }

    [Fact]
    public void The_game_has_a_list_of_bad_words()
    {
        var taboo = Resources.Template("Ostrix/Prefabs/Manager/TabooManager")!.Copy().Get<TabooManager>()!;
        Assert.Equal("Baron ********", taboo.Replace("Baron BullShit"));
    }
}
