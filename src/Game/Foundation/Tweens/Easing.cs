namespace Trovano;

/// <summary>How a tween is shaped: a curve, or the name of one as it stands on a template. Left out, it is linear.</summary>
public readonly struct Easing
{
    readonly Easer? curve;

    Easing(Easer curve) => this.curve = curve;

    public float At(float t) => curve is null ? t : curve(t);

    public static implicit operator Easing(Easer curve) => new(curve);
    public static implicit operator Easing(EaseType type) => new(Ease.FromType(type));
}
