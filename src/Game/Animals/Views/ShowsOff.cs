namespace Trovano;

/// <summary>Lets an animal on a screen play its trick from time to time. The pauses are random, so that two animals never do it together.</summary>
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
