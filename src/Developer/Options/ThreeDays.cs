namespace Trovano;

[Option("MediumEvents")]
static class ThreeDays
{
    /// <summary>Only what is rewarded is left to do.</summary>
    public static void ReachAllGoals()
    {
        foreach (var type in Enum.GetValues<MediumEventsType>()) MediumEventsManager.Instance.UpdateEventProgress(type, int.MaxValue, needSave: true);
    }
}
