namespace Trovano;

/// <summary>
/// A whole herd can be new, and its marks must not hide the track. So a mark comes up only when its animal is within a few
/// jumps, hardly grows as it comes nearer, and leaves the word to one of them all.
/// </summary>
[Order(96)]
public sealed class CalmMark : Component
{
    /// <summary>Metres ahead of what the camera looks at.</summary>
    const float ComesUpAt = 66, StandsAt = 54, SpeaksFrom = 42;

    /// <summary>Metres from the camera at which it has the size of its template.</summary>
    const float TrueSizeAt = 26;

    const float WordSeconds = 0.15f;

    static readonly PerGame<CalmMark?> speaker = new(static () => null);

    NewAnimalIndicator mark = null!;
    float spoken;

    public GameObject Pin = null!, Word = null!;

    bool MaySpeak => Object.Shown && mark.posDif > mark.fadeStart && mark.posDif < SpeaksFrom;

    public override void OnCreate() => mark = Get<NewAnimalIndicator>()!;
    public override void OnEnable() => spoken = 0;

    public override void OnAfterUpdate()
    {
        float distance = Camera.Main is { } eye ? Vector3.Distance(eye.Position, Position) : TrueSizeAt;
        Pin.LocalScale = new(Helper2D.Map01(mark.posDif, StandsAt, ComesUpAt, 1, 0) * MathF.Sqrt(distance / TrueSizeAt));

        if (MaySpeak && speaker.Value is not { Alive: true, MaySpeak: true }) speaker.Value = this;
        // A match is rare, and its colour alone would not tell what it is.
        bool speaks = speaker.Value == this || mark.targetAnimal is { isBreedingMatch: true };
        spoken = Math.Clamp(spoken + (speaks ? Time.Step : -Time.Step) / WordSeconds, 0, 1);
        Word.On = spoken > 0;
        Word.LocalScale = new(spoken);
    }
}
