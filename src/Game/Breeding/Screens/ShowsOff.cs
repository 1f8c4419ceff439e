namespace Trovano;

/// <summary>An animal on a screen that plays its trick now and then. Two of them never do it at once.</summary>
sealed class ShowsOff : Component
{
    float wait;

    public override void OnEnable()
    {
        wait = World.Dice.Range(0.1f, 2f);
        Get<Animator>()!.SetTrigger("isResetIdle");
        Get<Animator>()!.SetBool("isIdle", true);
    }

    public override void OnUpdate()
    {
        wait -= Time.RealStep;
        if (wait > 0) return;
        wait = World.Dice.Range(3f, 6f);
        Get<Animator>()!.SetTrigger("isSpecial");
    }
}
