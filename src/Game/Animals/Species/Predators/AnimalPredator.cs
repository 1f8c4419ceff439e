namespace Trovano;

/// <summary>
/// Eats what others run into, and every meal buys the rider some more time. When that is over it does not buck: it eats
/// the rider.
/// </summary>
public partial class AnimalPredator : Animal
{
    public Animator? attackAnimator;
    public GameObject? mouthPosition;

    /// <summary>Speed by the share of time that is left, from 0 to 1: a hungry one slows down.</summary>
    public Curve speedDropOffCurve = new((0, 0.82f), (0.5f, 0.96f), (1, 1));

    public AnimalPredator() => (buckWhenAngry, eatCooldown) = (false, 0.35f);

    protected override bool StopsWhenWild => true;

    protected void CrashLikeOthers(Animal other) => base.AnimalCrash(other);

    protected override float GetRunSpeedBeforeModifiers() => base.GetRunSpeedBeforeModifiers() * speedDropOffCurve.At(ShareOfPatience());

    protected override void EnterGoingWild()
    {
        AudioGlobal.PlayerThrown();
        if (Genus == GenusName.lion) Bark(100);
        TurnOnTheRider();
        base.EnterGoingWild();
        SetAnimTrigger("isHungry");
    }

    protected override void GetAngry()
    {
        Snap();
        Player.Instance.EatenCrash();
    }
}
