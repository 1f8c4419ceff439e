namespace Trovano;

/// <summary>
/// Rewards from the game's server. The server marks a claim as paid before the game gives the reward, and the game may be closed in
/// between. So each claim is saved before the server is asked, and only removed in the same save that gives its reward.
/// </summary>
public static class ServerClaims
{
    const int NoAnswer = 1;

    static readonly PerGame<CloudString> open = new(static () => new("ClanClaims_open", PersistenceType.Latest));

    /// <summary>The claims that the server is being asked about. Each is only asked about once at a time, or both answers would be paid.</summary>
    static readonly PerGame<Dictionary<Claim, Asker>> underWay = new(static () => []);

    static readonly PerGame<int> paid = new(static () => 0);

    [Reported] static int ClanMissionsPaid => paid.Value;

    /// <summary>How one kind of claim is asked for and paid.</summary>
    /// <param name="PaidAlready">
    /// The server's code for a claim that was paid before. If our question was cut off, it means that the claim was paid to us.
    /// </param>
    /// <param name="IsReady">Whether the server can be asked now.</param>
    /// <param name="Note">What else the game marks in the save that gives the reward. False if the reward was given in another way.</param>
    /// <param name="Give">For claims whose page shows the reward in its own manner.</param>
    sealed record Desk(string Action, int PaidAlready, Func<bool> IsReady, Action<string, Action<ResponseDataBase>> Ask,
        Func<string, bool> Note, Action<string, List<RewardInfo>>? Give = null) : IShared;

    static readonly Desk[] desks =
    [
        new(ClanSystemNetController.ACTION_CLAIM_CLAN_MISSION_REWARD, 6101, IsLoggedIn,
            static (week, then) => Races.clanNetController.ClaimClanMissionReward(OstrixNumbersUtils.ToInt(week), then), static _ => ++paid.Value > 0),
        new(ClanSystemNetController.ACTION_TOURNAMENT_CLAIM_REWARDS, 6101, IsLoggedIn,
            static (week, then) => Races.clanNetController.ClaimTourNamentReward(OstrixNumbersUtils.ToInt(week), then), static _ => true),
        new(PVPNetController.ACTION_CLAIM_SCORE_REWARD, 7002, IsLoggedIn,
            static (rank, then) => Races.net.ClaimRank(rank, then), static rank => Races.data.ClaimReward(rank),
            static (source, rewards) => RewardManager.Instance.HandleRewards(source, rewards, useRewardUI: false, showAni: false, null)),
        new(DailyCheckInNetController.ACTION_CHECKIN_TODAY, 102, static () => Calendar.data.config is not null,
            static (stamp, then) => Calendar.Ask(stamp, then), static stamp => Calendar.Mark(stamp), static (_, rewards) => Calendar.Give(rewards)),
    ];

    /// <summary>How the reward is given, and who is told the server's answer.</summary>
    sealed record Asker(Action<Claim, List<RewardInfo>> Give, Action<ResponseDataBase>? Then);

    sealed record Claim(string Action, string Id, string Source, string Rewards)
    {
        public Desk? Desk => Array.Find(desks, desk => desk.Action == Action);

        /// <summary>The server pays each id once, whoever in the game asks for it.</summary>
        public bool Equals(Claim? other) => other is not null && (Action, Id) == (other.Action, other.Id);

        public override int GetHashCode() => (Action, Id).GetHashCode();

        public override string ToString() => $"{Action}|{Uri.EscapeDataString(Id)}|{Uri.EscapeDataString(Source)}|{Uri.EscapeDataString(Rewards)}";

        public static Claim? Parse(string line) =>
            line.Split('|') is [var action, var id, var source, var rewards]
                ? new(action, Uri.UnescapeDataString(id), Uri.UnescapeDataString(source), Uri.UnescapeDataString(rewards)) : null;
    }

    static PVPManager Races => PVPManager.Instance;
    static DailyCheckInManager Calendar => DailyCheckInManager.Instance;

    static bool IsLoggedIn() => Races.IsEnable();

    static Claim[] Open => [.. open.Value.Value.Split(';').Select(Claim.Parse).OfType<Claim>()];

    /// <param name="rewards">The ids of the rewards, with commas between them.</param>
    /// <param name="then">Called with the server's answer. If that is yes, the player has the reward by then.</param>
    public static void Take(string action, string id, string rewards, string source, Action<ResponseDataBase>? then) =>
        Take(new(action, id, source, rewards), new(GiveNow, then));

    /// <summary>Takes a reward that the player has left behind. He is told so the next time that he is greeted in the zoo.</summary>
    /// <param name="title">The key of the text that says what is over.</param>
    public static void Fetch(string action, string id, string rewards, string source, string title, Action<ResponseDataBase>? then) =>
        Take(new(action, id, source, rewards), new((claim, _) => EventEnds.Instance.Owe(source + id, title, claim.Rewards), then));

    static void Take(Claim claim, Asker asker)
    {
        bool isUnderWay = underWay.Value.ContainsKey(claim);
        underWay.Value[claim] = asker;
        if (isUnderWay) return;
        // If the claim is saved already, the first answer was lost and this asks again.
        bool isCutOff = Open.Contains(claim);
        if (!isCutOff) WriteDown([.. Open, claim]);
        Races.Run(AskOnceKept(claim, isCutOff));
    }

    /// <summary>Asks again about all claims that were cut off. Called whenever the server can be reached after it could not be.</summary>
    public static void FinishAll()
    {
        foreach (var claim in Open)
        {
            if (claim.Desk?.IsReady() == true && underWay.Value.TryAdd(claim, new(GiveLater, null))) Ask(claim, isCutOff: true);
        }
    }

    static Steps AskOnceKept(Claim claim, bool isCutOff)
    {
        yield return Waits.All(Cloud.Kept());
        Ask(claim, isCutOff);
    }

    static void Ask(Claim claim, bool isCutOff)
    {
        if (claim.Desk is not { } desk) return;
        desk.Ask(claim.Id, reply =>
        {
            if (!underWay.Value.Remove(claim, out var asker)) return;
            bool isOurs = reply.IsSuccess || isCutOff && reply.code == desk.PaidAlready;
            if (isOurs) Settle(claim, desk, asker.Give);
            else if (reply.code != NoAnswer) WriteDown(Without(claim));
            asker.Then?.Invoke(isOurs ? new() : reply);
        });
    }

    /// <summary>Removes the claim, marks it as paid and gives the reward, all in one save.</summary>
    static void Settle(Claim claim, Desk desk, Action<Claim, List<RewardInfo>> give)
    {
        open.Value.Value = string.Join(';', Without(claim));
        if (desk.Note(claim.Id)) give(claim, RewardManager.Instance.GetRewards(claim.Rewards.Split(',')));
        else Cloud.Provider.Storage.Save();
        HomeButtons.Refresh();
    }

    /// <summary>For claims from an open page: gives the reward there.</summary>
    static void GiveNow(Claim claim, List<RewardInfo> rewards)
    {
        if (claim.Desk?.Give is { } give) give(claim.Source, rewards);
        else RewardManager.Instance.HandleRewards(claim.Source, rewards, null);
    }

    /// <summary>For claims whose page is closed by now: the reward is shown the next time that the player is greeted in the zoo.</summary>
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
