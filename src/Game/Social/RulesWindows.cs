using static Engine.Anchor;

namespace Trovano;

/// <summary>A few sentences, each with a picture.</summary>
public abstract class RulesWindow : WindowScreen
{
    protected static GameObject Rows(params ReadOnlySpan<(string Icon, string Term)> rules)
    {
        var column = Kit.Column("Rules", 12).Fill(30, 70, 30, 30);
        foreach (var (icon, term) in rules)
            column.Add(Kit.Panel(term, Look.Card, radius: 22).Sized(0, 112).With(
                Kit.Icon("Icon", icon, 76).At(Left, 18), Kit.Text("Text", "", Theme.Body.At(24), Left, wraps: true).Term(term).BestFit().Fill(114, 10, 18, 10)));
        return column;
    }
}

/// <summary>How the missions of a clan work.</summary>
public sealed class ClanMissionDesc : RulesWindow
{
    [Template("Ostrix/Prefabs/UI/Clan/ClanMissionDesc")]
    static GameObject Build() => Panel<ClanMissionDesc>("clanTabMissions", Hue.Green, 640, 712, static _ =>
        [Rows(("people", "clanMissionRule1"), ("calendar", "clanMissionRule2"), ("compass", "clanMissionRule3"), ("gift", "clanMissionRule4"), ("heart", "clanMissionRule5"))]);
}

/// <summary>How the tournament works.</summary>
public sealed class ClanTournamentDesc : RulesWindow
{
    [Template("Ostrix/Prefabs/UI/Clan/ClanTournamentDesc")]
    static GameObject Build() => Panel<ClanTournamentDesc>("clanTabTournament", Hue.Violet, 640, 712, static _ =>
        [Rows(("flag", "clanTournamentRule1"), ("calendar", "clanTournamentRule2"), ("compass", "clanTournamentRule3"), ("people", "clanTournamentRule4"), ("trophy", "clanTournamentRule5"))]);
}
