namespace Trovano;

/// <summary>The bot sends the ship off as soon as its last visitors have paid.</summary>
sealed class OpenTheZoo : Errand
{
    public override int Urgency => 80;
    public override bool IsDue => ZooManager.Instance.TimeLeftOnCruise < 0;
    public override Wish[] Way => [new("loadShip", 20)];
}
