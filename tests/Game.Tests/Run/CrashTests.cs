/*
 * Brings the rider down in several ways and checks where his body and his shadow are once he has
 * come to rest. Crash begins a run with the herd sent away, so that no other animal interferes,
 * and starts the fall that is asked for; LiesOverHisShadow judges the result. Crash may return
 * while he is still falling, so the tests play on before they look. The others check the height of
 * the land beyond the banks, an eagle's wings, and that taking a picture changes nothing.
 */
namespace Game.Tests.Run;

/// <summary>The rider stays in sight behind the page that opens after a crash, so he has to lie well.</summary>
public class CrashTests : RunGame
{
    public enum Way { BesideEverybody, IntoAWallInFlight, OffHisSteed }

    static void Crash(Way way)
    {
        BeginRun();
        SendHerdAway();
        Play(1.5f);
        if (way == Way.OffHisSteed)
        {
            Rider.MountedCrash(hitHighObstacle: true, "", withoutCrashAnim: false);
            return;
        }
        Release();
        // He has to be well off the ground first, or a crash in flight would hardly differ from a
        // landing.
        PlayUntil(static () => Rider.state == PlayerState.flying && Rider.Position.Y > 3, atMost: 1);
        // Only the wall is forced. Otherwise he is left to come down by himself, which ends in a
        // crash because there is no animal to land on.
        if (way == Way.IntoAWallInFlight) Rider.JumpingCrash(hitGround: false, hitSideWall: true, "");
        else PlayUntil(static () => Rider.state == PlayerState.crashed, atMost: 4);
    }

    static void LiesOverHisShadow()
    {
        var (hips, shadow) = (Rider.hipsTransform!.Position, Rider.blobShadow!);
        // The range rules out a body that has sunk into the ground as well as one that floats. The
        // shadow is compared in X and Z only, as it lies lower than the hips.
        Assert.InRange(hips.Y, 0.2f, 0.6f);
        Assert.True(shadow.On);
        Assert.Equal(0, Vector2.Distance(new(hips.X, hips.Z), new(shadow.Position.X, shadow.Position.Z)), 0.1f);
    }

    [Theory]
    [InlineData(Way.BesideEverybody, 1 / 60f), InlineData(Way.BesideEverybody, 1 / 15f), InlineData(Way.BesideEverybody, 0.4f)]
    [InlineData(Way.IntoAWallInFlight, 1 / 60f), InlineData(Way.IntoAWallInFlight, 0.4f),
        InlineData(Way.OffHisSteed, 1 / 60f), InlineData(Way.OffHisSteed, 0.4f)]
    public void However_slow_the_machine_he_lies_over_his_shadow(Way way, float frame)
    {
        Crash(way);
        // Bounded by game time and not by a number of frames, so each frame length gets the same
        // two seconds: about 120 frames at 1/60, and far fewer at 0.4.
        for (double end = Time.Now + 2; Time.Now < end;) Loop.Frame(frame);
        LiesOverHisShadow();
        // Nor does he lie below his steed, which sits there dazed.
        if (way == Way.OffHisSteed)
            Assert.NotInRange(Rider.hipsTransform!.Position.X, Rider.steed!.boxCollider!.Bounds.Min.X, Rider.steed.boxCollider.Bounds.Max.X);
    }

    [Theory, InlineData(-1), InlineData(1)]
    public void Whoever_has_leapt_over_the_bank_lies_where_he_came_down(int side)
    {
        const float beyond = 12;
        BeginRun();
        SendHerdAway();
        Play(1.5f);
        Release();
        PlayUntil(static () => Rider.state == PlayerState.flying && Rider.Position.Y > 3, atMost: 1);
        var track = Track.GetPathStateAt(Rider.Position.Z);
        // Measured from the edge of the track, not from its middle. Where the track is 20 wide
        // with its middle at 1, side -1 gives 1 - (10 + 12) = -21.
        float x = track.pathMiddle + side * (track.width / 2 + beyond);
        Rider.Position = Rider.Position with { X = x };
        PlayUntil(static () => Rider.state == PlayerState.crashed, atMost: 4);
        Play(2);
        Assert.Equal(x, Rider.Position.X, 1f);
        // BankHeightAt gives null where there is no bank; the ground then counts as 0.
        Assert.Equal(Track.BankHeightAt(Rider.Position) ?? 0, Rider.Position.Y, 0.1f);
    }

