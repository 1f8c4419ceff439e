namespace Trovano;

// Pushes an animal aside, but not off the track.
public partial class Animal
{
    const float KnockbackSeconds = 0.35f;

    public bool cancelKnockback;

    /// <summary>Pushes the animal away from a landing, a stomp or an explosion.</summary>
    public virtual void ShockwaveKnockback(Vector3 shockwavePos)
    {
        if (state == AnimalState.ignoreAll) return;
        var way = AwayFrom(shockwavePos);
        if (shockwavePos.Z < Position.Z && MathF.Abs(shockwavePos.X - Position.X) < StraightBehind) way = Aslant(way);
        Run(Knockback(way * ShockwaveForce(shockwavePos), KnockbackSeconds));
    }

    /// <summary>Makes room for a rider. Only animals that run do this, not those that wait somewhere.</summary>
    public void StepAside(float fromX)
    {
        const float metres = 2.6f;
        if (state == AnimalState.running && !IsFlyer()) Run(Knockback(new(Position.X < fromX ? -metres : metres, 0, 0), KnockbackSeconds));
    }

    /// <summary>Pushes the animal away from another one that bounces off it.</summary>
    public virtual void BounceKnockback(Vector3 collidePos)
    {
        var way = AwayFrom(collidePos);
        if (MathF.Abs(collidePos.X - Position.X) < StraightBehind) way = Aslant(way with { Y = 0 });
        Run(Knockback(way * ShockwaveForce(collidePos), KnockbackSeconds));
    }

    const float StraightBehind = 2;

    /// <summary>Turns a push to the side. An animal that is pushed from right behind would otherwise stay in the way.</summary>
    static Vector3 Aslant(Vector3 way)
    {
        float aside = 0.6f * way.Z;
        return Normalised(way with { X = way.X < 0 ? -MathF.Abs(aside) : MathF.Abs(aside) });
    }

    Vector3 AwayFrom(Vector3 place) => Normalised(Position - place);

    protected static Vector3 Normalised(Vector3 way) => way.Length() is > 0.00001f and var length ? way / length : default;

    float ShockwaveForce(Vector3 from)
    {
        var rider = Player.Instance;
        float distance = Vector3.Distance(Position, from + new Vector3(0, 0, 2));
        return Helper2D.Map(distance, 0, rider.shockwaveRadius, rider.maxShockwaveForce, rider.minShockwaveForce);
    }

    protected Steps Knockback(Vector3 distance, float duration)
    {
        state = AnimalState.knockback;
        cancelKnockback = false;
        var start = Position;
        for (float passed = 0; passed < duration && !cancelKnockback;)
        {
            passed = MathF.Min(passed + Time.Step, duration);
            Position = start + distance * Ease.QuadOut(passed / duration);
            yield return NextFrame;
            // It may have been smashed or eaten meanwhile.
            if (state != AnimalState.knockback) yield break;
        }
        state = IsSteed ? AnimalState.ridden : AnimalState.running;
    }

    /// <summary>Dolphins and eels that have learned it push small fish aside instead of running into them.</summary>
    protected bool NudgesAside(Animal other)
    {
        if (Learned(UpgradeKeys.specialExtra) <= 0 || !other.Genus.IsAnyOf(GenusName.clownfish, GenusName.trout)) return false;
        PushAside(other, force: 3, swelling: 1.6f);
        return true;
    }

    protected void PushAside(Animal other, float force, float swelling) => other.Run(other.Bounce(Position, force, swelling));

    /// <summary>For species that bounce off others: the animal is thrown aside, and swells for a moment.</summary>
    protected Steps Bounce(Vector3 collidePos, float bounceForce, float bounceScaleMultiplier)
    {
        Run(Knockback(new(Position.X >= collidePos.X ? bounceForce : -bounceForce, 0, 0), KnockbackSeconds));
        yield return All(SizePop(bounceScaleMultiplier));
    }

    protected Steps SizePop(float bounceScaleMultiplier)
    {
        for (float scale = bounceScaleMultiplier; scale > 1; scale = MathF.Max(scale - Time.Step * scale * 1.5f, 1))
        {
            Object.LocalScale = scale * initialScale;
            yield return NextFrame;
        }
        Object.LocalScale = initialScale;
    }
}
