namespace Trovano;

/// <summary>Called at every smashed obstacle, so it must cost nothing while no festival runs.</summary>
public sealed class EventMissionManager : Singleton<EventMissionManager>
{
    public void UpdateMissionData(EventMissionType type, bool save) { }

    /// <summary>Pets grow by the same news.</summary>
    public void UpdateMissionData(EventMissionType type, string target, float value, bool save) => EvolutionManager.Existing?.UpdateMissionData(type, (int)value);

    public void ClearMissionCache() { }
    public void UpdateTournamentProgress() { }
}
