namespace Trovano;

/// <summary>How a ride ends, as the player sees it.</summary>
sealed class CrashScenes : RideScenes
{
    [Scene] void IntoARock()
    {
        Ride(5, static () => Player.Instance.Run(PutInTheWay()), safe: false);
    }

    static Steps PutInTheWay()
    {
        yield return Waits.Seconds(1.2f);
        var rider = Player.Instance;
        Resources.Template("Worlds/Savannah/Obstacles/tallRock")!.Copy(rider.steed!.Position + new Vector3(0, 0, 26));
    }
}
