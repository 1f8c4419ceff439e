using static Engine.Anchor;

namespace Trovano;

/// <summary>What the tabs for hats and lassos have in common: a name under the rider, a row, and a text about the thing in its middle.</summary>
static class WardrobeSheet
{
    const float NameAt = CharacterEquipmentSettingUI.DrawerHeight + 40, CountAt = 390, RowAt = 243, WordsAt = 162, WordsHigh = 80;

    public static GameObject Name() =>
        Kit.Text("Name", "", Theme.Title.At(50)).BestFit().At(Bottom, 0, NameAt, 620, 68);

    public static GameObject Count() => Kit.Text("Count", "", Theme.Head.At(24).In(Theme.QuietInk)).At(Bottom, 0, CountAt, 300, 34);

    public static GameObject Row() => WardrobeRow.Build(WardrobeCell.Height).Wide(Bottom, RowAt, WardrobeCell.Height + 6).Outermost();

    /// <summary>A small text beside the count.</summary>
    public static GameObject Note(string name) => Kit.Text(name, "", Theme.Small, Right).BestFit().At(Bottom, 196, CountAt, 280, 34);

    public static GameObject Words(string name) =>
        Kit.Text(name, "", Theme.Body.At(26), wraps: true).BestFit().At(Bottom, 0, WordsAt, 650, WordsHigh);
}
