namespace Trovano;

/// <summary>A hazard that can be seen coming: it falls from far away, in a straight line, onto its place.</summary>
public abstract class FallingHazard : SkyHazard
{
    /// <summary>Metres above the ground where the fall begins, and seconds that it takes.</summary>
    public float initialHeight = 120, fallTime = 1.5f;
    public Vector3 fallVector = new(0.35f, -1, -0.5f);

    /// <summary>Below this height the fall can be heard.</summary>
    public float whooshHeight = 60;
    public bool whooshHasPlayed;

    public float fallSpeed, fallHeight;

    protected abstract GameObject? Falling { get; }
    protected abstract void Whoosh(GameObject at);

    protected Vector3 FallPlace => Position - fallHeight * fallVector;

    public override void OnEnable()
    {
        base.OnEnable();
        whooshHasPlayed = false;
        fallVector = fallVector.Length() > 0.00001f ? Vector3.Normalize(fallVector) : Vector3.Zero;
        fallHeight = initialHeight;
        fallSpeed = initialHeight / fallTime;
    }

    protected void Begin()
    {
        Falling?.On = true;
        Show(warningParticle, true);
    }

    protected void Fall()
    {
        fallHeight -= fallSpeed * Time.Step;
        if (Falling is not { } thing) return;
        thing.Position = FallPlace;
        if (whooshHasPlayed || fallHeight >= whooshHeight) return;
        whooshHasPlayed = true;
        Whoosh(thing);
    }

    protected virtual void SmashLanding() => StrikeAround(Falling?.Position ?? Position);

    protected void Land()
    {
        crater?.On = true;
        Show(warningParticle, false);
        SmashLanding();
    }
}
