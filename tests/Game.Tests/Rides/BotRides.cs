namespace Game.Tests.Rides;

public class BotRides : Run.RunGame
{
    public static TheoryData<Area> Worlds => [.. Enum.GetValues<Area>().Where(static area => SpeciesFiles.In(area).Length > 0 && area != Area.None)];

    /// <summary>Fifteen seconds are enough for a check. With RIDE_SECONDS=60 each ride lasts a minute.</summary>
    static readonly int seconds = int.Parse(System.Environment.GetEnvironmentVariable("RIDE_SECONDS") ?? "15");

    /// <summary>
    /// Rides on every species again and again, in a full herd. The bot can jump off whenever it likes, and has to do so from each. How often it did
    /// is written into "bot-WORLD.md" beside the tests.
    /// </summary>
    [Theory, MemberData(nameof(Worlds))]
    public void The_bot_rides_every_animal_of_a_world_and_gets_off_it_again(Area world)
    {
        // A good rider stays on an animal for a while, so some rides may be needed.
        const int longest = 4;
        BeginRun(world);
        Release();
        CheatOptions.Current.IsInvincible = true;
        var finger = new RidingFinger();
        var wrong = new List<string>();
        var table = new StringWriter();
        foreach (var (genus, _) in SpeciesFiles.In(world))
        {
            int jumps = 0, rides = 0;
            for (int frame = 0; frame < seconds * 60 || jumps == 0 && frame < longest * seconds * 60; frame++)
            {
                var steed = Rider.steed!;
                bool isOnIt = Rider.state == PlayerState.riding && steed.animalVariantMeta!.genusName == genus, isLost = steed.state == AnimalState.falling;
                bool falls = Rider.state == PlayerState.flying && Rider.Position.Y < 1.5f && Rider.yVelocity < 0;
                if (falls || Rider.state == PlayerState.crashed || Rider.state == PlayerState.riding && (!isOnIt || isLost || IsAboutToEat(steed)))
                {
                    Change(genus);
                    rides++;
                }
                var before = Rider.state;
                // A catch would stop time.
                if (AnimalCaptureController.Instance.currentState == CaptureState.capturing) AnimalCaptureController.Instance.CancelCapturing();
                finger.Move();
                Loop.Frame();
                if (isOnIt && before == PlayerState.riding && Rider.state == PlayerState.flying) jumps++;
            }
            table.WriteLine($"| {genus} | {seconds} s | {rides} rides | {jumps} jumps | {Log.Errors} errors |");
            if (jumps == 0) wrong.Add($"nobody gets off the {genus}: {Rider.state} {GM.Instance.gameState} {Time.Scale:0.##} {Rider.steed?.state}");
            if (Log.Errors > 0) wrong.Add($"{genus}: {string.Join("; ", Log.FirstErrors)}");
            Log.FirstErrors.Clear();
        }
        File.WriteAllText(Path.Combine(AppContext.BaseDirectory, $"bot-{world}.md"), table.ToString());
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
        NothingWentWrong();
    }

    static bool IsAboutToEat(Animal steed) => steed.angerStage == 2 && steed is AnimalPredator or AnimalLeaper or AnimalCuddler;

    static void Change(GenusName genus)
    {
        // Stops the question whether to go on with the run.
        UIController.Instance.StopRoutines();
        const float stride = 8;
        // The rider may be in the air, which is in slow motion.
        TimeManager.Instance.ResetScales();
        var left = Rider.steed!;
        float at = MathF.Max(left.Position.Z, Rider.Position.Z);
        var track = Track.GetPathStateAt(at);
        // Finds a place with ground, because the rider may have fallen into a gap.
        while (track.isValid && !Rider.IsGroundAtLocation(new(track.pathMiddle, 0, track.zPos))) track = Track.GetPathStateAt(at += stride);
        var animal = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant(genus + "0")!, new(track.pathMiddle, 0, track.zPos), 0, true)!;
        animal.Position = new(track.pathMiddle, 0, track.zPos);
        if (left.state == AnimalState.ridden) left.LeaveAnimal(crashed: false, playCrashAnim: false);
        if (left.state != AnimalState.waitingForRecycle) left.RecycleAnimal();
        Rider.Ride(animal, startingAnimal: false);
        Rider.state = PlayerState.riding;
        AnimalCaptureController.Instance.CancelCapturing();
    }
}
