/*
 * Builds one leaderboard row from a clan's record: medal, emblem, name and score. The tournament's
 * type decides the icon beside the score and whether a unit follows it, while the hue colours the
 * card and the ink on it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A clan's row on a leaderboard.</summary>
static class ClanTournamentRankItem
{
    /// <summary>Stands for the leaderboard of all clans in place of a tournament's type.</summary>
    public const int AllTime = 99;

    const int Metres = 1;
    const float Height = 76, ScoreWidth = 176;

    /// <summary>
    /// Without a hue the texts fall back to the theme's normal ink.
    /// </summary>
    public static GameObject Build(TournamentRankItemData clan, int tournamentType, Hue? hue)
    {
        // AllTime is no tournament type, so it must be caught before the type is looked up.
        string icon = tournamentType == AllTime ? "trophy" : ClanAims.Icon(ClanAims.TypeOf(tournamentType));
        return Kit.Panel("Clan", Look.Card, hue, 20).AsRow(Height).With(
            Medal.Build(clan.rank).At(Left, 10),
            ClanRow.Emblem(clan.clanAvatar, 60).At(Left, 70),
            Kit.Text("Name", ClanRow.NameOf(clan.clanName), Theme.Head.At(24).In(hue?.Ink ?? Theme.Ink), Left, wraps: true).Fill(138, 0, ScoreWidth + 8, 0),
            Kit.Box("Score").At(Right, -12, 0, ScoreWidth, 44).And<ReadsInOrder>().With(
                Kit.Icon("Icon", icon, 34).At(Left),
                Kit.Text("Text", tournamentType == Metres ? $"{clan.score:N0} {Texts.Get("Meter")}" : $"{clan.score:N0}",
                    Theme.Head.At(23).In(hue?.Ink ?? Theme.Ink), Right).BestFit().Fill(38, 0, 0, 0)));
    }
}
