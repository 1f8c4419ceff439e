using static Trovano.LuckyDrawAdType;
using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

// A turn of the wheel. The prize is drawn and saved before the wheel moves, and paid when it has stopped. A player who closes the game in between
// gets the prize at the next start.
public sealed partial class LuckyDrawManager
{
    const string Source = "LuckyDarw_Reward";

    IReadOnlyCollection<OwedReward>? promised;

    /// <summary>What the last turn has paid.</summary>
    List<RewardInfo> paid = [];

    /// <summary>How many turns there were since the game was started.</summary>
    int turns;

    internal LuckyDrawAdType ActiveAdType { get; private set; }

    public bool IsTurning => promised is not null;

    [Reported] static int WheelTurns => Existing?.turns ?? 0;

    /// <returns>False if there is no prize to win; then nothing is spent either.</returns>
    public bool SetLuckdrawResult(bool IsFree, LuckyDrawAdType luckyDrawAdType)
    {
        if (IsTurning) return false;
        if (Draw(IsFree) is not { } row)
        {
            Log.Error("The wheel has nothing to give");
            return false;
        }
        if (luckyDrawAdType == RetrieveVideo) TakeBack();
        Spend(luckyDrawAdType);
        giftCtr.DoRewardBuff();
        row.DetermineBuffEffectValue();
        row.DetermineBuffbuffDuration();
        GameData.Keep(row);
        (activeLuckyDrawData, ActiveAdType) = (row, luckyDrawAdType);
        promised = Promise(row);
        turns++;
        Deeds.TurnedTheWheel();
        if (Page is { } page) page.RotatingTurntable(row);
        else SaveBuffData();
        if (luckyDrawAdType is ObtainVideo or RetrieveVideo) TellAdvertisers();
        return true;
    }

    /// <summary>Reports a player's first turn for a film, and some later ones.</summary>
    static void TellAdvertisers()
    {
        const string counter = "luckdrawCount";
        int films = Preferences.GetInt(counter) + 1;
        Preferences.SetInt(counter, films);
        if (films is 1 or 5 or 15 or 25 or 35) Report.Advertisers($"{AnalyticConstants.AF_LUCK_WHEEL}_{films}");
    }

    void Spend(LuckyDrawAdType by)
    {
        if (by != RetrieveVideo && !IsUnlimited()) GameData.EveryDayLuckyDrawNumber++;
        if (by == FreeObtain) GameData.EveryDayFreeObtainNumber++;
        if (by == TicketObtain) GameData.DrawTicketNumber--;
    }

    static List<OwedReward> Promise(LuckyDrawData row)
    {
        var rewards = RewardManager.Instance;
        if (row.GetReward() is { } thing && rewards.Owe(Source, [thing]) is { Count: > 0 } things) return things;
        int[] amounts = row.buffEffect;
        return rewards.Owe(Source, row.buffType switch
        {
            // The player already owns all of these things, so he gets coins.
            LuckyDrawBuffType.Coin or LuckyDrawBuffType.Animal or LuckyDrawBuffType.Hat => LuckyGiftData.Some(RewardType.Coin, amounts[0]),
            LuckyDrawBuffType.Ticket => LuckyGiftData.Some(RewardType.BoostTicket, amounts[0]),
            LuckyDrawBuffType.Reward =>
            [
                .. LuckyGiftData.Some(RewardType.Coin, amounts[0]),
                .. LuckyGiftData.Some(RewardType.Energy, HasUseForEnergy ? amounts.ElementAtOrDefault(1) : 0),
                .. LuckyGiftData.Some(RewardType.BoostTicket, amounts.ElementAtOrDefault(2)),
            ],
            _ => [],
        });
    }

    /// <summary>Called when the wheel has stopped: the effect begins to last, and the prize is paid and shown.</summary>
    public void SaveBuffData()
    {
        if (promised is not { } won || activeLuckyDrawData is not { } row) return;
        promised = null;
        LuckyDrawGameData.StartBuff();
        paid = [.. won.Select(static debt => debt.Reward)];
        if (won.Count == 0) results.Open<LuckyDrawResultsUI>()?.RefreshView(row, isFresh: true);
        // A new animal or hat can be visited at once, so the wheel closes first.
        else
        {
            if (row.IsThing) wheel.Close();
            RewardManager.Instance.Run(RewardManager.Instance.PresentAll(won, useRewardUI: true, showAni: row.IsThing, wheel.Close));
        }
        Report.Event(Names.BUFF, (Names.GET_BUFF, GameData.EveryDayLuckyDrawNumber));
        Report.Event(Names.BUFF, (Names.RESULT, row.GetPayloadValue()));
    }

    /// <summary>
    /// Takes the prize of the last turn back, because the player has watched a film for another one. It never takes more than he still has.
    /// </summary>
    void TakeBack()
    {
        int Of(RewardType type) => paid.Where(reward => reward.Type == type).Sum(static reward => reward.RewardCount);
        var (purse, energy) = (EconomyManager.Instance, EnergyManager.Instance);
        if (Math.Min(Of(RewardType.Coin), purse.CurrentMoney) is > 0 and var coins) purse.EarnMoney(-coins, "Another", "LuckyDraw");
        energy.Energy -= Math.Min(Of(RewardType.Energy), energy.Energy);
        for (int i = Math.Min(Of(RewardType.BoostTicket), BoostedRunManager.Instance.TicketCount); i > 0; i--) BoostedRunManager.Instance.RemoveTicket();
        paid = [];
    }
}
