using static Engine.Anchor;

namespace Trovano;

/// <summary>A window that explains something in a few sentences, each with a picture. The panel is as high as they need.</summary>
public abstract class RulesWindow : WindowScreen
{
    const float Width = 640, RowHeight = 132, Gap = 12, Above = 72, Below = 34;

    protected static GameObject Rules<T>(string title, Hue hue, params (string Icon, string Term)[] rules) where T : RulesWindow, new() =>
        Panel<T>(title, hue, Width, Above + rules.Length * (RowHeight + Gap) + Below, _ =>
            [Kit.Column("Rules", Gap).Fill(28, Above, 28, Below).With([.. rules.Select(static rule => Row(rule.Icon, rule.Term))])]);

    static GameObject Row(string icon, string term) => Kit.Panel(term, Look.Card, radius: 24).AsRow(RowHeight).With(
        Kit.Icon("Icon", icon, 86).At(Left, 18), Kit.Text("Text", "", Theme.Body.At(25), Left, wraps: true).Term(term).BestFit().Fill(122, 10, 18, 10));
}
