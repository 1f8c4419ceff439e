/*
 * Defines two windows of rules that differ only in their title, colour and pairs of icon and text
 * key. The inherited Rules method gets these and builds the window, so a rule is changed in its
 * pair here and in the text behind its key.
 */
namespace Trovano;

/// <summary>The rules of the clan missions.</summary>
public sealed class ClanMissionDesc : RulesWindow
{
    [Template("Ostrix/Prefabs/UI/Clan/ClanMissionDesc")]
    static GameObject Build() => Rules<ClanMissionDesc>("clanTabMissions", Hue.Green,
        ("people", "clanMissionRule1"), ("calendar", "clanMissionRule2"),
        ("compass", "clanMissionRule3"), ("gift", "clanMissionRule4"), ("heart", "clanMissionRule5"));
}

/// <summary>The rules of the tournament.</summary>
public sealed class ClanTournamentDesc : RulesWindow
{
    [Template("Ostrix/Prefabs/UI/Clan/ClanTournamentDesc")]
    static GameObject Build() => Rules<ClanTournamentDesc>("clanTabTournament", Hue.Violet,
        ("flag", "clanTournamentRule1"), ("calendar", "clanTournamentRule2"), ("compass", "clanTournamentRule3"),
        ("people", "clanTournamentRule4"), ("trophy", "clanTournamentRule5"));
}
