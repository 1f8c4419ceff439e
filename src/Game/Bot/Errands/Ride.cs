namespace Trovano;

/// <summary>What the bot plays for, and does when there is nothing else.</summary>
sealed class Ride : Errand
{
    public override int Urgency => 0;
    public override bool IsDue => true;
    public override Wish[] Way => [new("Retry", 20), new("bar_bot/Play", 20)];
}
