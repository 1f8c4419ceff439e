namespace Trovano;

/// <summary>How a ride ends, as the player sees it.</summary>
sealed class CrashScenes : RideScenes
{
    [Scene] void IntoARock() => Hit(0.25f);
    [Scene] void AfterTheFall() => Hit(0.65f);
    [Scene] void BackInTheSaddle() => Hit(2);

    void Hit(float secondsLater) => Ride(8, () =>
    {
        RideIntoIt();
        var rider = Player.Instance;
        for (int x = -6; x <= 6; x += 3)
            Resources.Template("Worlds/Savannah/Obstacles/tallRock")!.Copy(rider.steed!.Position + new Vector3(x, 0, 34));
        double hit = double.MaxValue;
        FreezeWhen(() =>
        {
            if (rider.state == PlayerState.crashed) hit = Math.Min(hit, Time.Real);
            if (Time.Real <= hit + secondsLater) return false;
            // The offer to go on must wait as well.
            UIController.Instance.StopRoutines();
            return true;
        });
    }, safe: false);
}
