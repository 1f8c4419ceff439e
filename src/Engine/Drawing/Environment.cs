namespace Engine;

/// <summary>The light that the world is drawn in at the moment.</summary>
public static class Environment
{
    static readonly PerGame<Lighting> current = new(static () => new());

    public static Lighting Current { get => current.Value; set => current.Value = value; }
}
