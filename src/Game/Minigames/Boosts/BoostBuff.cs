namespace Trovano;

/// <summary>One kind of boost: how many of it the player has, and how many more he can get for films today.</summary>
sealed class BoostBuff
{
    const int watchAdMaxTimes = 3;

    readonly CloudCurrencyInt buffCount;
    readonly DailyCount watchAdTimes;

    public BoostBuff(LuckyDrawData row)
    {
        Row = row;
        row.DetermineBuffEffectValue();
        (buffCount, watchAdTimes) = (new("BoostEvent_buffCount" + row.buffId), new("BoostEvent_watchAdTimes" + row.buffId, isUniversal: true));
    }

    public LuckyDrawData Row { get; }
    public int Count { get => buffCount.Value; set => buffCount.Value = value; }
    public int FilmsLeft => Math.Max(0, watchAdMaxTimes - watchAdTimes.Value);

    /// <summary>A boost costs as much as a revive, and grows with the zoo like that.</summary>
    public static int Price => UIController.Instance.GetReviveCost();

    /// <summary>False if the player has too few coins; a message then tells him.</summary>
    public bool Buy(int units)
    {
        if (!EconomyManager.Instance.MakePayment(Price * units, "boostBuffEvent", "boostBuffEvent")) return false;
        Count += units;
        Cloud.Provider.Storage.Save();
        Report.Event(BoostEventConstants.EVENT_ID, (BoostEventConstants.BUFF_COIN_BUY, Row.buffId));
        return true;
    }

    public void TakeForAFilm()
    {
        if (FilmsLeft == 0) return;
        watchAdTimes.Value++;
        Count++;
        Cloud.Provider.Storage.Save();
        Report.Event(BoostEventConstants.EVENT_ID, (BoostEventConstants.BUFF_VIDEO_BUY, Row.buffId));
    }
}
