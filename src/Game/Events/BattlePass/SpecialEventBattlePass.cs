namespace Trovano;

/// <summary>The pass of the month. Its stars lie on the tracks of all worlds, beside whatever a festival puts there.</summary>
public class SpecialEventBattlePass : SpecialEventBase
{
    const string Stars = "Events/GenericSeasonalEvent/Config/StarsWorldThemeConfig";

    public BattlePassDataController data => (BattlePassDataController)GiftCtr!;

    /// <summary>What can be spent of a pass is what went beyond its last rung.</summary>
    public override CloudCurrencyInt tokensCollected => data.currentExp_Exchange;

    public override bool IsFestival => false;

    public override void Initialise(OnlineSpecialEventData record)
    {
        zoneGameobjectConfig = Resources.Load<WorldThemeConfig>(Stars);
        ThemeTokens.MarkStars(zoneGameobjectConfig, record.eventId);
        base.Initialise(record);
    }

    /// <summary>It is over, and its golden side would hold nothing for the player. It stays until the game is started anew.</summary>
    public bool IsSpent => remindSeconds <= 0 && data.progress.Reached == 0;

    protected override EndingEvent AtItsEnd() => new(eventId)
    {
        Title = "passName", EndsAt = () => EndsAt, Unfetched = data.Unfetched, CountAsPaid = data.CountAsPaid,
    };

    protected virtual long EndsAt => onlineData.LocalEndTimeSeconds;

    protected override string HomeButtonTitle => "homePass";
    protected override Sprite? HomeButtonIcon => "pass";

    public override void OnHomeButtonClick() => Report.Event(ThinkingDataBattlePassConstants.EVENT_BATTLEPASS, (ThinkingDataBattlePassConstants.PK_BATTLEPASS_BUTTON, 1));

    /// <summary>A day that is full needs no stars on the way.</summary>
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
