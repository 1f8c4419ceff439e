/*
 * Credits progress to today's challenges and works out which rewards wait. The methods that need
 * activeMissionList call EnsureActiveMissionList first, which fills it when it is empty.
 * AddProgress and CameNear then feed the unfinished challenges of the given type, while TakeAll
 * marks finished ones as paid and returns the coins without crediting them itself.
 */
using Names = Trovano.ThinkingDataMissionDailyMissionConstants;

namespace Trovano;

// Counts what the player does for today's challenges.
public sealed partial class DailyMissionDataController
{
    /// <summary>How many rewards can be taken now.</summary>
    public int ToClaim
    {
        get
        {
            EnsureActiveMissionList();
            int ready = activeMissionList.Count(static challenge => challenge is { IsFinish: true, IsGetReward: false });
            // The extra reward adds one when all are finished. The test for an empty list is
            // needed, because TrueForAll is true for it.
            return ready + (IsExtraRewardClaimed || activeMissionList.Count == 0 || !activeMissionList.TrueForAll(static challenge => challenge.IsFinish)
                ? 0 : 1);
        }
    }

    /// <summary>Marks all rewards that wait as taken.</summary>
    /// <returns>The coins for them.</returns>
    public int TakeAll()
    {
        if (!missionConfigDatas.Exists(static challenge => challenge.IsFinish)) return 0;
        EnsureActiveMissionList();
        int ship = ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel(), coins = 0;
        foreach (var challenge in activeMissionList)
        {
            if (!challenge.IsFinish || challenge.IsGetReward) continue;
            coins += GetMissionReward(ship, challenge.difficulty);
            challenge.MarkPaid();
        }
        // Also reached when the challenges were paid earlier, so the call may return the extra
        // coins alone.
        if (IsExtraRewardClaimed || activeMissionList.Count == 0 || !activeMissionList.TrueForAll(static challenge => challenge.IsFinish)) return coins;
        MarkExtraClaimed();
        return coins + GetMissionAdditionReward(ship);
    }

    public void MarkExtraClaimed()
    {
        IsExtraRewardClaimed = true;
        Report.Event(Names.EVENTID, (Names.EVENTKEY_CHALLENGE_EXTRA_REWARD, Names.EVENTVALUE_CLAIM));
    }

    public void EnsureActiveMissionList()
    {
        // The list stays empty before the end of the lesson, so later calls try again.
        if (activeMissionList.Count == 0) GetUnselectedMissions();
    }

    public void AddProgress(DailyMissionType type, float count, bool suppressNotification)
    {
        EnsureActiveMissionList();
        foreach (var challenge in activeMissionList)
        {
            // The loop does not stop at the first match: two unfinished challenges of one type are
            // both credited.
            if (challenge.IsFinish || challenge.missionType != type) continue;
            challenge.AddProgress(count);
            Cloud.Provider.Storage.Save();
            if (!suppressNotification && count > 0 && (challenge.IsFinish || TellsProgress(type))) Announce(challenge, challenge.Progress);
        }
    }

    public void CameNear(DailyMissionType type, int inOneRide)
    {
        EnsureActiveMissionList();
        foreach (var challenge in activeMissionList)
            if (!challenge.IsFinish && challenge.missionType == type) challenge.CameNear(inOneRide);
    }

    public static void Announce(DailyMissionData challenge, float reached)
    {
        int target = (int)challenge.missionTarget;
        // Both numbers are cut to whole ones for display, but completion compares the uncut
        // values: 2.7 of 3 shows as 2 and unfinished.
        NotificationBar.Existing?.AddNotification(challenge.Description, Math.Min((int)reached, target), target, reached >= challenge.missionTarget);
    }
}
