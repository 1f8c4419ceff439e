namespace Trovano;

/// <summary>A bubble of air for a diver.</summary>
public sealed class PickupOxygen : Pickup
{
    public override void Collect()
    {
        if (Airship is null) return;
        OxygenManager.Instance.CollectOxygen(Position.Z);
        pickedUp = true;
        Sparkle();
        Object.On = false;
    }
}
