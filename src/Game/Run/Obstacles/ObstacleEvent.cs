namespace Trovano;

/// <summary>An obstacle of a festival. The player earns tokens by smashing it.</summary>
public sealed class ObstacleEvent : Obstacle
{
    public int tokenCount = 1;
    public string eventId = "";

    /// <summary>Which of the chessboard's things on the track it is.</summary>
    public int index;

    public override void OnSpawn()
    {
        // Only a pass has a daily limit. When it is reached, the pass's obstacles go, but not those of a festival at the same time.
        if (eventId != "" && SpecialEventManager.Instance.GetActiveEvent(eventId, false) is SpecialEventBattlePass pass)
        {
            if (pass.data.IsLimit())
            {
                Pools.Return(Object);
                return;
            }
            if (Get<BattleCowCoinProp>() is not null) eventId = pass.eventId;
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
