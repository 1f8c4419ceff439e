namespace Engine;

/// <summary>
/// Lets particles of one style fly. Play, Stop and similar calls also reach the Particles components on child objects. Flying particles stay
/// behind when the object moves on, unless their style says that they follow.
/// </summary>
[Order(20)]
public sealed partial class Particles : Component
{
    ParticleStyle style = new();

    /// <summary>The style. Setting it copies its numbers, which can then be changed for this object alone.</summary>
    public ParticleStyle Style
    {
        get => style;
        set
        {
            style = value;
            (Rate, Speed, Duration, Lifetime) = (style.Rate, style.Speed, style.Duration, style.Lifetime);
        }
    }

    /// <summary>Multiplies the colours of particles that appear from now on.</summary>
    public Colour Colour = Colour.White;

    /// <summary>How many particles appear each second.</summary>
    public float Rate;

    /// <summary>The speed of new particles, in metres a second.</summary>
    public float Speed = 1;

    /// <summary>How fast the whole effect plays. 1 is normal.</summary>
    public float SimulationSpeed = 1;

    public float Duration { get; private set; } = 1;

    /// <summary>How long new particles last, in seconds.</summary>
    public float Lifetime = 1;

    /// <summary>Whether it begins to play whenever the object is shown.</summary>
    public bool PlaysWhenShown = true;

    /// <summary>Runs on real time, so it goes on while game time stands still.</summary>
    public bool RealTime;

    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }

    public override void OnCreate()
    {
        // A copied object begins without particles: those in the array belong to the original.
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

    /// <summary>Lets no new particles appear. Those that fly go on to their end.</summary>
    public void Stop() => Tell(static p => p.IsPlaying = false);

    public void Pause() => Tell(static p => p.IsPaused = true);
    public void Clear() => Tell(static p => p.Forget());

    public void Restart() => Tell(static p =>
    {
        p.Forget();
        p.IsPlaying = false;
        p.Start();
    });

    /// <summary>Adds this many particles at once, whether the effect plays or not.</summary>
    public void Emit(int count)
    {
        for (int i = 0; i < count; i++) Add(age: 0);
    }

    /// <summary>Lets time pass for this effect, even while game time stands still.</summary>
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
