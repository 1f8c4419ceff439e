namespace Trovano;

public sealed class DailyMissionDataController
{
    /// <summary>-1 when there is no challenge of that type today.</summary>
    public float GetMissionTargetByType(DailyMissionType type) => -1;
}
