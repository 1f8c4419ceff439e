/*
 * Builds four fixed rows, each from an icon and the term of its text. Nothing is filled in later,
 * so there is no Init to call.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that explains in four pictures how a pet grows.</summary>
public sealed class EvolutionDescUI : EvolutionPageUI
{
    [Template("Ostrix/Prefabs/UI/EvolutionDescUI")]
    static GameObject Build() => Panel<EvolutionDescUI>("homePet", Hue.Teal, 620, 720, static _ =>
    [
        Kit.Column("Rows", 14).Fill(32, 84, 32, 30).With(Row("egg", "petHow1"), Row("star", "petHow2"), Row("bowl", "petHow3"), Row("heart", "petHow4")),
    ]);

    /// <summary>
    /// The icon spans 18 to 114 from the left, so the text begins at 132.
    /// </summary>
    static GameObject Row(string icon, string term) => Kit.Panel(icon, Look.Card).AsRow(134).With(
        Kit.Icon("Icon", icon, 96).At(Left, 18, 0), Kit.Text("Text", "", Theme.Body.At(25), Left, wraps: true).Term(term).Fill(132, 8, 18, 8));
}
