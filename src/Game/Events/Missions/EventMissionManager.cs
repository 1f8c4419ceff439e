namespace Trovano;

/// <summary>Called at every smashed obstacle, so it must cost nothing while no festival runs.</summary>
public sealed class EventMissionManager : Singleton<EventMissionManager>
{
    public void UpdateMissionData(EventMissionType type, bool save) { }
    public void UpdateMissionData(EventMissionType type, string target, float value, bool save) { }
    public void ClearMissionCache() { }
    public void UpdateTournamentProgress() { }
}
