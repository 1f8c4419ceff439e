namespace Engine;

public sealed partial class Particles
{
    /// <summary>The most particles that one effect can have. Nobody could tell more apart.</summary>
    const int Most = 1000;

    static readonly PerGame<Dice> dice = new(static () => new(99));

    Particle[] flying = [];
    int count;
    float clock, since, due;
    bool left;
    Vector3 last, drift;

    public int Count => count;

    internal ReadOnlySpan<Particle> Flying => flying.AsSpan(0, count);

    void Forget()
    {
        count = 0;
        ParticleRoom.Give(flying);
        flying = [];
    }

    /// <summary>How many particles to make room for, if the object runs as fast as the head of the herd.</summary>
    int Expected
    {
        get
        {
            const float metresASecond = 45;
            float longest = Lifetime * (1 + style.LifetimeVaries);
            return Math.Clamp(style.Burst + (int)((Rate + style.PerMetre * metresASecond) * longest), 16, Most);
        }
    }

    void MakeRoom()
    {
        var larger = ParticleRoom.Take(Math.Max(Expected, count * 2));
        Flying.CopyTo(larger);
        ParticleRoom.Give(flying);
        flying = larger;
    }

    void Begin()
    {
        (since, due, last, drift) = (0, 0, Object.Position, default);
        Emit(style.Burst);
    }

    internal override void OnAnimate() => Advance(RealTime ? Time.RealStep : Time.Step);

    void Pass(float seconds)
    {
        if (seconds <= 0) return;
        clock += seconds;
        for (int i = count - 1; i >= 0; i--)
            if (clock - flying[i].Born >= flying[i].Lifetime) flying[i] = flying[--count];
        // The clock starts anew whenever no particle flies, because floats are most precise near zero.
        if (count == 0) clock = 0;
        if (IsPlaying) Bear(seconds);
        else if (count == 0) Forget();
    }

    void Bear(float seconds)
    {
        var place = Object.Position;
        float coming = Rate * seconds + style.PerMetre * Vector3.Distance(place, last);
        drift = (place - last) / seconds;
        last = place;
        due += coming;
        int fresh = (int)due;
        due -= fresh;
        for (int i = 0; i < fresh; i++) Add(age: seconds * (due + i) / coming);

        since += seconds;
        if (since < Duration) return;
        since = 0;
        if (style.Loops) Emit(style.Burst);
        else IsPlaying = false;
    }

    void Add(float age)
    {
        if (count == Most) return;
        if (count == flying.Length) MakeRoom();
        var dice = Particles.dice.Value;
        var room = new Vector3(dice.Range(-1f, 1f), dice.Range(-1f, 1f), dice.Range(-1f, 1f));
        if (style.Steps) (left, room.X) = (!left, left ? -1 : 1);
        var start = room * style.Room;
        var speed = Spread(dice) * Speed * (1 + dice.Range(-1f, 1f) * style.SpeedVaries);
        var turn = style.Lies || style.Aims ? Quaternion.Identity : AnyTurn(dice);
        if (!style.Follows)
        {
            var matrix = Object.World;
            // The particle starts where the object was at the moment of its birth. Otherwise prints would lie in heaps when frames are long.
            start = Vector3.Transform(start, matrix) - drift * age;
            speed = Vector3.TransformNormal(speed, matrix) + drift * style.Carried;
            if (style.Lies) turn = Object.Rotation;
        }
        flying[count++] = new()
        {
            Start = start,
            Speed = speed,
            Born = clock - age,
            Lifetime = Lifetime * (1 + dice.Range(-1f, 1f) * style.LifetimeVaries),
            Size = style.Size * (1 + dice.Range(-1f, 1f) * style.SizeVaries),
            Chance = dice.Value,
            Turn = turn,
            Colour = dice.Pick(style.Colours) * Colour,
        };
    }

    // A puff is flatter than it is wide, so it is only turned about the vertical.
    Quaternion AnyTurn(Dice dice)
    {
        float yaw = dice.Value * MathF.Tau, pitch = style.Shape == ParticleShape.Puff ? 0 : dice.Value * MathF.Tau;
        return Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0);
    }

    // All directions within the spread are equally likely.
    Vector3 Spread(Dice dice)
    {
        float height = dice.Range(MathF.Cos(style.SpreadDegrees * Angles.ToRadians), 1), wide = MathF.Sqrt(1 - height * height);
        var (sine, cosine) = MathF.SinCos(dice.Value * MathF.Tau);
        var way = Vector3.Normalize(style.Way);
        var side = Vector3.Normalize(Vector3.Cross(way, MathF.Abs(way.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        return way * height + (side * cosine + Vector3.Cross(way, side) * sine) * wide;
    }
}
