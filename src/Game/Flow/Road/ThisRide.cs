namespace Trovano;

/// <summary>What belongs to one ride and is gone with it: the next one begins with another, and inherits nothing.</summary>
public sealed class ThisRide(int caughtBefore)
{
    /// <summary>What it has brought is written down, whichever way has led out of it.</summary>
    public bool IsOver;

    /// <summary>The results have come, or those of a race.</summary>
    public bool HasResults;

    /// <summary>The rider has been brought back into the saddle once.</summary>
    public bool reviveUsed;

    /// <summary>In a race he was brought back at once, and the film for it comes at the end.</summary>
    public bool playAdAfterRun;

    /// <summary>What the break after it depends on: whether a film was watched to be brought back, and whether one was offered last.</summary>
    public bool reviveAdPlayed, reviveAdButtonActive;

    /// <summary>Such a film also brings luck and coins for the rest of the ride.</summary>
    public bool isReviveAdMoreEffect;

    /// <summary>Seconds. A crash is fair when one has seen what was hit.</summary>
    public const float FallIsSeenFor = 0.7f;

    double fellAt = double.MinValue;

    /// <summary>What ended it, or would have.</summary>
    public Fall? Fall { get; private set; }

    public void Fell(Fall fall) => (Fall, fellAt) = (fall, Time.Real);

    public bool HasJustFallen => Time.Real < fellAt + FallIsSeenFor;

    /// <summary>By how much it beat the best one in its area, and whether it came close. For the celebration.</summary>
    public int RecordBeatenBy;
    public bool IsNearRecord;

    /// <summary>How many the rider has left before the ring was full.</summary>
    public int LeftTooSoon;

    /// <summary>Animals that were caught in earlier rides of the same outing come first in the list.</summary>
    public IEnumerable<AnimalVariantMetaBase> Caught => AnimalCaptureController.Instance.recentlyCapturedAnimals.Skip(caughtBefore);
}
