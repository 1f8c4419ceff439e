namespace Engine;

/// <summary>A behaviour of an object. Override the hooks that you need; the others are never called.</summary>
public abstract partial class Component : Node
{
    bool enabled = true;
    bool created, started;

    internal bool Running;
    internal int Slot = -1;
    internal Kind? Kind;
    internal int Routines;

    public GameObject Object { get; internal set; } = null!;

    /// <summary>Whether the component is switched on. Its hooks run only while its object is shown too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            if (Object?.Shown == true) Refresh();
        }
    }

    public Vector3 Position { get => Object.Position; set => Object.Position = value; }
    public Vector3 LocalPosition { get => Object.LocalPosition; set => Object.LocalPosition = value; }

    public T? Get<T>() where T : class => Object.Get<T>();

    public virtual void OnCreate() { }
    public virtual void OnEnable() { }
    public virtual void OnStart() { }
    public virtual void OnPhysicsStep() { }
    public virtual void OnTriggerEnter(Collider other) { }
    public virtual void OnTriggerStay(Collider other) { }
    public virtual void OnTriggerExit(Collider other) { }
    public virtual void OnUpdate() { }
    public virtual void OnAfterUpdate() { }
    public virtual void OnDisable() { }
    public virtual void OnDestroy() { }
    public virtual void OnPause(bool paused) { }
    public virtual void OnFocus(bool focused) { }
    public virtual void OnQuit() { }

    /// <summary>For the engine's own components. Called after the routines and before OnAfterUpdate.</summary>
    internal virtual void OnAnimate() { }

    internal void CreateOnce()
    {
        if (created || Gone) return;
        created = true;
        Guard(static c => c.OnCreate());
    }

    internal void StartOnce()
    {
        if (started) return;
        started = true;
        Guard(static c => c.OnStart());
    }

    /// <summary>Starts or stops the hooks, depending on whether the component is switched on and its object shown.</summary>
    internal void Refresh()
    {
        bool run = Object.Shown && enabled && created && !Gone;
        if (run == Running) return;
        Running = run;
        if (run)
        {
            (Kind ??= Kind.Of(GetType())).Add(this);
            Guard(static c => c.OnEnable());
        }
        else
        {
            Kind!.Remove(this);
            if (Routines > 0) RoutineList.StopOf(this);
            Guard(static c => c.OnDisable());
        }
    }

    public void Destroy()
    {
        if (Gone) return;
        if (Object.InScene) Graveyard.Add(this);
        else DestroyNow();
    }

    public void DestroyNow()
    {
        if (Gone) return;
        Bury();
        Object.components = [.. Object.components.Where(other => other != this)];
    }

    internal void Bury()
    {
        if (Gone) return;
        enabled = false;
        if (Running) Refresh();
        Gone = true;
        if (created) Guard(static c => c.OnDestroy());
    }

    /// <summary>Calls a hook. An error ends only that hook, and the rest of the game runs on.</summary>
    void Guard(Action<Component> hook)
    {
        try { hook(this); }
        catch (Exception error) { Log.Error($"{GetType().Name} on {Object}", error); }
    }

    internal override Node CloneShallow()
    {
        var copy = (Component)base.CloneShallow();
        copy.created = copy.started = copy.Running = false;
        copy.Slot = -1;
        copy.Routines = 0;
        return copy;
    }
}
