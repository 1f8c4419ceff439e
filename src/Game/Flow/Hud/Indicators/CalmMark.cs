namespace Trovano;

/// <summary>
/// Shows the mark above a new animal without hiding the track. A whole herd can be new, so a mark appears only when its animal is near
/// enough and few others are nearer. It hardly grows as it comes nearer, and only one of all marks shows its word.
/// </summary>
[Order(96)]
public sealed class CalmMark : Component
{
    /// <summary>Metres ahead of the point that the camera follows: where a mark appears, and where it may show its word.</summary>
    const float ComesUpAt = 42, SpeaksFrom = 34;

    /// <summary>Metres from the camera at which a mark has its normal size.</summary>
    const float TrueSizeAt = 26;

    /// <summary>How many marks are shown at a time, and how far apart they must be, in radians as seen from the camera.</summary>
    const int MostAtOnce = 3;
    const float Apart = 0.08f, ApartOnceUp = 0.06f;

    /// <summary>Metres above the animal's head.</summary>
    const float OverTheHead = 0.5f;

    const float PinSeconds = 0.2f, WordSeconds = 0.15f;

    static readonly PerGame<List<CalmMark>> all = new(static () => new(64));
    static readonly PerGame<CalmMark?> speaker = new(static () => null);

    NewAnimalIndicator mark = null!;
    Vector3 sight;
    bool stands;
    float risen, spoken;

    public GameObject Pin = null!, Word = null!;

    bool IsAhead => mark.posDif > mark.fadeStart;
    bool MaySpeak => Object.Shown && stands && IsAhead && mark.posDif < SpeaksFrom;

    public override void OnCreate() => mark = Get<NewAnimalIndicator>()!;

    public override void OnEnable()
    {
        (stands, risen, spoken) = (false, 0, 0);
        all.Value.Add(this);
    }

    public override void OnDisable() => all.Value.Remove(this);

    public override void OnAfterUpdate()
    {
        sight = Camera.Main is { } eye ? Pin.Position - eye.Position : new(0, 0, TrueSizeAt);
        // Animals for breeding are rare, and their colour alone would not explain them, so their mark always shows its word.
        bool isMatch = mark.targetAnimal is { isBreedingMatch: true };
        stands = mark.posDif < ComesUpAt && (isMatch || HasRoom());
        risen = Towards(stands, risen, PinSeconds);
        Pin.LocalScale = new(risen * MathF.Sqrt(sight.Length() / TrueSizeAt));
        Pin.Rect.AnchoredPosition = new(0, HeadAbove() / Object.LocalScale.Y);

        if (MaySpeak && speaker.Value is not { Alive: true, MaySpeak: true }) speaker.Value = this;
        spoken = Towards(isMatch || speaker.Value == this, spoken, WordSeconds);
        Word.On = spoken > 0;
        Word.LocalScale = new(spoken);
    }

    static float Towards(bool shown, float share, float seconds) => Math.Clamp(share + (shown ? Time.Step : -Time.Step) / seconds, 0, 1);

    /// <summary>How much higher than the saddle the mark must be so that it doesn't cover the animal's head.</summary>
    float HeadAbove() => mark.targetAnimal.Live?.skinnedMeshRenderer is { Mesh: { } mesh } body
        ? MathF.Max(0, body.Object.ToWorld(new(0, mesh.Bounds.Max.Y, 0)).Y + OverTheHead - Position.Y)
        : 0;

    bool HasRoom()
    {
        // A mark that is already shown may be nearer to others than a new one. Otherwise two animals side by side would make it blink.
        float apart = stands ? ApartOnceUp : Apart;
        int nearer = 0;
        foreach (var other in all.Value)
        {
            if (other == this || !other.stands || !other.IsAhead || other.mark.posDif > mark.posDif) continue;
            if (++nearer == MostAtOnce || Vector3.Distance(Vector3.Normalize(sight), Vector3.Normalize(other.sight)) < apart) return false;
        }
        return true;
    }
}
