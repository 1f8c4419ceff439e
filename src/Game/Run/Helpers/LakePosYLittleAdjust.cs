namespace Trovano;

/// <summary>Lakes that overlap never lie at the same height, or they would flicker.</summary>
public sealed class LakePosYLittleAdjust : Component
{
    public float adjustY = 0.001f;

    public override void OnEnable() => LocalPosition = LocalPosition with { Y = Position.Y + (World.Dice.Chance(0.5f) ? adjustY : -adjustY) };
}
