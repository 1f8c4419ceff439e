namespace Game.Tests.Rides;

public class WaitingRides : Run.RunGame
{
    /// <summary>From the ground they could not leap: a bear sits in the fork of its tree, a walrus lies on its block of ice.</summary>
    [Theory]
    [InlineData(Area.outback, "dropbear", 4.4f, 7)]
    [InlineData(Area.arctic, "walrus", 1, 5)]
    public void Some_wait_above_the_ground_and_leap_at_whoever_comes(Area area, string species, float height, float leap)
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(airshipLevel: 20);
        SetOut(area);
        Play(1.2f);
        SendHerdAway();
        var rider = Rider.steed!;
        rider.frontCollider!.Enabled = false;
        var drawn = Track.currentWorld!.activeZones.SelectMany(static zone => zone.levelChunks).SelectMany(static piece => piece.Object.All<LevelPrefabSpawner>(hidden: true))
            .First(place => place.spawnAnimal && place.genusName.Name == species);
        var place = drawn.Object.Copy(rider.Position + new Vector3(0, 0, 88)).Get<LevelPrefabSpawner>()!;
        place.spawnChancePercentage = 100;
        place.SpawnRealPrefab(spawnFromPool: true);
        AnimalSpawner.Instance.Enabled = true;
        Frames(2);
        AnimalSpawner.Instance.Enabled = false;

        var waits = Herd().Single(static animal => animal.state == AnimalState.idle);
        var (highest, comesDownAt) = (0f, float.MaxValue);
        for (int frame = 0; frame < 400 && comesDownAt == float.MaxValue; frame++)
        {
            rider.angerTimer = 100;
            KeepToTheMiddle(rider);
            Hold();
            Loop.Frame();
            if (highest == 0) Assert.InRange(waits.Position.Y, height - 0.01f, leap);
            if (waits.Position.Y > height + 0.01f) highest = MathF.Max(highest, waits.Position.Y);
            if (waits.Position.Y == 0) comesDownAt = waits.Position.Z - Rider.Position.Z;
        }
        Assert.InRange(highest, leap, 2 * leap);
        // Near enough to be met, and to be dodged.
        Assert.InRange(comesDownAt, -8, 40);
        NothingWentWrong();
    }
}