    /// <summary>The land goes up and down, and he would lie inside of a hill.</summary>
    [Theory, InlineData(Area.Savannah), InlineData(Area.arctic), InlineData(Area.outback)]
    public void The_land_beyond_a_bank_is_where_it_is_drawn(Area area)
    {
        // A corner of the land, seen from the edge of the track and the beginning of a tile.
        const float beyond = 14, ahead = WallTile.Length / 2;
        BeginRun(area);
        var walls = new List<SideWall>();
        Scene.GetAll(walls);
        Assert.NotEmpty(walls);
        foreach (var wall in walls)
        {
            // This point is in the wall's own space. ToWorld carries it to where FloorAt expects
            // it, while the vertices below are compared in the wall's space.
            var corner = new Vector3(-wall.kind.Outward() / 2f - beyond, 0, ahead);
            float floor = Rider.FloorAt(wall.Object.ToWorld(corner))!.Value;
            var zone = Track.GetZoneDefAtDepth(wall.Position.Z)!;
            var drawn = Trovano.Scenery.Wall(zone.place, zone.land, wall.kind, wall.variant).Vertices;
            // Only the height comes from FloorAt; X and Z are those of the corner. The test passes
            // if some drawn vertex lies within 0.05 of that point, so it fails if the floor is off
            // or if no vertex is drawn at this corner.
            Assert.Contains(drawn, v => Vector3.Distance(v.Position, corner with { Y = floor }) < 0.05f);
        }
    }

    [Fact]
    public void No_wing_covers_whoever_has_fallen_off_an_eagle()
    {
        BeginRun();
        SendHerdAway();
        Play(1.5f);
        var eagle = Mount("eagle0");
        Play(1.5f);
        Rider.MountedCrash(hitHighObstacle: true, "", withoutCrashAnim: false);
        Play(2);
        var body = eagle.skinnedMeshRenderer!;
        // The bounds are carried into the world with the eagle's own matrix, so they hold the
        // wings where they are now. He has to lie to the left or right of them.
        var spread = body.Mesh!.Bounds.Through(body.Object.World);
        Assert.NotInRange(Rider.Position.X, spread.Min.X, spread.Max.X);
    }

    [Theory, InlineData(Way.IntoAWallInFlight), InlineData(Way.OffHisSteed)]
    public void Called_away_while_he_still_falls_he_lies_there_afterwards(Way way)
    {
        Crash(way);
        // After so few frames he is still on his way down, so the change of place falls into the
        // middle of the crash.
        Frames(6);
        var stage = StageExit.Leave();
        Rider.Position = HatRewardScreen.Stage;
        Play(2);
        // Two seconds have passed elsewhere by now, so the fall must come to its end properly
        // here, though it was interrupted.
        stage.Restore();
        Play(2);
        LiesOverHisShadow();
    }

    /// <summary>The rider may be revived, and his match must still bear its heart.</summary>
    [Fact]
    public void The_picture_of_a_fall_leaves_everything_as_it_was()
    {
        Crash(Way.OffHisSteed);
        var zebra = Place("zebra0", ahead: 5);
        ZooManager.Instance.AddDatabaseAnimal("zebra0");
        var heart = Pools.Take(AnimalSpawner.Instance.newAnimalPrefab!, default).Get<NewAnimalIndicator>()!;
        heart.SetTargetAnimal(zebra, isMatch: true);
        // Read before the picture is taken, to be compared with the camera's position afterwards.
        var eye = Camera.Main!.Position;
        Assert.NotNull(CrashPicture.Take(64));
        // One tuple holds all that the picture might have hidden or moved: the heart, its target,
        // the zebra and the camera. A failure then shows all four values together.
        Assert.Equal((true, zebra, true, eye), (heart.animRoot.On, heart.targetAnimal, zebra.skinnedMeshRenderer!.Visible, Camera.Main.Position));
    }
}
