namespace Trovano;

/// <summary>
/// Eats what others run into, and every meal buys the rider some more time. When that is over it does not buck: it eats
/// the rider.
/// </summary>
public partial class AnimalPredator : Animal
{
    public Animator? attackAnimator;
    public GameObject? mouthPosition;

    /// <summary>In front of the jaws.</summary>
    public Collider? eatCollider;

    /// <summary>Speed by the share of time that is left, from 0 to 1: a hungry one slows down.</summary>
    public Curve speedDropOffCurve = new((0, 0.82f), (0.5f, 0.96f), (1, 1));

    public float eatCooldown = 0.35f, eatTimer;

    public AnimalPredator() => buckWhenAngry = false;

    /// <summary>Some only eat on occasions of their own.</summary>
    protected virtual bool JawsOpenByThemselves => true;

    protected void CrashLikeOthers(Animal other) => base.AnimalCrash(other);

    protected void OpenJaws(bool open)
    {
        if (eatCollider is { } jaws) jaws.Enabled = open;
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        OpenJaws(false);
    }

    public override void Ride(bool startingAnimal)
    {
        eatTimer = 0;
        OpenJaws(JawsOpenByThemselves);
        base.Ride(startingAnimal);
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        OpenJaws(false);
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    public override void OnUpdate()
    {
        if (state == AnimalState.ridden)
        {
            if (eatTimer > 0) eatTimer -= Time.Step;
            if (eatTimer <= 0 && JawsOpenByThemselves && eatCollider is { Enabled: false }) OpenJaws(true);
        }
        base.OnUpdate();
    }

    /// <summary>With its mouth full it does not listen.</summary>
    public override void Turn(float a)
    {
        if (eatTimer <= 0) base.Turn(a);
    }

    protected override void MoveAnimal(float speed)
    {
        if (angerStage < 2) base.MoveAnimal(speed);
    }

    protected override void SetAnimationSpeedScale(float speed) => base.SetAnimationSpeedScale(angerStage < 2 ? speed : 0);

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
