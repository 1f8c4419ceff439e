namespace Trovano;

/// <summary>A counter that runs to its new amount, faster the farther it has to go, and ticks for each unit. It notices changes by itself.</summary>
public abstract class RunningCounter : Component
{
    const float PartPerFrame = 0.075f, LeastPerFrame = 0.15f;

    float shown;
    int previous;

    /// <summary>The number that is shown at the moment, on the way to the amount.</summary>
    public int Told => (int)shown;

    /// <summary>What to show in the next frame.</summary>
    internal static float Follow(float shown, int target)
    {
        float behind = target - shown, step = MathF.Max(MathF.Abs(behind) * PartPerFrame, LeastPerFrame);
        return MathF.Abs(behind) <= step ? target : shown + MathF.CopySign(step, behind);
    }

    protected abstract int Amount { get; }

    protected abstract void Refresh(float shown);

    public override void OnEnable() => Jump();

    protected void Jump()
    {
        shown = previous = Amount;
        Refresh(shown);
    }

    public override void OnUpdate()
    {
        int target = Amount;
        if (shown == target) return;
        shown = Follow(shown, target);
        if (shown < target && (int)MathF.Round(shown) is var whole && whole > previous)
        {
            AudioGlobal.UICounterMini();
            previous = whole;
        }
        else if (shown >= target) previous = (int)shown;
        Refresh(shown);
    }
}
