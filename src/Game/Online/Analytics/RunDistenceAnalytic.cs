namespace Trovano;

/// <summary>Counts the runs since the player first came home from one; -1 before that.</summary>
public sealed class RunDistenceAnalytic : Singleton<RunDistenceAnalytic>
{
    public CloudInt iAttemptTime { get; } = new("iAttemptTime", -1, PersistenceType.Highest);

    public void resetAttemptTime()
    {
        if (iAttemptTime.Value < 0) iAttemptTime.Value = 0;
    }
}
