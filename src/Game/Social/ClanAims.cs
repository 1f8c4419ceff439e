namespace Trovano;

/// <summary>Translates what missions and tournaments of clans count: from the numbers of the server to the game's own events.</summary>
static class ClanAims
{
    public static EventMissionType TypeOf(int typeValue) => typeValue switch
    {
        3 or 4 => EventMissionType.Transfer,
        5 or 6 => EventMissionType.PVPScore,
        _ => EventMissionType.RunDistance,
    };

    public static ActiveWorldState ModeOf(int modeValue) => modeValue == 2 ? ActiveWorldState.PVP : ActiveWorldState.Normal;

    public static string Key(string begin, EventMissionType type, bool everywhere, ActiveWorldState mode, bool topScore = false) =>
        $"{begin}{type.ToString().ToLowerInvariant()}{(everywhere ? "" : "_area")}{(topScore ? "_top" : "")}{(mode == ActiveWorldState.PVP && type != EventMissionType.PVPScore ? "_pvp" : "")}";

    /// <summary>Called at each jump of a run, so it must not allocate memory.</summary>
    static readonly Func<Area, string> smallLetters = Memo.Of(static (Area area) => area.ToString().ToLowerInvariant());

    public static bool IsIn(Area scene, string target) => scene is Area.None or Area.Tutorial || target.Contains(smallLetters(scene), StringComparison.Ordinal);

    public static string Icon(EventMissionType type) =>
        type switch { EventMissionType.Transfer => "paw", EventMissionType.PVPScore => "finish", _ => "compass" };
}
