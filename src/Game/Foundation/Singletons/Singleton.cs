namespace Trovano;

/// <summary>A manager that lives as an object of the scene, and that anybody reaches through its class.</summary>
public abstract class Singleton<T> : Component where T : Component
{
    static readonly PerGame<T?> instance = new(static () => null);

    /// <summary>
    /// Found on first use. None, with an error in the log, when the scene holds no such manager: who can live
    /// without it asks <see cref="InstanceExists"/> first.
    /// </summary>
    public static T Instance
    {
        get
        {
            if (instance.Value.Live is { } known) return known;
            instance.Value = SceneSearch.First<T>();
            if (instance.Value is null)
                Log.Error($"An instance of {typeof(T).FullName} is needed in the scene, but there is none.");
            return instance.Value!;
        }
    }

    /// <summary>For those who can live without it: none, and no error, when the scene holds no such manager.</summary>
    public static T? Existing => instance.Value.Live ?? (instance.Value = SceneSearch.First<T>());

    /// <summary>Whether one was found and still lives. Never searches.</summary>
    public static bool InstanceExists() => instance.Value.Alive;

    public override void OnDestroy() => instance.Value = null;
}
