namespace Trovano;

/// <summary>Has three heads that want to go different ways. It smashes weaker animals.</summary>
public sealed class AnimalHydra : AnimalWobbler
{
    /// <summary>The two outer heads, the left one first.</summary>
    public AnimalHydraFollower[] heads = [];

    public AnimalHydra() => maxWaterDepth = 0.6f;

    protected override (int Least, int Most) SmashedSpin => LongBody;

    public override bool RunsOver(Animal other) => other.smashStrength < smashStrength;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (RunsOver(otherAnimal)) SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
        else base.AnimalCrash(otherAnimal);
    }

    /// <summary>Turns the outer heads, in addition to the animation of this frame.</summary>
    public override void OnAfterUpdate()
    {
        const float farthest = 0.9f;
        base.OnAfterUpdate();
        if (anim?.Rig is not { } rig) return;
        for (int i = 0; i < heads.Length; i++)
        {
            var off = heads[i].LocalPosition - heads[i].startLocalPosition;
            float turn = Math.Clamp(off.X / heads[i].followDistance, -farthest, farthest);
            rig.Turn(i == 0 ? Joint.WingLeft : Joint.WingRight, 0, turn, -turn / 2);
        }
    }
}
