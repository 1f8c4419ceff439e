using static Trovano.SpecialEventConstants;

namespace Trovano;

// The event's tokens, which only its own shop takes.
public partial class SpecialEventBase
{
    const float RefusalSeconds = 1.5f;

    public Sprite? tokensCollectedIcon;

    /// <summary>The text that tells the player that he has too few tokens.</summary>
    public string tokensNotEnoughKey = "";

    protected bool isDoubleTokens;
    public bool IsDoubleTokens { get => isDoubleTokens; set => isDoubleTokens = value; }

    /// <summary>Tokens found since the ride began.</summary>
    public int tokensCollectedThisGame { get; protected set; }

    CloudCurrencyInt? _tokensCollected;

    /// <summary>Tokens that were spent stay spent, even if another device brings an old copy of the saved game.</summary>
    public virtual CloudCurrencyInt tokensCollected => _tokensCollected ??= new($"SpecialEventBase_{eventId}_tokensCollected");

    public virtual void EarnTokens(int value)
    {
        tokensCollected.Value += value;
        tokensCollectedThisGame += value;
        ActivityCollectionManager.Existing?.CheckNotice();
    }

    /// <summary>False, with a message to the player, if he has too few.</summary>
    public virtual bool SpendTokens(int value)
    {
        if (tokensCollected.Value < value)
        {
            UIToast.ShowToast(Texts.Get(tokensNotEnoughKey), RefusalSeconds);
            return false;
        }
        tokensCollected.Value -= value;
        Cloud.Provider.Storage.Save();
        return true;
    }

    public override void OnEnable() => OstrixEventManager.Instance.Register(OstrixEventKey.EVENT_OBSTACLE_SMASHED, this, OnObstacleSmashed);
    public override void OnDisable() => OstrixEventManager.Instance.UnRegister(OstrixEventKey.EVENT_OBSTACLE_SMASHED, this, OnObstacleSmashed);

    void OnObstacleSmashed(EventData? data)
    {
        if (onlineData.IsEnable() && data is OstrixAny<int> tokens) EarnTokens(tokens.Value);
    }

    public virtual void AnalyticPurchase(string name)
    {
        if (name != "") Report.Event(EVENT_PURCHASE, (eventId, name));
    }

    public virtual void AnalyticTokenNotEnough() => Report.Event(EVENT_TOKEN_NOT_ENOUGH, (eventId, "1"));

    public virtual void AnalyticTokensCollect()
    {
        int reported = GetAnalyticValue(isDoubleTokens ? tokensCollectedThisGame * 2 : tokensCollectedThisGame);
        if (reported >= 1) Report.Event(EVENT_TOKENS_COLLECT, (eventId, reported));
    }

    /// <summary>The number that is reported: small numbers exactly, larger ones in steps of ten, and the same for all from 500 on.</summary>
    public virtual int GetAnalyticValue(int tokens) => tokens switch
    {
        < 1 => 0,
        < 100 => tokens,
        < 500 => 100 + (tokens - 100 + 9) / 10,
        _ => 500,
    };
}
