namespace Trovano;

/// <summary>A counter that runs to its new amount, faster the farther it has to go, and ticks for each unit. It notices changes by itself.</summary>
public abstract class RunningCounter : Component
{
    const double PartPerFrame = 0.075, LeastPerFrame = 0.15;

    /// <summary>A float could not take the last small steps once there are millions, and the counter would stop short of its amount.</summary>
    double shown;
    int previous;

    /// <summary>The number that is shown at the moment, on the way to the amount.</summary>
    public int Told => (int)shown;

    /// <summary>What to show in the next frame.</summary>
    internal static double Follow(double shown, int target)
    {
        double behind = target - shown, step = Math.Max(Math.Abs(behind) * PartPerFrame, LeastPerFrame);
        return Math.Abs(behind) <= step ? target : shown + Math.CopySign(step, behind);
    }

    protected abstract int Amount { get; }

    protected abstract void Refresh(double shown);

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
        if (shown < target && (int)Math.Round(shown) is var whole && whole > previous)
        {
            AudioGlobal.UICounterMini();
            previous = whole;
        }
        else if (shown >= target) previous = (int)shown;
        Refresh(shown);
    }
}
