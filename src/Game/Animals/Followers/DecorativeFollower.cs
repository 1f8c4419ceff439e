namespace Trovano;

/// <summary>A follower that flies off with an effect when the rider lands on its animal.</summary>
public sealed class DecorativeFollower : AnimalFollower
{
    public float leaveTime = 1;
    public string animationLeaveTrigger = "", animationResetTrigger = "";
    public Animator? anim;
    public EffectsEvent? leaveEffect;

    bool isLeaving;

    public override void OnEnable() => isLeaving = false;

    public override void OnUpdate()
    {
        UpdatePosition();
        // A follower that is flying off has no target either, but must still be seen.
        if (!isLeaving && target is not { Alive: true, Shown: true }) Pools.Return(Object);
    }

    public override void AnimalLandedOn()
    {
        if (Object.Shown)
        {
            Run(BumpOff());
            return;
        }
        if (animationResetTrigger != "") anim.Live?.SetTrigger(animationResetTrigger);
        Pools.Return(Object);
    }

    Steps BumpOff()
    {
        (isLeaving, target) = (true, null);
        if (leaveEffect.Live is { } effect) effect.AppearAt(Position + effect.Position);
        Tell(animationLeaveTrigger, nameof(animationLeaveTrigger));
        yield return Seconds(leaveTime);
        Tell(animationResetTrigger, nameof(animationResetTrigger));
        Pools.Return(Object);
    }

    void Tell(string trigger, string name)
    {
        if (anim.Live is not { } moves) return;
        if (trigger != "") moves.SetTrigger(trigger);
        else Log.Error($"{name} value is null");
    }
}
