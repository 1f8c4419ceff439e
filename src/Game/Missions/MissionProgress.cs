namespace Trovano;

/// <summary>A mission that the player is working on, and its place in the panel.</summary>
public sealed class MissionProgress
{
    public int slotIdx;
    public Mission? missionInstance;

    public BossMission? BossMissionInstance => missionInstance as BossMission;
}
