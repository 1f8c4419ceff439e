namespace Trovano;

/// <summary>A bonus on the track that helps a racer for some seconds.</summary>
public sealed class PickupPVP : Pickup
{
    public PVPBuff buffType;
    public float buffTime = 3;

    public override bool Available() => PVPManager.IsRacing;

    public override void OnEnable()
    {
        base.OnEnable();
        Object.Rotation = Quaternion.Identity;
    }

    public override void Collect()
    {
        pickedUp = true;
        Sparkle();
        Object.On = false;
        PVPManager.Instance.buff.AddBuff(buffType, buffTime);
    }
}
