namespace Trovano;

// Some species carry a shield or a weapon ahead of them. With it they break one thing that is otherwise too strong for them.
public partial class Animal
{
    public int chargingSmashStrength = 6, defaultSmashStrength;
    public Particles? chargeParticles;
    public Vector3 defaultFrontColliderScale = Vector3.One;

    /// <param name="width">How many times wider the collider before its breast is while it is armed.</param>
    protected void Arm(bool armed, float width)
    {
        TakeStance(armed ? 1 : 0);
        (smashAnimals, smashStrength) = (armed, armed ? chargingSmashStrength : defaultSmashStrength);
        frontCollider?.Object.LocalScale = defaultFrontColliderScale * (armed ? new(width, 1, 1) : Vector3.One);
        if (chargeParticles.Live is { } shine && shine.Object.On != armed) shine.Object.On = armed;
    }
}
