namespace Trovano;

public sealed partial class Player
{
    /// <summary>Metres that the powder of the cannon gave to the run.</summary>
    public float cannonDist;
    public bool powderAdded;

    /// <summary>Zones whose gates were passed.</summary>
    public int currentZone;

    public float runTimer, crashTimePoint, pauseTimer, startTimer, startTimerMax = 1;
    float distanceMissionCounter, timeMissionCounter;

    /// <summary>Metres in the last whole second: a rider that stands gets its animals from behind.</summary>
    public float averageSpeed = 1;
    float averageSpeedTimer = 1, speedPosFirst = -1, speedposSecond;

    public float GetRunTimer() => runTimer - pauseTimer;
    public void Crash() => crashTimePoint = runTimer;
    public void ReviveDur() => pauseTimer += runTimer - crashTimePoint;
    public void ClearTime() => crashTimePoint = pauseTimer = 0;

    void Count()
    {
        float z = Position.Z;
        averageSpeedTimer -= Time.Step;
        if (averageSpeedTimer < 0)
        {
            (speedposSecond, speedPosFirst, averageSpeedTimer) = (speedPosFirst, z, 1);
            averageSpeed = z - speedposSecond;
        }
        runTimer += Time.Step;
        float seconds = runTimer - timeMissionCounter;
        timeMissionCounter = runTimer;
        // Who lies on the ground, or reads his results, gets no farther and holds on to nothing.
        if (state == PlayerState.crashed || GM.Instance.Ride.IsOver) return;
        if (z >= distanceMissionCounter)
        {
            Deeds.WentOn(z - distanceMissionCounter);
            distanceMissionCounter = z;
        }
        Deeds.HeldOn(seconds);
    }
}
