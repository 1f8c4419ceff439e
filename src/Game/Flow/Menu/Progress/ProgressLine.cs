using static Engine.Anchor;

namespace Trovano;

/// <summary>A bar with an icon and a text, for one kind of thing to collect.</summary>
public sealed class ProgressLine : Component
{
    const float Icon = 38;

    public Bar bar = null!;
    public Text text = null!;

    /// <summary>The key of its text, in which {0} is the number reached and {1} the total.</summary>
    public string term = "";

    internal static GameObject Build(string term, string icon, Hue hue)
    {
        // On a page of some forty bars, dark ones would be all that one sees.
        var bar = Kit.Bar("Bar", 0, hue).Set<Panel>(static p => p.Look = Look.Groove).Fill(Icon + 6, 4, 0, 4);
        var words = bar.Find("Text")!.Get<Text>()!;
        (words.BestFit, words.Style) = (true, Theme.Head.At(22));
        return Kit.Box(term).AsRow(40).With(Kit.Icon("Icon", icon, Icon).At(Left), bar)
            .And<ProgressLine>(l => (l.bar, l.text, l.term) = (bar.Get<Bar>()!, words, term));
    }

    /// <summary>The bar is hidden while there is nothing of its kind to collect.</summary>
    public void Show(int reached, int goal)
    {
        Object.On = goal > 0;
        bar.Part = goal > 0 ? (float)reached / goal : 0;
        text.Value = Texts.Format(term, reached, goal);
    }
}
