namespace Trovano;

/// <summary>How a change speeds up and slows down: a curve, or the name of one for templates. The default is linear.</summary>
public readonly struct Easing
{
    readonly Easer? curve;

    Easing(Easer curve) => this.curve = curve;

    public float At(float t) => curve is null ? t : curve(t);

    public static implicit operator Easing(Easer curve) => new(curve);
    public static implicit operator Easing(EaseType type) => new(Ease.FromType(type));
}
