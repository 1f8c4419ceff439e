namespace Trovano;

/// <summary>A ride, which the bot begins when there is nothing else to do.</summary>
sealed class Ride : Errand
{
    public override int Urgency => 0;
    public override bool IsDue => true;
    public override Wish[] Way => [new("Retry", 20), new("bar_bot/Play", 20)];
}
