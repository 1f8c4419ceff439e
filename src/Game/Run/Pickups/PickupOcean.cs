namespace Trovano;

/// <summary>A crate at the bottom of the sea. It is worth a share of what a tour of the zoo's visitors earns, a little more or less.</summary>
public sealed class PickupOcean : Pickup
{
    public float MultipleOfZooTour = 0.05f, minMaxRatio = 1.1f;

    public override void Collect()
    {
        if (Airship is null) return;
        int part = (int)(MultipleOfZooTour * ZooManager.Instance.GetAverageTourValue());
        int least = (int)(SteedsShare(askVip: false) * part), most = (int)(minMaxRatio * least);
        int coins = most > least ? World.Dice.Range(least, most) : least;
        if (BuffManager.Instance.GetBuffData(BuffType.MoreGold) is { } bonus) coins = (int)(coins + bonus.param / 100f * coins);
        Pay(coins);
    }
}
