namespace Trovano;

/// <summary>The model of a lasso in the rider's hand. It brings its own reach along.</summary>
public sealed class LassoDef : Component
{
    public LassoData? lassoData;
    public Rope rope = null!;
    public LandingRange? lassoRange;

    [Template("Ostrix/Prefabs/Lasso/{id}")]
    static GameObject? Build(string id)
    {
        if (!LassoLook.All.Contains(id)) return null;
        var line = RiderTemplate.Line(id);
        return line.And<LassoDef>(def => def.rope = line.Get<Rope>()!);
    }

    [Template("Ostrix/Prefabs/Lasso/LandingRange/LandingRangeLasso{number}")]
    static GameObject? BuildRange(string number) => LassoLook.All.Contains("lasso" + number) ? RiderTemplate.Range(RunFeel.Tuned.Lasso, LassoLook.StyleOf("lasso" + number).Reach) : null;

    /// <summary>The rider reaches as far as before, in the colours of this lasso.</summary>
    public void SetLassoRange(Player rider)
    {
        if (Resources.Build(lassoData!.lassoRangeModelPath) is not { } range) return;
        // In the middle of a run it may be worn already.
        range.LocalScale = rider.landingRange.Live?.Object.LocalScale ?? Vector3.One;
        rider.Object.Add(range);
        rider.landingRange = lassoRange = range.Get<LandingRange>();
    }

    /// <summary>On stage the loop leans towards the eye, or nobody would see more than its edge.</summary>
    public void Show()
    {
        const float leanDegrees = 32;
        rope.ResetRope();
        rope.jointLoop!.LocalEuler = new(leanDegrees, 0, 0);
    }

    public void PutAway()
    {
        rope.SwitchOffRope();
        rope.jointLoop!.LocalEuler = Vector3.Zero;
    }

    public override void OnDestroy() => lassoRange.Live?.Object.Destroy();
}
