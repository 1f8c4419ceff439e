using System.Reflection;

namespace Engine;

/// <summary>
/// All running components of one type, and which hooks that type has. Calling all components of a type one after another is four times faster than
/// calling a mixed list, and the order is the same in every frame.
/// </summary>
sealed class Kind
{
    static readonly Dictionary<Type, Kind> byType = [];
    static Kind[] order = [];

    readonly Type type;
    readonly int place;
    readonly bool physics, update, animate, afterUpdate;
    internal readonly bool Triggers;
    Component?[] list = new Component?[4];
    int count, begun;
    bool holes;

    Kind(Type type)
    {
        this.type = type;
        place = type.GetCustomAttribute<OrderAttribute>()?.Place ?? 0;
        physics = Has(nameof(Component.OnPhysicsStep));
        update = Has(nameof(Component.OnUpdate));
        animate = Has(nameof(Component.OnAnimate));
        afterUpdate = Has(nameof(Component.OnAfterUpdate));
        Triggers = Has(nameof(Component.OnTriggerEnter)) || Has(nameof(Component.OnTriggerStay)) || Has(nameof(Component.OnTriggerExit));
    }

    bool Has(string hook)
    {
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return type.GetMethod(hook, all)!.DeclaringType != typeof(Component);
    }

    public static Kind Of(Type type)
    {
        if (byType.TryGetValue(type, out var kind)) return kind;
        byType[type] = kind = new Kind(type);
        // A new array, because hooks may be running along the old one. Inserting is quicker than sorting hundreds of types again and again at the start.
        int next = Array.FindIndex(order, kind.GoesBefore);
        int place = next < 0 ? order.Length : next;
        order = [.. order.AsSpan(0, place), kind, .. order.AsSpan(place)];
        Version++;
        return kind;
    }

    bool GoesBefore(Kind other) => place != other.place ? place < other.place : string.CompareOrdinal(type.FullName, other.type.FullName) < 0;

    /// <summary>Grows with each new type, so that cached searches for a base type know when to search again.</summary>
    public static int Version { get; private set; }

    public static Kind[] Assignable(Type to) => [.. order.Where(k => to.IsAssignableFrom(k.type))];

    public ReadOnlySpan<Component?> Running => list.AsSpan(0, count);

    public void Add(Component component)
    {
        if (count == list.Length) Array.Resize(ref list, count * 2);
        component.Slot = count;
        list[count++] = component;
    }

    public void Remove(Component component)
    {
        list[component.Slot] = null;
        component.Slot = -1;
        holes = true;
    }

    /// <summary>
    /// Calls OnStart of all new components. Components that these create are started in the same round, so that none is drawn before it was
    /// started.
    /// </summary>
    public static void StartNew()
    {
        for (bool more = true; more;)
        {
            more = false;
            foreach (var kind in order)
                for (; kind.begun < kind.count; more = true) kind.list[kind.begun++]?.StartOnce();
        }
    }

    public static void PhysicsStep()
    {
        foreach (var kind in order)
            if (kind.physics) kind.Call(static c => c.OnPhysicsStep());
    }

    /// <summary>Calls a hook of every component that overrides a trigger hook.</summary>
    public static void CallTriggered(Action<Component> hook)
    {
        foreach (var kind in order)
            if (kind.Triggers) kind.Call(hook);
    }

    public static void Update()
    {
        foreach (var kind in order)
            if (kind.update) kind.Call(static c => c.OnUpdate());
    }

    public static void Animate()
    {
        foreach (var kind in order)
            if (kind.animate) kind.Call(static c => c.OnAnimate());
    }

    public static void AfterUpdate()
    {
        foreach (var kind in order)
            if (kind.afterUpdate) kind.Call(static c => c.OnAfterUpdate());
    }

    public static void Tell(Action<Component> hook)
    {
        foreach (var kind in order) kind.Call(hook);
    }

    void Call(Action<Component> hook)
    {
        for (int i = 0, n = begun; i < n;)
        {
            try
            {
                for (; i < n; i++)
                    if (list[i] is { } component) hook(component);
            }
            catch (Exception error)
            {
                Log.Error($"{type.Name} on {list[i]?.Object.ToString() ?? "a destroyed object"}", error);
                i++;
            }
        }
    }

    public static void CloseHoles()
    {
        foreach (var kind in order)
            if (kind.holes) kind.Close();
    }

    void Close()
    {
        int kept = 0, keptBegun = 0;
        for (int i = 0; i < count; i++)
        {
            if (list[i] is not { } component) continue;
            if (i < begun) keptBegun++;
            component.Slot = kept;
            list[kept++] = component;
        }
        Array.Clear(list, kept, count - kept);
        (count, begun, holes) = (kept, keptBegun, false);
    }
}
