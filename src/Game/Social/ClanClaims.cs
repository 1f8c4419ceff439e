namespace Trovano;

/// <summary>
/// What the server pays is marked there first, and given here afterwards. In between the game may be closed, so the claim is written down
/// until its reward has been given.
/// </summary>
static class ClanClaims
{
    const int PaidAlready = 6101, NoAnswer = 1;

    static readonly PerGame<CloudString> open = new(static () => new("ClanClaims_open", PersistenceType.Latest));

    static readonly PerGame<int> paid = new(static () => 0);

    [Reported] static int ClanMissionsPaid => paid.Value;

    public static void Take(string action, int id, string rewards, string source, Action<ResponseDataBase>? then)
    {
        Remember($"{action}|{id}|{source}|{rewards}");
        Ask(reply =>
        {
            if (reply.IsSuccess) Give();
            else if (reply.code != NoAnswer) Remember("");
            then?.Invoke(reply);
        });
    }

    /// <summary>A claim that was cut off: if the server has paid it by now, it was this one.</summary>
    public static void FinishTheLast()
    {
        if (open.Value.Value == "") return;
        Ask(static reply =>
        {
            if (reply.IsSuccess || reply.code == PaidAlready) Give();
            else if (reply.code != NoAnswer) Remember("");
        });
    }

    static void Ask(Action<ResponseDataBase> then)
    {
        string asked = open.Value.Value;
        if (asked.Split('|') is not [var action, var id, _, _]) return;
        var net = PVPManager.Instance.clanNetController;
        Action<ResponseDataBase> answered = reply =>
        {
            if (open.Value.Value == asked) then(reply);
        };
        if (action == ClanSystemNetController.ACTION_CLAIM_CLAN_MISSION_REWARD) net.ClaimClanMissionReward(OstrixNumbersUtils.ToInt(id), answered);
        else net.ClaimTourNamentReward(OstrixNumbersUtils.ToInt(id), answered);
    }

    /// <summary>The mark and the reward go into one save.</summary>
    static void Give()
    {
        string[] claim = open.Value.Value.Split('|');
        open.Value.Value = "";
        if (claim[0] == ClanSystemNetController.ACTION_CLAIM_CLAN_MISSION_REWARD) paid.Value++;
        RewardManager.Instance.HandleRewards(claim[2], RewardManager.Instance.GetRewards(claim[3].Split(',')), null);
        HomeButtons.Refresh();
    }

    static void Remember(string claim)
    {
        open.Value.Value = claim;
        Cloud.Provider.Storage.Save();
    }
}
