namespace Trovano;

/// <summary>Moves a lake up or down by a millimetre, so that two lakes that overlap don't flicker.</summary>
public sealed class LakePosYLittleAdjust : Component
{
    public float adjustY = 0.001f;

    public override void OnEnable() => LocalPosition = LocalPosition with { Y = Position.Y + (World.Dice.Chance(0.5f) ? adjustY : -adjustY) };
}
