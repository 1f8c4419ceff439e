/*
 * Decides which mission a free slot of the first airship gets, and books its reward.
 * TrackRefreshMissions leads: while missionCount is below eleven it tracks missions by their id in
 * the pool, later it tracks one without a fixed id once MayComeNow agrees. For a random mission,
 * SelectArea picks the area, DifficultyIn its range, and Suits filters the pool. Allows judges the
 * availability rules for the draw, the opening sequence and tracked missions alike.
 * OnMissionReward raises missionCount, which moves the sequence on.
 */
using static Trovano.MissionAvailabilityType;

namespace Trovano;

/// <summary>
/// The first airship with the progression chain: missions come from the world of the chain's last node, and now and then from any other
/// that is open. They also pay tickets for boosted rides.
/// </summary>
public sealed class npsMissionControllerRegular : MissionControllerOfFirstShip
{
    const int initialSequenceOfMissions = 11;

    sealed class MissionFilterInfo
    {
        /// <summary>
        /// Stays at this value while the chain has no last node, since SelectArea then returns at
        /// once.
        /// </summary>
        public Area area = Area.Savannah;
        public int difficultyMin, difficultyMax;
    }

    static npsManager Chain => npsManager.Instance;

    public override int InitialSequenceOfMissions => initialSequenceOfMissions;
    public override int MissionsSinceWorldUnlock => throw new InvalidOperationException("Shouldn't be used by nps");

    public override void TrackRefreshMissions()
    {
        CleanupMissions();
        if (missionCount.Value < initialSequenceOfMissions) TrackInitialMissions();
        else if (!IsTrackingFull && MayComeNow()) Announce(TrackMission(-1, false));
    }

    /// <summary>
    /// One true condition is enough. For two test groups MustWait is false until missionCount
    /// reaches 11 + 3 = 14, so counts 11 to 13 bring no wait.
    /// </summary>
    bool MayComeNow() => EconomyManager.Instance.WaitsForNoMission || TimeTillNextMission < 1 || !MissionTrial.MustWait(this)
        || GlobalDebugOptions.PublicTestCloudEnabled || FeatureDifferencesManager.Instance.IsFreeMissionCheck();

    /// <summary>The first three missions come one at a time, the next ones two at a time.</summary>
    void TrackInitialMissions()
    {
        if (!TutorialController.Instance.IsComplete) return;
        int target = missionCount.Value <= 2 ? 1 : 2;
        for (int n = TrackedMissionCount; n < target; n++)
        {
            // Paid missions plus those already tracked give the next id: with 5 paid and 1
            // tracked, n is 1 and the id is 6. With 10 paid, n = 1 gives 11 and stops the loop, so
            // the sequence ends with a single mission.
            int id = missionCount.Value + n;
            if (id >= initialSequenceOfMissions) return;
            // A mission about an animal that comes with the next node could never be done: that node waits for this mission.
            Announce(missionPool?.GetById(id) is { } next && !CanBeDone(next) ? TrackMission(-1, false) : TrackMission(id, true));
        }
    }

    public override Mission? GetRandomMission()
    {
        if (missionPool is null) return null;
        if (GetNextBossMission() is { } boss) return boss;
        var filter = new MissionFilterInfo();
        // Must come before the difficulty is set, because that depends on the chosen area.
        SelectArea(filter);
        (filter.difficultyMin, filter.difficultyMax) = DifficultyIn(filter.area, GetMissionsSinceAreaUnlocked(filter.area));
        return PickNew(missionPool.GetFilteredList(mission => Suits(mission, filter)));
    }

    void SelectArea(MissionFilterInfo filter)
    {
        if (Chain.lastNode is not { } node) return;
        filter.area = node.area;
        int done = GetMissionsSinceAreaUnlocked(node.area);
        if (done <= Many) return;
        // The counter rises by one per draw, so after a throwback four draws stay in the newest
        // world before the dice are asked. Beyond VeryMany missions there, the area is drawn from
        // the unlocked ones whatever the counter says.
        if (done > VeryMany || missionsSinceThrowback.Value > 3 && World.Dice.Range(0, 3) == 1)
        {
            filter.area = World.Dice.Pick(Chain.unlockedAreas);
            missionsSinceThrowback.Value = 0;
        }
        else missionsSinceThrowback.Value++;
    }

