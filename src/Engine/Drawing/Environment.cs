namespace Engine;

/// <summary>The light in which the world is drawn at the moment.</summary>
public static class Environment
{
    sealed class State
    {
        public Lighting From = new(), To = new();
        public double Began;
        public float Seconds, ShadowReach = 160;
    }

    static readonly PerGame<State> state = new(static () => new());

    /// <summary>The light of the place. Setting it changes the light at once.</summary>
    public static Lighting Current
    {
        get => state.Value.To;
        set => Blend(value, 0);
    }

    /// <summary>How far from the camera things cast shadows, in metres. 0 switches shadows off.</summary>
    public static float ShadowReach { get => state.Value.ShadowReach; set => state.Value.ShadowReach = value; }

    /// <summary>Changes gradually to another light, over this many seconds of game time.</summary>
    public static void Blend(Lighting to, float seconds)
    {
        var now = state.Value;
        (now.From, now.To, now.Began, now.Seconds) = (now.To, to, Time.Now, seconds);
    }

    /// <summary>The light for a camera. One with a light of its own uses that, without shadows.</summary>
    internal static LightMix For(Camera camera)
    {
        if (camera.Light is { } own) return new(own, own, Share: 1, ShadowReach: 0);
        var now = state.Value;
        float share = now.Seconds > 0 ? Math.Clamp((float)(Time.Now - now.Began) / now.Seconds, 0, 1) : 1;
        return new(now.From, now.To, share, now.ShadowReach);
    }
}

readonly record struct LightMix(Lighting From, Lighting To, float Share, float ShadowReach);
