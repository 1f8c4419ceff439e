namespace Trovano;

/// <summary>The bot takes the rewards of the day's challenges.</summary>
sealed class TakeRewards : Errand
{
    public override int Urgency => 70;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && DailyMissionManager.Existing is { dataController.ToClaim: > 0 };
    public override Wish[] Way => [new("ClaimAll", 90), new("Claim", 80), new("missionsDaily", 70), new("Missions", 40)];
}
