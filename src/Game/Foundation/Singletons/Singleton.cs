namespace Trovano;

/// <summary>A manager that is an object of the scene and is reached through its class.</summary>
public abstract class Singleton<T> : Component where T : Component
{
    static readonly PerGame<T?> instance = new(static () => null);

    /// <summary>The manager of the scene. If there is none this is null and an error is logged: use <see cref="Existing"/> where that may happen.</summary>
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

    /// <summary>The manager of the scene, or null without an error if there is none.</summary>
    public static T? Existing => instance.Value.Live ?? (instance.Value = SceneSearch.First<T>());

    /// <summary>True if the manager was already found and still lives. This never searches for it.</summary>
    public static bool InstanceExists() => instance.Value.Alive;

    public override void OnDestroy() => instance.Value = null;
}
