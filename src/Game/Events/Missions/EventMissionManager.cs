namespace Trovano;

/// <summary>Called at every smashed obstacle, so it must cost nothing while no festival runs.</summary>
public sealed class EventMissionManager : Singleton<EventMissionManager>
{
    public void UpdateMissionData(EventMissionType type, bool save) { }

    static readonly Func<string, string> inSmallLetters = Memo.Of(static (string text) => text.ToLowerInvariant());

    static PVPManager Pvp => PVPManager.Instance;

    public void UpdateMissionData(EventMissionType type, string target, float value, bool save)
    {
        target = inSmallLetters(target);
        Pvp.clanMissionController.UpdateMissionData(type, target, (int)value, save);
        Pvp.clanTournamentController.UpdateCacheData(type, target, (int)value, save);
        // Pets grow by the same news.
        EvolutionManager.Existing?.UpdateMissionData(type, (int)value);
    }

    public void ClearMissionCache() => Pvp.clanMissionController.ClearMissionCache();
    public void UpdateTournamentProgress() => Pvp.clanTournamentController.UpdateTournamentProgress();
}
