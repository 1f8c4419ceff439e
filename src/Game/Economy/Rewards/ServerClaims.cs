namespace Trovano;

/// <summary>
/// What the game's server pays. It strikes a claim out first, and the game gives the reward afterwards; in between the game may end. So a claim
/// is written down before the server hears of it, and is owed until its reward is given, in the same save that strikes it out here.
/// </summary>
public static class ServerClaims
{
    const int NoAnswer = 1;

    static readonly PerGame<CloudString> open = new(static () => new("ClanClaims_open", PersistenceType.Latest));

    static readonly PerGame<int> paid = new(static () => 0);

    [Reported] static int ClanMissionsPaid => paid.Value;

    /// <summary>Who pays what.</summary>
    /// <param name="PaidAlready">By this code the server says so. For a claim that was cut off it means: to us.</param>
    /// <param name="Note">What else the game marks in the save that gives the reward. False if it was given in another way.</param>
    /// <param name="HasStage">The page on which it is taken shows it by itself.</param>
    sealed record Desk(string Action, int PaidAlready, Action<string, Action<ResponseDataBase>> Ask, Func<string, bool> Note, bool HasStage = false) : IShared;

    static readonly Desk[] desks =
    [
        new(ClanSystemNetController.ACTION_CLAIM_CLAN_MISSION_REWARD, 6101, static (week, then) => Clans.ClaimClanMissionReward(OstrixNumbersUtils.ToInt(week), then), static _ => ++paid.Value > 0),
        new(ClanSystemNetController.ACTION_TOURNAMENT_CLAIM_REWARDS, 6101, static (week, then) => Clans.ClaimTourNamentReward(OstrixNumbersUtils.ToInt(week), then), static _ => true),
        new(PVPNetController.ACTION_CLAIM_SCORE_REWARD, 7002, static (rank, then) => PVPManager.Instance.net.ClaimRank(rank, then), static rank => PVPManager.Instance.data.ClaimReward(rank), HasStage: true),
    ];

    sealed record Claim(string Action, string Id, string Source, string Rewards)
    {
        public Desk? Desk => Array.Find(desks, desk => desk.Action == Action);

        public override string ToString() => $"{Action}|{Uri.EscapeDataString(Id)}|{Uri.EscapeDataString(Source)}|{Uri.EscapeDataString(Rewards)}";

        public static Claim? Parse(string line) =>
            line.Split('|') is [var action, var id, var source, var rewards] ? new(action, Uri.UnescapeDataString(id), Uri.UnescapeDataString(source), Uri.UnescapeDataString(rewards)) : null;
    }

    static ClanSystemNetController Clans => PVPManager.Instance.clanNetController;

    static Claim[] Open => [.. open.Value.Value.Split(';').Select(Claim.Parse).OfType<Claim>()];

    /// <param name="rewards">Their ids, with commas between them.</param>
    /// <param name="then">Hears what the server said. If that was yes, the reward is the player's by then.</param>
    public static void Take(string action, string id, string rewards, string source, Action<ResponseDataBase>? then)
    {
        var claim = new Claim(action, id, source, rewards);
        // Asked for once more, because the first answer was lost.
        bool isCutOff = Open.Contains(claim);
        if (!isCutOff) WriteDown([.. Open, claim]);
        PVPManager.Instance.Run(AskOnceKept(claim, isCutOff, then));
    }

    /// <summary>After each login: whatever was cut off.</summary>
    public static void FinishAll()
    {
        foreach (var claim in Open) Ask(claim, isCutOff: true, GiveLater, null);
    }

    static Steps AskOnceKept(Claim claim, bool isCutOff, Action<ResponseDataBase>? then)
    {
        yield return Waits.All(Cloud.Kept());
        Ask(claim, isCutOff, Give, then);
    }

    static void Ask(Claim claim, bool isCutOff, Action<Claim, List<RewardInfo>> give, Action<ResponseDataBase>? then)
    {
        if (claim.Desk is not { } desk) return;
        desk.Ask(claim.Id, reply =>
        {
            bool isOurs = reply.IsSuccess || isCutOff && reply.code == desk.PaidAlready;
            // Otherwise somebody else who asked has settled it.
            if (Open.Contains(claim))
            {
                if (isOurs) Settle(claim, desk, give);
                else if (reply.code != NoAnswer) WriteDown(Without(claim));
            }
            then?.Invoke(isOurs ? new() : reply);
        });
    }

    /// <summary>Struck out, marked and given in one save.</summary>
    static void Settle(Claim claim, Desk desk, Action<Claim, List<RewardInfo>> give)
    {
        open.Value.Value = string.Join(';', Without(claim));
        if (desk.Note(claim.Id)) give(claim, RewardManager.Instance.GetRewards(claim.Rewards.Split(',')));
        else Cloud.Provider.Storage.Save();
        HomeButtons.Refresh();
    }

    static void Give(Claim claim, List<RewardInfo> rewards)
    {
        bool onStage = claim.Desk is not { HasStage: true };
        RewardManager.Instance.HandleRewards(claim.Source, rewards, onStage, onStage, null);
    }

    /// <summary>Its page is not open any more. The next greeting in the zoo brings it.</summary>
    static void GiveLater(Claim claim, List<RewardInfo> rewards)
    {
        RewardManager.Instance.Owe(claim.Source, rewards);
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(RewardManager.Instance.PopupQueue(), isOwed: true);
        if (ZooAirshipManager.Instance.IsAtRest) UIPopupManager.Instance.PopupQueueExecute();
    }

    static IEnumerable<Claim> Without(Claim claim) => Open.Where(other => other != claim);

    static void WriteDown(IEnumerable<Claim> claims)
    {
        open.Value.Value = string.Join(';', claims);
        Cloud.Provider.Storage.Save();
    }
}
