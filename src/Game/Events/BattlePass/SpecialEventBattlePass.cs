namespace Trovano;

/// <summary>The pass of the month. Its stars lie on the tracks of all worlds, together with what a festival puts there.</summary>
public class SpecialEventBattlePass : SpecialEventBase
{
    const string Stars = "Events/GenericSeasonalEvent/Config/StarsWorldThemeConfig";

    public BattlePassDataController data => (BattlePassDataController)GiftCtr!;

    /// <summary>The only stars of a pass that can be spent are those beyond its last rung.</summary>
    public override CloudCurrencyInt tokensCollected => data.currentExp_Exchange;

    public override bool IsFestival => false;

    public override void Initialise(OnlineSpecialEventData record)
    {
        zoneGameobjectConfig = Resources.Load<WorldThemeConfig>(Stars);
        ThemeTokens.MarkStars(zoneGameobjectConfig, record.eventId);
        base.Initialise(record);
    }

    /// <summary>
    /// True if the pass is over and the player has reached no rung, so that the golden side would give him nothing. A pass
    /// that is over stays until the next start.
    /// </summary>
    public bool IsSpent => remindSeconds <= 0 && data.progress.Reached == 0;

    protected override EndingEvent AtItsEnd() => new(eventId)
    {
        Title = "passName", EndsAt = () => EndsAt, Unfetched = data.Unfetched, CountAsPaid = data.CountAsPaid,
    };

    protected virtual long EndsAt => onlineData.LocalEndTimeSeconds;

    protected override string HomeButtonTitle => "homePass";
    protected override Sprite? HomeButtonIcon => "pass";

    public override void OnHomeButtonClick() =>
        Report.Event(ThinkingDataBattlePassConstants.EVENT_BATTLEPASS, (ThinkingDataBattlePassConstants.PK_BATTLEPASS_BUTTON, 1));

    public override SpecialEventPageUI? ShowMenuUI(string tab, int reminSeconds)
    {
        // Whoever looks at it by himself needs no introduction any more.
        data.IsIntroduced = true;
        return base.ShowMenuUI(tab, reminSeconds);
    }

    /// <summary>No stars lie on the tracks once no more of them count today.</summary>
    public override void SetupTheme()
    {
        if (!data.IsLimit()) base.SetupTheme();
    }

    public override void EarnTokens(int value)
    {
        tokensCollectedThisGame += data.EarnTokenExp(value, useLimit: true);
        ActivityCollectionManager.Existing?.CheckNotice();
    }
}
