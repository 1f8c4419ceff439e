/*
 * Keeps a run counter in a CloudInt; resetAttemptTime only lifts the -1 start to 0, while
 * CountAttempt adds one.
 */
namespace Trovano;

/// <summary>Counts the player's runs; -1 before the first.</summary>
public sealed class RunDistenceAnalytic : Singleton<RunDistenceAnalytic>
{
    public CloudInt iAttemptTime { get; } = new("iAttemptTime", -1, PersistenceType.Highest);

    public void resetAttemptTime()
    {
        if (iAttemptTime.Value < 0) iAttemptTime.Value = 0;
    }

    /// <summary>
    /// Max turns -1 into 0 before adding, so the first run gives 1 and not 0.
    /// </summary>
    public void CountAttempt() => iAttemptTime.Value = Math.Max(iAttemptTime.Value, 0) + 1;
}
