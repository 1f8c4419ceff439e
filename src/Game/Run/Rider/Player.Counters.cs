namespace Trovano;

public sealed partial class Player
{
    /// <summary>Metres that the cannon's powder or a boost has shot the rider ahead. They count as ridden.</summary>
    public float cannonDist;
    public bool powderAdded;

    /// <summary>How many gates between zones the rider has passed.</summary>
    public int currentZone;

    public float runTimer, crashTimePoint, pauseTimer, startTimer, startTimerMax = 1;
    float distanceMissionCounter, timeMissionCounter;

    /// <summary>Metres ridden in the last whole second. If the rider is slow, animals come from behind.</summary>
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
        // After a crash or the end of the ride, neither metres nor seconds count for missions.
        if (state == PlayerState.crashed || GM.Instance.Ride.IsOver) return;
        if (z >= distanceMissionCounter)
        {
            Deeds.WentOn(z - distanceMissionCounter);
            distanceMissionCounter = z;
        }
        Deeds.HeldOn(seconds);
    }
}
