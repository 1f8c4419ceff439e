namespace Engine;

/// <summary>The light that the world is drawn in at the moment.</summary>
public static class Environment
{
    sealed class State
    {
        public Lighting From = new(), To = new();
        public double Began;
        public float Seconds, ShadowReach = 160;
    }

    static readonly PerGame<State> state = new(static () => new());
    static readonly State apart = new() { ShadowReach = 0 };

    /// <summary>Set, it takes over at once.</summary>
    public static Lighting Current
    {
        get => state.Value.To;
        set => Blend(value, 0);
    }

    /// <summary>How far from the camera things throw shadows; 0 switches them off.</summary>
    public static float ShadowReach { get => state.Value.ShadowReach; set => state.Value.ShadowReach = value; }

    /// <summary>Turns into another light, in game time.</summary>
    public static void Blend(Lighting to, float seconds)
    {
        var now = state.Value;
        (now.From, now.To, now.Began, now.Seconds) = (now.To, to, Time.Now, seconds);
    }

    /// <summary>A camera with a light of its own draws in that, while the light of the place goes on as it was.</summary>
    internal static void Draw(IPainter painter, Camera camera)
    {
        var outside = state.Value;
        if (camera.Light is { } light) (apart.From, apart.To, state.Value) = (light, light, apart);
        try { painter.Draw(camera); }
        finally { state.Value = outside; }
    }

    internal static LightMix Mix
    {
        get
        {
            var now = state.Value;
            float share = now.Seconds > 0 ? Math.Clamp((float)(Time.Now - now.Began) / now.Seconds, 0, 1) : 1;
            return new(now.From, now.To, share);
        }
    }
}

readonly record struct LightMix(Lighting From, Lighting To, float Share);
