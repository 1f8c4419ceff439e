namespace Trovano;

/// <summary>Lies on the track only for players with guided progress.</summary>
public sealed class PickupNpsOnly : Pickup
{
    public override void OnEnable()
    {
        if (npsManager.Instance.IsActive) Keep();
        else Remove();
    }

    void Keep() => (pickedUp, Object.On) = (false, true);
    void Remove() => Object.On = false;
}
