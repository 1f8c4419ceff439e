namespace Trovano;

/// <summary>How a ride ends, as the player sees it.</summary>
sealed class CrashScenes : RideScenes
{
    [Scene] void IntoARock() => Hit(0.25f);
    [Scene] void AfterTheFall() => Hit(0.65f);
    [Scene] void BackInTheSaddle() => Hit(2);

    [Scene] void AtTheEdge() => Ride(8, static () =>
    {
        RideIntoIt();
        var rider = Player.Instance;
        const float besideTheEdge = 4;
        float ahead = rider.Position.Z + 30;
        Freeze(0.65f, () =>
        {
            if (rider.state == PlayerState.crashed) return;
            float edge = LevelSpawner.Instance.GetPathStateAt(rider.Position.Z).leftWallX;
            if (rider.Position.Z < ahead)
            {
                rider.steed!.Position = rider.steed.Position with { X = edge + besideTheEdge };
                return;
            }
            rider.Position = new(edge, 2, rider.Position.Z);
            rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
            rider.JumpingCrash(hitGround: false, hitSideWall: true, "");
        });
    }, safe: false);

    void Hit(float secondsLater) => Ride(8, () =>
    {
        RideIntoIt();
        var rider = Player.Instance;
        for (int x = -6; x <= 6; x += 3)
            Resources.Template("Worlds/Savannah/Obstacles/tallRock")!.Copy(rider.steed!.Position + new Vector3(x, 0, 34));
        // In the first seconds of a ride they would burst.
        rider.startImmunityTimer = 0;
        Freeze(secondsLater, static () => { });
    }, safe: false);

    /// <param name="until">In each frame until then.</param>
    static void Freeze(float secondsAfterTheHit, Action until)
    {
        double hit = double.MaxValue;
        FreezeWhen(() =>
        {
            until();
            if (Player.Instance.state == PlayerState.crashed) hit = Math.Min(hit, Time.Real);
            if (Time.Real <= hit + secondsAfterTheHit) return false;
            // The offer to go on must wait as well.
            UIController.Instance.StopRoutines();
            return true;
        });
    }
}
