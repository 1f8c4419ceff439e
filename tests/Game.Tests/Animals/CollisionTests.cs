/*
 * Checks what happens when a steed meets walls, crates and other animals, and what an animal must
 * have forgotten when it is used again. The constructor starts a run, sends the herd away and
 * turns off the steed's front collider, so that nothing interferes with the ride. Most tests then
 * call RidingCollision themselves with a chosen collider; others let frames run until a state is
 * reached.
 */
using Game.Tests.Run;

namespace Game.Tests.Animals;

public class CollisionTests : RunGame
{
    readonly Animal steed;

    public CollisionTests()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        steed = Rider.steed!;
        // Keeps the steed from hitting things by itself; a test that wants real contact has to
        // turn the collider on again.
        steed.frontCollider!.Enabled = false;
    }

    [Theory]
    [InlineData(34, PlayerState.riding)]
    [InlineData(35, PlayerState.crashed)]
    public void A_wall_turns_those_who_graze_it_and_stops_the_others(float degrees, PlayerState then)
    {
        var path = Track.GetPathStateAt(steed.Position.Z);
        // Looks from the middle of the path to the right, just above the ground, and accepts side
        // obstacles only, so the hit is the right wall.
        var wall = Physics.Ray(steed.Position with { X = path.pathMiddle, Y = 0.05f }, Vector3.UnitX, 50, Layers.SideObstacle)!.Value;
        steed.Position = steed.Position with { X = wall.Point.X - 0.9f };
        // The angle is measured from the wall's own, so the case doesn't depend on how the track
        // bends here. 34 degrees still grazes, 35 crashes.
        steed.currentAngle = path.rightWallAngle + degrees;
        steed.RidingCollision(wall.Collider);
        Assert.Equal(then, Rider.state);
        // A steed that grazes the wall must be turned until it no longer heads into it.
        if (then == PlayerState.riding) Assert.InRange(steed.currentAngle, -45, path.rightWallAngle + 0.01f);
    }

    [Theory]
    [InlineData(-1, PlayerState.riding, true)]
    [InlineData(0, PlayerState.crashed, false)]
    public void What_is_as_strong_as_the_steed_ends_the_ride(int stronger, PlayerState then, bool smashed)
    {
        var crate = Resources.Template("Worlds/Savannah/Obstacles/crate")!.Copy(steed.Position + new Vector3(0, 0, 3)).Get<Obstacle>()!;
        // Strength is set relative to the steed: one less is smashed, and equal strength already
        // ends the ride.
        crate.smashStrength = steed.smashStrength + stronger;
        steed.RidingCollision(crate.Object.GetInChildren<Collider>()!);
        Assert.Equal((then, smashed), (Rider.state, crate.smashed));
    }

    /// <summary>Both animals are about two metres wide.</summary>
    [Theory]
    [InlineData(1.8f, PlayerState.riding)]
    [InlineData(0.2f, PlayerState.crashed)]
    public void Who_only_grazes_another_animal_rides_on_and_it_steps_aside(float aside, PlayerState then)
    {
        steed.frontCollider!.Enabled = true;
        steed.immuneToAnimals = false;
        var buffalo = Place("buffalo0", ahead: 7);
        buffalo.Position += new Vector3(aside, 0, 0);
        for (int frame = 0; frame < 60 && Rider.state == PlayerState.riding; frame++)
        {
            Hold();
            // Holds the sideways distance while the buffalo runs. Once it has been pushed into
            // another state the steed keeps its own line; otherwise it would follow the buffalo
            // aside and the two would never part.
            steed.Position = steed.Position with { X = buffalo.state == AnimalState.running ? buffalo.Position.X - aside : steed.Position.X };
            Loop.Frame();
        }
        Assert.Equal(then, Rider.state);
    }

    [Fact]
    public void An_elephant_throws_a_zebra_off_the_track()
    {
        var elephant = Ride("elephant0");
        var zebra = Place("zebra0", ahead: 3);
        elephant.immuneToAnimals = false;
        elephant.RidingCollision(zebra.boxCollider!);
        Assert.Equal((AnimalState.crashed, PlayerState.riding), (zebra.state, Rider.state));
        // The zebra must first be seen in the air and then be given back to the pool, where it
        // lies at the default place.
        PlayUntil(() => zebra.Position.Y > 3, atMost: 1);
        PlayUntil(() => zebra.state == AnimalState.waitingForRecycle, atMost: 2);
        Assert.Equal(Animal.defaultVec3, zebra.Position);
    }

    /// <summary>A player whose elephant pushes its own kind aside could otherwise lose the boss that he hunts.</summary>
    [Fact]
    public void A_boss_is_pushed_aside_but_never_off_the_track()
    {
        var elephant = Ride("elephant0");
        // Even with this upgrade set, the boss must only be knocked back, and it runs again within
        // a second.
        elephant.animalVariantMeta!.animalUpgrades!.GetUpgrade(UpgradeKeys.special)!.Set(1);
        elephant.immuneToAnimals = false;
        var skin = AnimalManager.Instance.GetAnimalMeta(GenusName.ostrich)!.bossVariantMeta[0];
        var boss = AnimalSpawner.Instance.SpawnAnimal(skin, elephant.Position + new Vector3(0, 0, 4), 0, skipSpecialEventSpawn: true)!;
        elephant.RidingCollision(boss.boxCollider!);
        Assert.Equal((AnimalState.knockback, PlayerState.riding), (boss.state, Rider.state));
        PlayUntil(() => boss.state == AnimalState.running, atMost: 1);
    }

    [Fact]
    public void An_animal_from_the_pool_has_forgotten_its_last_run()
    {
        var elephant = (Elephant)Ride("elephant0");
        (float speed, int strength, float jump) = (elephant.runSpeedModifier, elephant.smashStrength, elephant.playerJumpHeightMultiplier);
        // With no time left and no warning the elephant turns wild at once. The speed modifier of
        // 0 shows that this has begun, and by then time runs slower as well.
        elephant.angerTimer = 0;
        elephant.warningLength = 0;
        PlayUntil(() => elephant.runSpeedModifier == 0, atMost: 2);
        Assert.True(Time.Scale < 1);
        (elephant.smashStrength, elephant.landingBoost, elephant.immuneToAnimals, elephant.webTimer) = (12, -20, true, 1);
        elephant.Target();
        // Init must restore the values noted before the anger as well as those spoilt by hand
        // above, and also the speed of time, the glow and the tint.
        elephant.Init(default, 0, startAnimal: false);
        Loop.Frame();
        Assert.Equal((speed, strength, jump, 0, false, 0), (elephant.runSpeedModifier, elephant.smashStrength,
            elephant.playerJumpHeightMultiplier, elephant.landingBoost, elephant.immuneToAnimals, elephant.webTimer));
        Assert.Equal(1, Time.Scale);
        Assert.Equal((Colour.Black, Colour.White), (elephant.skinnedMeshRenderer!.Glow, elephant.skinnedMeshRenderer.Tint));
    }

    [Fact]
    public void A_charge_that_is_cut_short_gives_the_camera_back()
    {
        var camera = CameraController.Instance;
        var minotaur = (AnimalCharger)Place("minotaur0", ahead: 0);
        // Read before the ride, because the charge triples it.
        int strength = minotaur.smashStrength;
        Rider.Ride(minotaur, startingAnimal: false);
        // The camera's lowered speed is the sign that the charge has begun, so that it is cut
        // short in the middle.
        PlayUntil(() => camera.lerpSpeed < camera.defaultLerpSpeed, atMost: 1);
        Assert.Equal(3 * strength, minotaur.smashStrength);
        minotaur.SetEaten();
        Assert.Equal(camera.defaultLerpSpeed, camera.lerpSpeed);
        // Being eaten gives back the camera at once; strength and boost are checked only after the
        // next Init.
        minotaur.Init(default, 0, startAnimal: false);
        Assert.Equal((strength, 0), (minotaur.smashStrength, minotaur.landingBoost));
    }

    [Fact]
    public void A_bird_that_loses_its_way_only_leaves_the_herd()
    {
        var vulture = Place("vulture0", ahead: 20);
        int herd = AnimalSpawner.Instance.currentHurlstormSize;
        // Far off to the side of the track the bird is given up, and the herd shrinks by one while
        // the ride goes on.
        vulture.Position += new Vector3(80, 0, 0);
        PlayUntil(() => vulture.state == AnimalState.waitingForRecycle, atMost: 1);
        Assert.Equal((herd - 1, PlayerState.riding), (AnimalSpawner.Instance.currentHurlstormSize, Rider.state));
    }

    /// <summary>
    /// Puts the player on another animal at the same spot. The old steed is left without a crash
    /// first, so that the player is still riding afterwards. The field steed keeps the old animal,
    /// so tests have to use the returned one.
    /// </summary>
    Animal Ride(string id)
    {
        var animal = Place(id, ahead: 0);
        steed.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(animal, startingAnimal: false);
        return animal;
    }
}
