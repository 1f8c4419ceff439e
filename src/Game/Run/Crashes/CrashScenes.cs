/*
 * Stages falls and holds them still for viewing. Each scene begins with a ride and then brings the
 * crash about: with a row of rocks, a jump off the steed, or a throw at the edge of the track.
 * Freeze watches the player's state in each frame and stops a set time after the crash.
 * OnThePicture does not use it, but waits in a routine and shows what CrashPicture took.
 */
namespace Trovano;

/// <summary>How a ride ends, as the player sees it.</summary>
sealed class CrashScenes : RideScenes
{
    [Scene] void IntoARock() => Hit(0.25f, static () => { });
    [Scene] void AfterTheFall() => Hit(1.2f, HoldBackTheOffer);
    [Scene] void BackInTheSaddle() => Hit(2, static () => { });

    [Scene] void BesideEverybody() => Ride(8, static () =>
    {
        RideIntoIt();
        var rider = Player.Instance;
        rider.Run(rider.Jump(0, crashed: false, ignoreJumpOverride: false, isSuperJump: false));
        Freeze(1.2f, HoldBackTheOffer);
    }, safe: false);

    [Scene] void OnThePicture() => Ride(8, static () =>
    {
        RideIntoIt();
        var rider = Player.Instance;
        PutARockInHisWay(rider);
        // Offsets in X and Z from the steed: one zebra behind it, three ahead. CrashPicture hides
        // those that are in the way of the fallen rider.
        foreach (var (x, z) in ((float, float)[])[(-0.6f, -4.5f), (2.6f, 1), (-3, 6), (3, 16)])
            AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, rider.steed!.Position + new Vector3(x, 0, z), 0, true);
        rider.Run(DevelopThePicture());
    }, safe: false);

    static Steps DevelopThePicture()
    {
        const int size = 640;
        yield return Waits.Until(static () => Player.Instance.state == PlayerState.crashed);
        yield return Waits.Seconds(0.2f);
        yield return Waits.FrameEnd;
        var picture = Texture.FromPicture(CrashPicture.Take(size)!);
        TimeManager.Instance.Pause();
        UIController.Instance.StopRoutines();
        Scene.Add(Kit.Box("picture").Fill().And<Canvas>(static c => c.SortingOrder = 100)
            .With(Kit.Box("photo").At(Anchor.Centre, 0, 0, size, size).And<RawImage>(image => (image.Texture, image.Radius) = (picture, 14))));
    }

    [Scene] void AtTheEdge() => Ride(8, static () =>
    {
        RideIntoIt();
        var rider = Player.Instance;
        const float besideTheEdge = 4;
        float ahead = rider.Position.Z + 30;
        Freeze(0.65f, () =>
        {
            // This runs in each frame, also after the crash. Without the return the rider would be
            // put at the edge and crashed again.
            if (rider.state == PlayerState.crashed) return;
            float edge = LevelSpawner.Instance.GetPathStateAt(rider.Position.Z).leftWallX;
            if (rider.Position.Z < ahead)
            {
                // For the first 30 metres the steed is held 4 beside the edge. If the rider starts
                // at Z 100, he is thrown in the first frame at 130 or beyond.
                rider.steed!.Position = rider.steed.Position with { X = edge + besideTheEdge };
                return;
            }
            rider.Position = new(edge, 2, rider.Position.Z);
            rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
            rider.JumpingCrash(hitGround: false, hitSideWall: true, "");
        });
    }, safe: false);

    void Hit(float secondsLater, Action until) => Ride(8, () =>
    {
        RideIntoIt();
        var rider = Player.Instance;
        PutARockInHisWay(rider);
        Freeze(secondsLater, until);
    }, safe: false);

    static void PutARockInHisWay(Player rider)
    {
        // Five rocks, at -6, -3, 0, 3 and 6 from the steed's X and 34 ahead of it.
        for (int x = -6; x <= 6; x += 3)
            Resources.Template("Worlds/Savannah/Obstacles/tallRock")!.Copy(rider.steed!.Position + new Vector3(x, 0, 34));
        // In the first seconds of a ride the rocks would burst instead.
        rider.startImmunityTimer = 0;
    }

    /// <summary>Keeps the offer to go on from covering the fallen rider.</summary>
    static void HoldBackTheOffer()
    {
        if (Player.Instance.state == PlayerState.crashed) UIController.Instance.StopRoutines();
    }

    /// <param name="until">Called in each frame until the picture freezes.</param>
    static void Freeze(float secondsAfterTheHit, Action until)
    {
        // Means no hit yet, so the test below cannot freeze. Math.Min then keeps the time of the
        // first crashed frame: after a hit at 20 with 1.2 seconds to wait, the first frame past
        // 21.2 freezes.
        double hit = double.MaxValue;
        FreezeWhen(() =>
        {
            // Comes before the test, so a crash that this call causes counts in the same frame.
            until();
            if (Player.Instance.state == PlayerState.crashed) hit = Math.Min(hit, Time.Real);
            if (Time.Real <= hit + secondsAfterTheHit) return false;
            // The offer to go on must wait as well.
            UIController.Instance.StopRoutines();
            return true;
        });
    }
}
