/*
 * Builds pages to read as dialogs around a list. One Build makes a row for each achievement or
 * leaderboard, the other makes a text block for each paragraph. Both end in Page, which adds the
 * frame and a close button that calls the window's Leave. Titles and texts are looked up under
 * keys made from the page's name, such as achievementsTitle.
 */
using Publisher;

namespace Trovano;

/// <summary>Pages to read: achievements, leaderboards and the publisher's own texts.</summary>
static class ListScreen
{
    const float Width = 640, Height = 960, TextHeight = 720;

    public static GameObject Build(ListWindow window)
    {
        bool achievements = window.Page == ListPage.Achievements;
        string page = achievements ? "achievements" : "leaderboards";
        var list = Kit.List("Rows").Fill(36, 76, 36, 40).And<FitsPanelToRows>();
        var content = list.Rows;
        // Achievements are shown as the window gives them, and so are leaderboards while there is
        // no LeaderboardManager. Otherwise the manager decides the order and turns each board's
        // name into the one to show.
        var rows = achievements || LeaderboardManager.Existing is not { } boards ? window.Rows
            : [.. window.Rows.OrderBy(row => boards.PlaceOf(row.Name))
                .Select(row => new ListRow(boards.NameOf(row.Name), $"{row.Value:N0} {Texts.Get("Meter")}"))];
        foreach (var row in rows) content.Add(Row(row, achievements ? "trophy" : "rank"));
        if (window.Rows.Count == 0) content.Add(Kit.Text("None", Texts.Get(page + "None"), Theme.Body.At(30), wraps: true).Sized(0, 200));
        return Page(Texts.Get(page + "Title"), Height, window.Leave, list);
    }

    public static GameObject Build(PageWindow window)
    {
        // Room for Chinese letters, which reach above their line.
        const float above = 14;
        // What is taken from the gap at the top is given back as the column's margin: 70 + 14 =
        // 84. The text stays in place while the clipped area starts higher.
        var list = Kit.List("Rows", gap: 22).Fill(48, 84 - above, 48, 40).And<FitsPanelToRows>();
        list.Find("Viewport")!.Set<ClipBox>(c => c.Radius = 0);
        var content = list.Rows.Set<Column>(c => c.Margin = new(0, above, 0, 0));
        // Two line feeds in a row part the paragraphs; a single one stays inside its paragraph.
        foreach (string paragraph in Texts.Get($"page{window.Page}Text").Split("\n\n"))
            content.Add(Kit.Text("Paragraph", paragraph, Theme.Body.At(28), Texts.RightToLeft ? Anchor.TopRight : Anchor.TopLeft, wraps: true).And<FitSize>());
        // A page without a title text shows its own name instead.
        return Page(Texts.Find($"page{window.Page}Title") ?? window.Page, TextHeight, window.Leave, list);
    }

    static GameObject Page(string title, float height, Action leave, GameObject content) =>
        Kit.Dialog("Page", title, Hue.Blue, Width, height, content, Kit.CloseButton().OnClick(leave));

    static GameObject Row(ListRow row, string icon) => Kit.Panel("Row", Look.Card).AsRow(92).With(
        Kit.Icon("Icon", icon, 60).At(Anchor.Left, 20),
        Kit.Text("Name", row.Name, Theme.Head.At(28), Anchor.Left).Fill(98, 0, 190, 5),
        Kit.Text("Value", row.Value, Theme.Body, Anchor.Right).At(Anchor.Right, -24, 2, 160, 40));
}
