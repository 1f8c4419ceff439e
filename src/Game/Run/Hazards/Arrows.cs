namespace Trovano;

/// <summary>A volley of arrows that stay in the ground where they hit.</summary>
public sealed class Arrows : FallingHazard
{
    public enum ArrowState { waiting, falling, crashing, crashed }

    public ArrowState arrowState;
    public GameObject? arrow, arrowAfter;

    protected override GameObject? Falling => arrow;
    protected override void Whoosh(GameObject at) => AudioGlobal.FXWhooshArrow(at);

    public override void OnEnable()
    {
        base.OnEnable();
        arrowState = ArrowState.waiting;
        if (arrow is { } flying) (flying.Position, flying.On) = (FallPlace, false);
    }

    public override void OnUpdate()
    {
        if (arrowState == ArrowState.crashed || arrowState == ArrowState.waiting && !IsTriggered) return;
        if (arrowState == ArrowState.waiting)
        {
            arrowState = ArrowState.falling;
            StandUpright();
            Begin();
        }
        Fall();
        if (fallHeight >= 0) return;
        Land();
        arrowState = ArrowState.crashed;
        arrow?.On = false;
        if (arrowAfter is not { } stuck) return;
        var dice = World.Dice;
        stuck.Euler = new(dice.Range(-5f, 5), dice.Range(-20f, 20), dice.Range(20f, 30));
        AudioGlobal.ArrowLand(stuck);
    }

    /// <summary>However its piece of track is turned or mirrored, the volley comes from the same side of the sky.</summary>
    void StandUpright()
    {
        var (world, local) = (Object.LossyScale, Object.LocalScale);
        Object.Rotation = Quaternion.Identity;
        Object.LocalScale = new(world.X * local.X, world.Y, world.Z);
    }
}
