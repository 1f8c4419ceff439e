namespace Trovano;

/// <summary>An obstacle of a festival: whoever smashes it earns tokens.</summary>
public sealed class ObstacleEvent : Obstacle
{
    public int tokenCount = 1;
    public string eventId = "";

    /// <summary>Which of the chessboard's props it is.</summary>
    public int index;

    public override void OnSpawn()
    {
        if (eventId != "" && SpecialEventManager.Instance.GetActiveEvent(eventId, false) is { } festival)
        {
            if (BattlePassDataController.IsLimit())
            {
                Pools.Return(Object);
                return;
            }
            if (Get<BattleCowCoinProp>() is not null) eventId = festival.eventId;
        }
        base.OnSpawn();
    }

    public override void DestroyObstacle()
    {
        if (smashed) return;
        base.DestroyObstacle();
        if (tokenCount < 1 || !smashed) return;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.SPECIAL_EVENT_GAMEUI);
        if (eventId == "") return;
        if (SpecialEventManager.Instance.GetActiveEvent(eventId, true) is { } festival) festival.EarnTokens(tokenCount);
        else Deeds.FoundTokens(index, tokenCount);
    }
}
