/*
 * Shows what text and icons look like: phrases in ten scripts and languages, the styles of Theme,
 * and the icons and signs by name. Scripts places its lines by hand, while Styles and Icons leave
 * that to Sheet.
 */
using static Engine.Anchor;

namespace Engine;

sealed class LetterScenes : KitScenes
{
    /// <summary>
    /// These lines hold what plain English lacks: an accent on a capital, stacked Vietnamese marks,
    /// simplified beside traditional Chinese, and Arabic, which runs from right to left around a
    /// number that does not.
    /// </summary>
    static readonly (string Language, string Words)[] scripts =
    [
        ("English", "Catch wild animals!"), ("Français", "Élève tes bêtes à l’œil !"),
        ("Türkçe", "Vahşi hayvanları yakala"), ("Tiếng Việt", "Bắt thú hoang dã"),
        ("Русский", "Лови диких зверей!"), ("简体中文", "捕捉野生动物，飞行动物园"), ("繁體中文", "捕捉野生動物，飛行動物園"), ("日本語", "空とぶ動物園でつかまえよう"),
        ("한국어", "하늘을 나는 동물원"), ("العربية", "حديقة الحيوانات الطائرة 2026"),
    ];

    [Scene]
    void Scripts()
    {
        Ground();
        var page = Show(Kit.Panel("Page").Fill(14, 30, 14, 40));
        // Each language takes 108 units, and all three texts move down by the same step. The tenth
        // has i = 9, so its body starts at 86 + 972 = 1,058 and ends at 1,098; one more would end
        // at 1,206.
        for (int i = 0; i < scripts.Length; i++)
            page.With(
                Kit.Text("Language", scripts[i].Language, Theme.Small, Left).At(TopLeft, 40, -50 - i * 108, 130, 60),
                Kit.Text("Heading", scripts[i].Words, Theme.Title.At(40), Left).At(TopLeft, 176, -36 - i * 108, 470, 60),
                Kit.Text("Body", scripts[i].Words, Theme.Body, Left).At(TopLeft, 178, -86 - i * 108, 470, 40));
    }

    [Scene]
    void Styles()
    {
        var tags = Kit.Text("Tags", "Only <color=#ef524e>3</color> more, <b>for you</b> <size=40>today</size>").Sized(640, 60);
        Sheet(
            Kit.Text("Hero", "1,284 m", Theme.Hero).Sized(600, 90),
            Kit.Text("Title", "Title", Theme.Title).Sized(600, 60), Kit.Text("Label", "Label", Theme.Label).Sized(600, 50),
            Kit.Text("Head", "Heading on cloth", Theme.Head).Sized(600, 50),
            Kit.Text("Body", "Body text that is long enough to need more than one line of its box", wraps: true).Sized(420, 90),
            Kit.Text("Small", "Small text", Theme.Small).Sized(600, 40), Kit.Text("Tiny", "Tiny text", Theme.Tiny).Sized(600, 30), tags);
    }

    [Scene]
    void Icons()
    {
        var grid = Kit.Grid("Icons", 13, 46, gap: 4).Sized(660, 900);
        // The names come from the atlas itself, and those of the signs from SignDrawing, so a name
        // added there appears here without a change.
        foreach (string name in IconAtlas.Names) grid.Add(Kit.Icon(name, name));
        var signs = Kit.Grid("Signs", 13, 44, gap: 6).Sized(660, 200);
        foreach (string name in SignDrawing.Names) signs.Add(Kit.Icon(name, name).Set<Image>(i => i.Drop = Theme.Ink));
        Sheet(grid, signs);
    }
}
