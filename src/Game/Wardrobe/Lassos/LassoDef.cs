namespace Trovano;

/// <summary>The model of a lasso in the rider's hand. It also brings the ring that shows where he can land.</summary>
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
    static GameObject? BuildRange(string number) =>
        LassoLook.All.Contains("lasso" + number) ? RiderTemplate.Range(RunFeel.Tuned.Lasso, LassoLook.StyleOf("lasso" + number).Reach) : null;

    /// <summary>Replaces the ring that shows where the rider can land. It has the colours of this lasso, but the same size as before.</summary>
    public void SetLassoRange(Player rider)
    {
        if (Resources.Build(lassoData!.lassoRangeModelPath) is not { } range) return;
        // The lasso may be changed during a run, when the ring has grown already.
        range.LocalScale = rider.landingRange.Live?.Object.LocalScale ?? Vector3.One;
        rider.Object.Add(range);
        rider.landingRange = lassoRange = range.Get<LandingRange>();
    }

    /// <summary>Shows the lasso on the stage. Its loop leans towards the camera, because otherwise only its edge would be seen.</summary>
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
