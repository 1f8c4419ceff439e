namespace Trovano;

/// <summary>A manager that is created when it is first asked for, in any scene, and that stays when scenes change.</summary>
public abstract class OstrixSingleton<T> : Component where T : OstrixSingleton<T>, new()
{
    static readonly PerGame<T?> instance = new(static () => null);

    public static T Instance => instance.Value ?? FindOnly() ?? Create();

    /// <summary>The first component found becomes the manager. All others are removed, but their objects stay.</summary>
    static T? FindOnly()
    {
        var found = Scene.Root.All<T>();
        for (int i = 1; i < found.Count; i++) found[i].Destroy();
        return instance.Value = found.FirstOrDefault();
    }

    static T Create()
    {
        var home = new GameObject($"Ostrix_{typeof(T).FullName}_Singleton");
        instance.Value = home.Add<T>();
        Scene.Add(home);
        return instance.Value;
    }

    /// <summary>Makes this the manager, or removes its whole object if there is one already.</summary>
    public override void OnCreate()
    {
        if (instance.Value.Live is { } other && other != this)
        {
            Object.Destroy();
            return;
        }
        instance.Value = (T)this;
        Object.SetParent(null);
        Object.SurvivesLoads = true;
    }

    public override void OnDestroy()
    {
        if (instance.Value == this) instance.Value = null;
    }

    public sealed override void OnQuit() => Object.DestroyNow();
}
