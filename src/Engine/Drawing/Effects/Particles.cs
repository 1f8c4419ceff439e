namespace Engine;

/// <summary>
/// Lets particles of one style fly. Playing, stopping and the like also reach the particles on its children. Those that
/// fly stay behind in the world when the object moves on.
/// </summary>
[Order(20)]
public sealed partial class Particles : Component
{
    ParticleStyle style = new();

    /// <summary>Setting it takes the style's numbers over; they can be changed for this one afterwards.</summary>
    public ParticleStyle Style
    {
        get => style;
        set
        {
            style = value;
            (Rate, Speed, Duration, Lifetime) = (style.Rate, style.Speed, style.Duration, style.Lifetime);
        }
    }

    /// <summary>Multiplies the style's colours, for what is born from now on.</summary>
    public Colour Colour = Colour.White;

    /// <summary>New ones in a second.</summary>
    public float Rate;

    /// <summary>Of new ones, in metres a second.</summary>
    public float Speed = 1;

    /// <summary>How fast it plays: 1 is the usual pace.</summary>
    public float SimulationSpeed = 1;

    public float Duration { get; private set; } = 1;

    /// <summary>Of new ones, in seconds.</summary>
    public float Lifetime = 1;

    /// <summary>Begins by itself whenever the object is shown.</summary>
    public bool PlaysWhenShown = true;

    /// <summary>Goes on while game time stands still.</summary>
    public bool RealTime;

    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }

    public override void OnCreate()
    {
        // Those that fly for the one it was copied from are not its own.
        (flying, count) = ([], 0);
        ParticleRoom.Expect(Expected);
    }

    public override void OnEnable()
    {
        if (PlaysWhenShown) Start();
    }

    public override void OnDisable()
    {
        IsPlaying = false;
        Forget();
    }

    public void Play() => Tell(static p => p.Start());

    /// <summary>No new ones come; those that fly go on to their end.</summary>
    public void Stop() => Tell(static p => p.IsPlaying = false);

    public void Pause() => Tell(static p => p.IsPaused = true);
    public void Clear() => Tell(static p => p.Forget());

    public void Restart() => Tell(static p =>
    {
        p.Forget();
        p.IsPlaying = false;
        p.Start();
    });

    /// <summary>At once, whether it plays or not.</summary>
    public void Emit(int count)
    {
        for (int i = 0; i < count; i++) Add(age: 0);
    }

    /// <summary>Lets time pass for it, also while game time stands still.</summary>
    public void Advance(float seconds)
    {
        if (!IsPaused) Pass(seconds * SimulationSpeed);
    }

    void Start()
    {
        IsPaused = false;
        if (IsPlaying) return;
        IsPlaying = true;
        Begin();
    }

    static readonly List<Particles> told = [];

    void Tell(Action<Particles> what)
    {
        int from = told.Count;
        Object.GetAll(told, hidden: true);
        for (int i = from; i < told.Count; i++) what(told[i]);
        told.RemoveRange(from, told.Count - from);
    }
}
