/*
 * Leads the bot to a reward of the running challenge that is ready to take, naming the button
 * nearest to it first.
 */
namespace Trovano;

/// <summary>The bot takes the rewards of a challenge.</summary>
sealed class FetchTheChallenge : Errand
{
    public override int Urgency => 42;
    public override bool IsDue =>
        GM.Instance.gameState == GameState.Zoo && MediumEventsManager.Existing is { } challenge && challenge.IsEnable() && challenge.IsCanReward();
    public override Wish[] Way => [new("Goals/Take", 75), new("HubWhile/Challenge", 55), new("RightPanel/More", 25)];
}
