namespace Trovano;

[Option("MediumEvents")]
static class ThreeDays
{
    /// <summary>Completes all goals. The player only has to take the rewards.</summary>
    public static void ReachAllGoals()
    {
        foreach (var type in Enum.GetValues<MediumEventsType>()) MediumEventsManager.Instance.UpdateEventProgress(type, int.MaxValue, needSave: true);
    }
}
