namespace Engine;

public static partial class Kit
{
    const float SettingHeight = 90, SettingWordsFrom = 102;

    /// <summary>A row with a small picture, "Label", "Note" below that, and the control on the right. Put rows on a <see cref="SettingCard"/>.</summary>
    public static GameObject SettingRow(string name, string icon, Hue hue, string label, string note, GameObject control)
    {
        float beside = control.Rect.SizeDelta.X + 44;
        return Box(name).Sized(0, SettingHeight).With(
            Picture("Picture", icon, 62, hue).At(Anchor.Left, 14, 0, 74, 74),
            Text("Label", label, Theme.Head.At(29), Anchor.Left).Wide(Anchor.Top, -12, 38, SettingWordsFrom, beside),
            Text("Note", note, Theme.Small.In(Hue.Pale.Ink), Anchor.Left).Wide(Anchor.Bottom, 13, 28, SettingWordsFrom, beside),
            control.At(Anchor.Right, -22)).And<ReadsInOrder>();
    }

    /// <summary>A card for settings that belong together, with a line between the rows.</summary>
    public static GameObject SettingCard(string name, params ReadOnlySpan<GameObject> rows)
    {
        foreach (var row in rows[1..])
            row.Add(Panel("Thread", Look.Plain, radius: 1).Tinted(Theme.Thread).Wide(Anchor.Top, 1, 2, SettingWordsFrom, 22));
        return Panel(name, Look.Card).Sized(0, rows.Length * SettingHeight).And<Column>(static c => c.Gap = 0).With(rows);
    }

    /// <summary>A tile for a setting that is used often: a large picture above "Label" and the control.</summary>
    public static GameObject SettingTile(string name, string icon, Hue hue, string label, GameObject control) => Panel(name, Look.Card).With(
        Picture("Picture", icon, 112, hue).Wide(Anchor.Top, -8, 124, 8, 8),
        Text("Label", label, Theme.Head.At(29), Anchor.Left).Wide(Anchor.Bottom, 21, 40, 22, control.Rect.SizeDelta.X + 22),
        control.At(Anchor.BottomRight, -16, 12)).And<ReadsInOrder>();
}
