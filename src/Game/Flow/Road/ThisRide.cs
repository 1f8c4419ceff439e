namespace Trovano;

/// <summary>What belongs to one ride. Each ride has a new object, so nothing is left from the one before.</summary>
public sealed class ThisRide(int caughtBefore)
{
    /// <summary>Whether the ride's results have been saved. That happens once, however the ride ends.</summary>
    public bool IsOver;

    /// <summary>True once the results of the ride, or those of the race, are shown.</summary>
    public bool HasResults;

    /// <summary>Whether the rider was brought back after a fall in this ride.</summary>
    public bool reviveUsed;

    /// <summary>In a race the rider was brought back at once, and the film for that comes after the race.</summary>
    public bool playAdAfterRun;

    /// <summary>Whether a film was watched to bring the rider back, and whether one was offered last. The next advert break depends on it.</summary>
    public bool reviveAdPlayed, reviveAdButtonActive;

    /// <summary>Whether such a film also gives more rare animals and coins for the rest of the ride.</summary>
    public bool isReviveAdMoreEffect;

    /// <summary>Seconds between a fall and the next screen, so that the player can see what he hit.</summary>
    public const float FallIsSeenFor = 0.7f;

    double fellAt = double.MinValue;

    /// <summary>What ended the ride, or the last fall after which it went on.</summary>
    public Fall? Fall { get; private set; }

    public void Fell(Fall fall) => (Fall, fellAt) = (fall, Time.Real);

    public bool HasJustFallen => Time.Real < fellAt + FallIsSeenFor;

    /// <summary>For the celebration: by how many metres the record was beaten, and whether the ride came close to it.</summary>
    public int RecordBeatenBy;
    public bool IsNearRecord;

    /// <summary>How many animals the rider has left before the ring was full.</summary>
    public int LeftTooSoon;

    /// <summary>The animals caught in this ride. The list also has those of earlier rides since the player was in the zoo; they come first.</summary>
    public IEnumerable<AnimalVariantMetaBase> Caught => AnimalCaptureController.Instance.recentlyCapturedAnimals.Skip(caughtBefore);
}
