namespace Engine;

public sealed partial class GameObject
{
    // There are tens of thousands of objects, and most have one or two components. So the array has no spare room.
    internal Component[] components = [];

    /// <summary>Adds a component. "setup" runs before OnCreate, which finds the values in place.</summary>
    public T Add<T>(Action<T>? setup = null) where T : Component, new()
    {
        var component = new T();
        setup?.Invoke(component);
        Attach(component);
        return component;
    }

    /// <summary>Adds a component whose type is known only at run time.</summary>
    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        Attach(component);
        return component;
    }

    void Attach(Component component)
    {
        component.Object = this;
        components = [.. components, component];
        if (!shown) return;
        component.CreateOnce();
        component.Refresh();
    }

    public T? Get<T>() where T : class
    {
        for (int i = 0; i < components.Length; i++)
            if (components[i] is T found && !components[i].Gone) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of this type on the object or below it, in reading order.</summary>
    public T? GetInChildren<T>(bool hidden = false) where T : class
    {
        if (!hidden && InScene && !shown) return null;
        if (Get<T>() is { } own) return own;
        for (var child = firstChild; child is not null; child = child.next)
            if ((hidden || child.on) && child.GetInChildren<T>(hidden) is { } found) return found;
        return null;
    }

    /// <summary>The nearest component of this type on the object or above it.</summary>
    public T? GetInParents<T>(bool hidden = false) where T : class
    {
        for (var o = this; o is not null; o = o.parent)
            if ((hidden || !o.InScene || o.shown) && o.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Adds all components of this type, on the object and below it, to a list, in reading order.</summary>
    public void GetAll<T>(List<T> into, bool hidden = false) where T : class
    {
        if (!hidden && !on) return;
        for (int i = 0; i < components.Length; i++)
            if (components[i] is T found && !components[i].Gone) into.Add(found);
        for (var child = firstChild; child is not null; child = child.next) child.GetAll(into, hidden);
    }

    public List<T> All<T>(bool hidden = false) where T : class
    {
        var found = new List<T>();
        GetAll(found, hidden);
        return found;
    }
}
