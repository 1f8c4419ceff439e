/*
 * Builds a clan's row and the pieces it shares with other clan displays. Build puts the emblem on
 * the left and stacks the name above a line that the caller supplies; ClanTournamentRankItem
 * reuses Emblem and NameOf for its own layout.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A clan's row in a list.</summary>
static class ClanRow
{
    /// <summary>
    /// The emblem starts at 12 and is 76 wide, so it ends at 88; text from 104 leaves a gap of 16.
    /// </summary>
    const float EmblemSize = 76, TextFrom = EmblemSize + 28;

    /// <summary>
    /// Both texts end 12 before the room, which stays empty here for whatever the caller adds on
    /// the right.
    /// </summary>
    public static GameObject Build(string avatar, string name, GameObject line, float room) =>
        Kit.Panel("Clan", Look.Card, radius: 22).AsRow(RiderRow.Height).With(
            Emblem(avatar, EmblemSize).At(Left, 12),
            Kit.Text("Name", NameOf(name), Theme.Head.At(26), Left, wraps: true).Wide(Top, -13, 38, TextFrom, room + 12),
            line.Wide(Bottom, 13, 30, TextFrom, room + 12));

    public static GameObject Emblem(string avatar, float size)
    {
        var emblem = Kit.Icon("Emblem", "clanavatar0000", size);
        OstrixGameUtils.SetClanAvatar(emblem.Get<Image>(), avatar, nullable: false);
        return emblem;
    }

    public static string NameOf(string name) => OstrixGameUtils.Plain(name);

    /// <summary>A row of small pictures, each with its number.</summary>
    public static GameObject Numbers(params ReadOnlySpan<(string Icon, string Number, float Width)> numbers)
    {
        var row = Kit.Row("Numbers", 8);
        // The width covers the picture too: the number starts at 36, so a width of 100 leaves it
        // 64.
        foreach (var (icon, number, width) in numbers)
            row.Add(Kit.Box(icon).Sized(width, 30).With(
                Kit.Icon("Icon", icon, 30).At(Left),
                Kit.Text("Text", number, Theme.Body.At(21), Left).BestFit().Fill(36, 0, 0, 0)));
        return row;
    }
}
