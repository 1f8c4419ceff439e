namespace Trovano;

/// <summary>The bot rides for a boss among its missions before it goes on an ordinary ride.</summary>
sealed class HuntTheBoss : Errand
{
    public override int Urgency => 10;
    public override bool IsDue => MissionManager.Existing?.GetActiveMissionController()?.TrackedBossMission is not null;
    public override Wish[] Way => [new("BossRide", 30), new("Retry", 20), new("bar_bot/Play", 20)];
}
