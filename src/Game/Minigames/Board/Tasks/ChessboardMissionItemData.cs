using System.Globalization;

namespace Trovano;

/// <summary>A cell of the board: its task, and how far the player is with it.</summary>
sealed class ChessboardMissionItemData(string prefix, ChessboardMissionRow row)
{
    // A new round begins them anew, and an older copy of the game must not bring them back.
    readonly CloudInt
        progressSave = new($"{prefix}missionItem{row.id}_progressSave", PersistenceType.Latest),
        stateSave = new($"{prefix}missionItem{row.id}_stateSave", PersistenceType.Latest),
        total_cloud = new($"{prefix}missionItem{row.id}_totalCloudCoin", PersistenceType.Latest);

    public ChessboardMissionRow Row => row;
    public int Progress => progressSave.Value;
    public bool IsFinish => stateSave.Value > 0;
    public float Share => Total > 0 ? (float)Progress / Total : 1;

    /// <summary>Coins are worth less with every pen, so their sum stays what it was when it was first told.</summary>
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

    /// <summary>Coins that the board itself pays are counted when they are won: by the time they are paid the next one may lie there.</summary>
    public bool Counts(EventMissionType type, string target) => !IsFinish && type == row.type && (row.HasTarget ? target == row.limit : target != ChessboardCtr.Source);

    /// <returns>True when this has finished it.</returns>
    public bool UpdateProgress(int value)
    {
        int total = Total;
        progressSave.Value = (int)Math.Clamp((long)Progress + value, 0, total);
        if (Progress < total) return false;
        stateSave.Value = 1;
        return true;
    }

    public void ClearData() => progressSave.Value = stateSave.Value = total_cloud.Value = 0;

    /// <summary>A new day comes by itself.</summary>
    public bool HasWay => !IsFinish && row.type != EventMissionType.Login;

    /// <summary>To where it is done. No pieces stand in the sea.</summary>
    public void Go()
    {
        string target = row.type != EventMissionType.CollectProps ? row.limit : WorldManager.Instance.GetSelectedWorld()?.area == Area.ocean ? nameof(Area.Savannah) : "";
        EventMissionManager.GotoEvent(row.type, target, ActiveWorldState.Normal);
    }
}
