/*
 * Checks how missions count during a ride: long jumps, time and distance, bosses, and the streak
 * that brings a secret animal. Ask makes one mission the only tracked one, and the tests then set
 * the rider or the ride to the state in question and report progress through the manager. Secret
 * missions live in their own singleton and receive the same reports, so some tests compare both.
 */
using static Trovano.MissionTask;

namespace Game.Tests.Missions;

/// <summary>How missions change a ride, and what is shown during it.</summary>
public sealed class RideTests : Run.RunGame
{
    static MissionManager Missions => MissionManager.Instance;
    static SecretAnimalMissions Secrets => SecretAnimalMissions.Instance;

    /// <summary>
    /// Clears the tracker first, so that no other mission takes part. The added header line is
    /// skipped by the builder, which makes the row the first entry.
    /// </summary>
    static Mission Ask(string row)
    {
        var tracker = Missions.GetActiveMissionController()!;
        tracker.trackedMissions.Clear();
        var slot = new MissionProgress(tracker);
        slot.Initialise(0, MissionBuilder.Instance.BuildMissionPool("header\n" + row)!.All[0]);
        tracker.trackedMissions.Add(slot);
        return slot.missionInstance!;
    }

    /// <summary>
    /// Stands in for a jump: the steed is exchanged directly and a landing reported, without any
    /// flight.
    /// </summary>
    static void Land(string animal)
    {
        Rider.steed = Place(animal, ahead: 500);
        Missions.AddMissionProgress(jumpLanded, 1);
    }

    /// <summary>The metres are shown once a quarter of the required distance is flown. At the landing it is decided whether they were enough.</summary>
    [Theory]
    [InlineData(10, false, 0), InlineData(11, true, 0), InlineData(39, true, 0), InlineData(41, true, 1)]
    public void A_long_jump_is_measured_in_the_air(int metres, bool isTold, int counted)
    {
        BeginRun();
        SendHerdAway();
        var mission = Ask("7,13,5,0,1,40,ostrich0");
        (Rider.Enabled, Rider.state, Rider.lastJumpPosition) = (false, PlayerState.flying, Rider.Position);
        // Half a metre less than the given number avoids the exact limits of 10 and 40: 10 becomes
        // 9.5 and stays untold, 11 becomes 10.5 and is shown, 39 becomes 38.5 and fails, 41
        // becomes 40.5 and counts. The disabled rider does not move by itself.
        Rider.Position += new Vector3(0, 0, metres - 0.5f);
        Frames(1);
        var ring = UIController.Instance.radialIndicator!;
        Assert.Equal(isTold, ring.IsMeasuring);
        Missions.AddMissionProgress(jumpLanded, 1);
        Assert.Equal(counted, mission.progress);
        if (isTold) Assert.Equal(ColorPalette.Instance.GetColor(counted > 0 ? "missionSuccessRelated" : "missionFailureRelated"), ring.jumpDistText!.Colour);
    }

    /// <summary>Otherwise a mission could be completed by waiting, and the next ride would begin with progress from the results.</summary>
    [Theory, InlineData(timePassed), InlineData(distanceTravelled)]
    public void Who_has_fallen_or_reads_his_results_holds_on_no_longer_and_gets_no_farther(MissionTask task)
    {
        BeginRun();
        SendHerdAway();
        var mission = Ask("7,33,500,0,1");
        (mission.task, mission.modifiers) = (task, []);
        Play(1);
        float ridden = mission.progress;
        // The range is wide enough for both tasks, as one second of play yields either about 1 for
        // the time or the metres ridden in it.
        Assert.InRange(ridden, 0.9f, 40);
        // Two cases are tried in turn: first a fallen rider in a ride that goes on, then a riding
        // one whose ride is over.
        Rider.state = PlayerState.crashed;
        Play(1);
        (Rider.state, GM.Instance.Ride.IsOver) = (PlayerState.riding, true);
        Play(1);
        Assert.Equal(ridden, mission.progress);
    }

    [Fact]
    public void While_a_boss_is_about_only_catching_counts()
    {
        BeginRun();
        Secrets.EndRun();
        var secret = Secrets.CurrentMissions![0];
        foreach (var task in (MissionTask[])[obstacleSmashed, animalTamed])
        {
            var mission = Ask("7,33,5,0,1");
            (mission.task, secret.task, secret.modifiers) = (task, task, []);
            ByName.Write(BossMissionManager.Instance, "active", 0);
            // Together with the active boss, this state makes the game treat the boss as present.
            // It is ended after each task, so that the next one starts without it.
            GM.Instance.activeWorldState = ActiveWorldState.Special_Boss;
            Missions.AddMissionProgress(task, 1);
            int counted = task == animalTamed ? 1 : 0;
            Assert.Equal((counted, counted), (mission.progress, secret.progress));
            BossMissionManager.Instance.DeactivateBossMission();
        }
    }

    [Fact]
    public void Three_species_in_a_row_bring_a_secret_animal_and_a_repetition_does_not()
    {
        BeginRun();
        SendHerdAway();
        ZooManager.Instance.AddDatabaseAnimal("zebra0");
        Secrets.EndRun();
        var secret = Secrets.CurrentMissions![0];
        secret.taskTarget = 3;
        foreach (string animal in (string[])["zebra0", "ostrich0", "zebra0"]) Land(animal);
        // The second zebra0 drops the first, which leaves ostrich0 and zebra0. Then buffalo0 is
        // the third different species: the target is reached, the count starts again at 0 and the
        // prize joins the herd.
        Assert.Equal(2, secret.progress);
        Assert.DoesNotContain(Herd(), Prize);
        Land("buffalo0");
        Assert.Equal(0, secret.progress);
        Assert.Contains(Herd(), Prize);

        bool Prize(Animal animal) => animal.animalVariantMeta!.id == secret.availabilities[0].animalVariantId;
    }

    [Theory]
    [InlineData(Area.Savannah, true), InlineData(Area.greatwall, true), InlineData(Area.ocean, false), InlineData(Area.Tutorial, false)]
    public void The_sea_and_the_first_lesson_have_no_secrets(Area area, bool hasAny)
    {
        EnterTheZoo();
        Secrets.LoadWorld(area);
        // An area without secrets has null here rather than an empty list, so users of
        // CurrentMissions must expect it.
        Assert.Equal(hasAny, Secrets.CurrentMissions is not null);
    }
}
