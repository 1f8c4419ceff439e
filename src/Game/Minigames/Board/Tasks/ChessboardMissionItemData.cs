using System.Globalization;

namespace Trovano;

/// <summary>A cell of the board: its task, and how far the player is with it.</summary>
sealed class ChessboardMissionItemData(string prefix, ChessboardMissionRow row)
{
    // Each round resets these values, so the latest ones win: an older copy of the save must not bring the last round back.
    readonly CloudInt
        progressSave = new($"{prefix}missionItem{row.id}_progressSave", PersistenceType.Latest),
        stateSave = new($"{prefix}missionItem{row.id}_stateSave", PersistenceType.Latest),
        total_cloud = new($"{prefix}missionItem{row.id}_totalCloudCoin", PersistenceType.Latest);

    public ChessboardMissionRow Row => row;
    public int Progress => progressSave.Value;
    public bool IsFinish => stateSave.Value > 0;
    public float Share => Total > 0 ? (float)Progress / Total : 1;

    /// <summary>
    /// How much the task asks for. An amount of coins that depends on the zoo is saved when it is first needed, because coins are worth less with
    /// every new pen.
    /// </summary>
    public int Total
    {
        get
        {
            if (int.TryParse(row.total, CultureInfo.InvariantCulture, out int plain)) return plain;
            if (total_cloud.Value != 0) return total_cloud.Value;
            int worth = RewardManager.Instance.GetReward(row.total)?.RewardCount ?? 0;
            return row.type == EventMissionType.CoinCollect ? total_cloud.Value = worth : worth;
        }
    }

    /// <summary>
    /// True if something counts for this task. Coins that the board itself pays are left out here: they are counted when they are won, because the
    /// next board may be open by the time they are paid.
    /// </summary>
    public bool Counts(EventMissionType type, string target) =>
        !IsFinish && type == row.type && (row.HasTarget ? target == row.limit : target != ChessboardCtr.Source);

    /// <returns>True if this has finished the task.</returns>
    public bool UpdateProgress(int value)
    {
        int total = Total;
        progressSave.Value = (int)Math.Clamp((long)Progress + value, 0, total);
        if (Progress < total) return false;
        stateSave.Value = 1;
        return true;
    }

    public void ClearData() => progressSave.Value = stateSave.Value = total_cloud.Value = 0;

    /// <summary>False for a finished task, and for one that only needs the next day.</summary>
    public bool HasWay => !IsFinish && row.type != EventMissionType.Login;

    /// <summary>Leads the player to the place where the task can be done. There are no pieces in the ocean, so for those he goes to the savannah.</summary>
    public void Go()
    {
        string target = row.type != EventMissionType.CollectProps ? row.limit
            : WorldManager.Instance.GetSelectedWorld()?.area == Area.ocean ? nameof(Area.Savannah)
            : "";
        EventMissionManager.GotoEvent(row.type, target, ActiveWorldState.Normal);
    }
}