    /// <summary>Bosses are chosen by a rule of their own, so they are never drawn here.</summary>
    bool Suits(Mission mission, MissionFilterInfo filter) =>
        !mission.isBossMission && !FeatureDifferencesManager.Instance.IsIgnoreMissions(mission) && mission.areaReq == filter.area
        && !IsLikeATracked(mission) && MissionRules.AreStarsThere(mission)
        && (filter.area == Chain.LastNodeArea
            ? mission.difficulty >= filter.difficultyMin && mission.difficulty <= filter.difficultyMax
            : mission.difficulty == HardestOnly)
        && Allows(mission, out _);

    public override bool VerifyTrackedMission(Mission mission, out bool isComplete) => Allows(mission, out isComplete);

    static bool CanBeDone(Mission mission) => Allows(mission, out bool isComplete) || isComplete;

    /// <summary>Whether the player can do the mission. If not, isComplete tells whether that is because he already has the animals.</summary>
    static bool Allows(Mission mission, out bool isComplete)
    {
        isComplete = false;
        // The first rule that fails decides both results, so the order of the rules matters. A
        // mission without rules is allowed.
        foreach (var rule in mission.availabilities)
        {
            if (Holds(rule, mission)) continue;
            // breedNotTamed also fails for an animal that the chain has not unlocked yet. Only one
            // that can no longer be captured counts as done.
            isComplete = rule.type == animalTamedCountLessThan
                || rule.type == breedNotTamed && rule.animalVariantMeta is { } variant && !ZooManager.Instance.CanCaptureAnimal(variant);
            return false;
        }
        return true;
    }

    static bool Holds(MissionAvailability rule, Mission mission)
    {
        var (zoo, variant) = (ZooManager.Instance, rule.animalVariantMeta);
        var genus = variant?.genusName ?? GenusName.none;
        // Limits are strict: with a limit of 2, three tamed animals pass
        // animalTamedCountGreaterThan and two don't. A type not listed here holds, and so does the
        // genus count for a world without animal data.
        return rule.type switch
        {
            animalTamedCountGreaterThan => zoo.Tamed(genus) > rule.availableFloat,
            animalTamedCountLessThan => zoo.Tamed(genus) < rule.availableFloat,
            breedTamed => !zoo.CanCaptureAnimal(variant),
            breedNotTamed => variant is not null && zoo.CanCaptureAnimal(variant) && Chain.IsAnimalVariantUnlocked(variant),
            genusUpgradeGreaterThan => zoo.GetGenusUpgradeLevel(genus) > rule.availableFloat,
            BestDistanceGreaterThan => LevelSpawner.Instance.bestDistances[(int)mission.areaReq].Value > rule.availableFloat,
            genusAvailable => Chain.IsAnimalUnlocked(genus),
            numberOfGenusAvailableGreaterThan => AnimalManager.Instance.GetWorldAnimalMeta(mission.areaReq) is not { } world
                || world.animalsMeta.Count(static species => Chain.IsAnimalUnlocked(species.genusName)) > rule.availableFloat,
            _ => true,
        };
    }

    public override Mission? OnMissionReward(int slotIdx, bool doubleMission)
    {
        if (GetMissionProgress(slotIdx)?.OnReward() is not { } mission) return null;
        LevelSpawner.Instance.missionsInWorld[(int)mission.areaReq].Value++;
        // Raised before paying, because the number handed to Give includes this mission. Doubling
        // applies to the coins, not to the tickets.
        missionCount.Value++;
        MissionPay.Give(mission.missionValue * (doubleMission ? 2 : 1), missionCount.Value);
        var boosts = BoostedRunManager.Instance;
        boosts.EarnTickets(boosts.ticketsFromMissions);
        return mission;
    }
}
