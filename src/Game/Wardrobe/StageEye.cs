namespace Trovano;

/// <summary>The camera before the rider's stage: near for a new hat, farther off where a drawer covers the lower part or a lasso turns overhead.</summary>
public sealed class StageEye : Component
{
    const float GlidesBy = 7;

    Vector3 usual, goal;

    public override void OnCreate() => usual = goal = Object.LocalPosition;

    /// <summary>From the rider's feet.</summary>
    public void Look(Vector3 from)
    {
        var to = HatRewardScreen.Stage + from;
        // From the stage of new hats it is a cut, from one tab to the next a glide.
        if (goal == usual) Stand(to);
        goal = to;
    }

    public override void OnUpdate()
    {
        if (Object.LocalPosition != goal) Stand(Vector3.Lerp(Object.LocalPosition, goal, MathF.Min(1, GlidesBy * Time.RealStep)));
    }

    public override void OnDisable() => Stand(goal = usual);

    /// <summary>The scenery hangs on the eye, to come and go with it, but must not move with it.</summary>
    void Stand(Vector3 at)
    {
        var by = at - Object.LocalPosition;
        Object.LocalPosition = at;
        foreach (var thing in Object.Children) thing.Position -= by;
    }
}
