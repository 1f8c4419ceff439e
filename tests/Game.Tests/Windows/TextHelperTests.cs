/*
 * Tests two helpers that set the size of text: one makes a percentage stand out within a label,
 * the other gives labels a common size. Label puts a text into a box of 300 by 160 on a canvas and
 * lets two frames pass, so that sizes are known before a test reads them.
 */
namespace Game.Tests.Windows;

public class TextHelperTests : FreshGame
{
    /// <summary>
    /// When an object is passed in, it is used as it is and the value is not looked at.
    /// </summary>
    static Text Label(string value, GameObject? o = null)
    {
        o ??= Kit.Text("Label", value, Theme.Label);
        Scene.Add(new GameObject("canvas").And<Canvas>().With(o.At(Anchor.Centre, 0, 0, 300, 160)));
        Frames(2);
        return o.Get<Text>()!;
    }

    [Theory]
    [InlineData("Up to 25% more coins", true, "Up to|25%|more coins")]
    [InlineData("+ 5 %", false, "+|5 %")]
    [InlineData("25%", true, "25%")]
    [InlineData("No number", true, "No number")]
    public void The_percentage_is_the_largest_word(string text, bool lines, string parts)
    {
        var label = Label(text, Kit.Text("Label", text, Theme.Label).And<TextPercentEmphasize>(t => t.splitLines = lines));
        // The size tags are taken out, so that only the words and the breaks between them are
        // compared.
        string plain = System.Text.RegularExpressions.Regex.Replace(label.Value, "</?size[^>]*>", "");
        // A text without a percentage, or with nothing else, must stay untouched, without even a
        // tag.
        if (parts != text) Assert.Equal(parts.Replace("|", lines ? "\n" : " "), plain);
        else Assert.Equal(text, label.Value);
        Assert.True(label.PreferredWidth <= 301 && label.PreferredHeight() <= 161);
        string once = label.Value;
        // Applying it again must not wrap the tags in further tags or split the lines once more.
        label.Get<TextPercentEmphasize>()!.Apply();
        Assert.Equal(once, label.Value);
    }

    [Fact]
    public void Labels_side_by_side_take_the_size_of_the_longest()
    {
        Text[] labels = [Label("Go"), Label("A rather long name for a button")];
        TextGroupFit.Apply([.. labels, null]);
        Assert.Equal(labels[0].Size, labels[1].Size);
        Assert.InRange(labels[0].Size, 14, 31);
        // On its own the short label gets its full size back, so the fit must not start from the
        // size it was shrunk to before.
        TextGroupFit.Apply([labels[0]]);
        Assert.Equal(Theme.Label.Size, labels[0].Size);
    }
}
