namespace Game.Tests.Rides;

public class BotRides : Run.RunGame
{
    public static TheoryData<Area> Worlds => [.. Enum.GetValues<Area>().Where(static area => SpeciesFiles.In(area).Length > 0 && area != Area.None)];

    /// <summary>Ride after ride on each species, in a full herd. It may jump off whenever it likes, and from each it does.</summary>
    [Theory, MemberData(nameof(Worlds))]
    public void The_bot_rides_every_animal_of_a_world_and_gets_off_it_again(Area world)
    {
        // A minute each was tried as well; a quarter of it finds what there is to find.
        const int frames = 15 * 60;
        BeginRun(world);
        Release();
        CheatOptions.Current.IsInvincible = true;
        var finger = new RidingFinger();
        var wrong = new List<string>();
        foreach (var (genus, _) in SpeciesFiles.In(world))
        {
            int jumps = 0;
            for (int frame = 0; frame < frames; frame++)
            {
                var steed = Rider.steed!;
                bool isOnIt = Rider.state == PlayerState.riding && steed.animalVariantMeta!.genusName == genus, isLost = steed.state == AnimalState.falling;
                bool falls = Rider.state == PlayerState.flying && Rider.Position.Y < 1.5f && Rider.yVelocity < 0;
                if (falls || Rider.state == PlayerState.crashed || Rider.state == PlayerState.riding && (!isOnIt || isLost || IsAboutToEat(steed))) Change(genus);
                var before = Rider.state;
                // A catch would stop the time.
                if (AnimalCaptureController.Instance.currentState == CaptureState.capturing) AnimalCaptureController.Instance.CancelCapturing();
                finger.Move();
                Loop.Frame();
                if (isOnIt && before == PlayerState.riding && Rider.state == PlayerState.flying) jumps++;
            }
            if (jumps == 0) wrong.Add($"nobody gets off the {genus}: {Rider.state} {GM.Instance.gameState} {Time.Scale:0.##} {Rider.steed?.state}");
            if (Log.Errors > 0) wrong.Add($"{genus}: {string.Join("; ", Log.FirstErrors)}");
            Log.FirstErrors.Clear();
        }
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
        NothingWentWrong();
    }

    static bool IsAboutToEat(Animal steed) => steed.angerStage == 2 && steed is AnimalPredator or AnimalLeaper or AnimalCuddler;

    static void Change(GenusName genus)
    {
        // Nobody asks whether the run is to go on.
        UIController.Instance.StopRoutines();
        const float beyondTheGap = 25;
        var left = Rider.steed!;
        float at = MathF.Max(left.Position.Z, Rider.Position.Z);
        var track = Track.GetPathStateAt(left.state == AnimalState.falling ? at + beyondTheGap : at);
        var animal = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant(genus + "0")!, new(track.pathMiddle, 0, track.zPos), 0, true)!;
        animal.Position = new(track.pathMiddle, 0, track.zPos);
        if (left.state == AnimalState.ridden) left.LeaveAnimal(crashed: false, playCrashAnim: false);
        if (left.state != AnimalState.waitingForRecycle) left.RecycleAnimal();
        Rider.Ride(animal, startingAnimal: false);
        Rider.state = PlayerState.riding;
        AnimalCaptureController.Instance.CancelCapturing();
    }
}
