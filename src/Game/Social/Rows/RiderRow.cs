using static Engine.Anchor;

namespace Trovano;

/// <summary>A player's row in a list: his picture and name, a line below it, and buttons on the right.</summary>
static class RiderRow
{
    public const float Height = 96, TextFrom = FaceSize + 30;
    const float FaceSize = 74;

    /// <param name="room">How much room the things on the right take.</param>
    public static GameObject Build(string avatar, string name, string line, float room, Hue? hue = null, params ReadOnlySpan<GameObject?> right) =>
        Kit.Panel("Rider", Look.Card, hue, 22).AsRow(Height).With(
            Face(avatar, FaceSize).At(Left, 14, 1),
            Kit.Text("Name", NameOf(name), Theme.Head.At(25).In(hue?.Ink ?? Theme.Ink), Left, wraps: true).Wide(Top, -13, 38, TextFrom, room + 12),
            Kit.Text("Line", line, Theme.Small.At(20).In(hue?.Ink ?? Theme.QuietInk), Left, wraps: true).Wide(Bottom, 10, 36, TextFrom, room + 12)).With(right);

    /// <summary>Puts the row into a cell of its own, in which its buttons can open below it. This also works in lists with several columns.</summary>
    public static GameObject Opening(this GameObject row) => Kit.Column("Cell", 10).And<FitSize>().With(row);

    public static GameObject Face(string avatar, float size)
    {
        var face = Kit.Icon("Face", "avatar0000", size);
        OstrixGameUtils.SetPlayerAvatar(face.Get<Image>(), avatar, nullable: true);
        return face;
    }

    /// <summary>The player's name, or "rider" if he has none yet.</summary>
    public static string NameOf(string name) => OstrixGameUtils.GetPlayerName(name) is { Length: > 0 } known ? known : Texts.Get("unknown_user");
}
