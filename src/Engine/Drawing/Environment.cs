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

    /// <summary>Setting it changes the light at once.</summary>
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
    internal static LightMix For(Camera camera)
    {
        if (camera.Light is { } own) return new(own, own, Share: 1, ShadowReach: 0);
        var now = state.Value;
        float share = now.Seconds > 0 ? Math.Clamp((float)(Time.Now - now.Began) / now.Seconds, 0, 1) : 1;
        return new(now.From, now.To, share, now.ShadowReach);
    }
}

readonly record struct LightMix(Lighting From, Lighting To, float Share, float ShadowReach);
