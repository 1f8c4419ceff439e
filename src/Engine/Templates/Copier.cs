using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>
/// Copies an object with everything below it. References to other parts of the template become references to their copies, and references to
/// anything outside stay. Lists and the contents of readonly fields are copied too, because they belong to the component. Everything else is
/// shared.
/// </summary>
static class Copier
{
    static readonly Dictionary<Type, FieldInfo[]> plans = [];
    static readonly List<Node> originals = [];

    public static GameObject Copy(GameObject template)
    {
        int from = originals.Count;
        try
        {
            Gather(template);
            for (int i = from; i < originals.Count; i++)
                if (originals[i] is Component component) Mend(component.Twin!, component);
            return (GameObject)template.Twin!;
        }
        finally
        {
            for (int i = from; i < originals.Count; i++) originals[i].Twin = null;
            originals.RemoveRange(from, originals.Count - from);
        }
    }

    static GameObject Gather(GameObject source)
    {
        var copy = (GameObject)source.CloneShallow();
        source.Twin = copy;
        originals.Add(source);
        copy.components = Array.FindAll(source.components, static component => !component.Gone);
        foreach (ref var component in copy.components.AsSpan())
        {
            originals.Add(component);
            var twin = (Component)component.CloneShallow();
            twin.Object = copy;
            component.Twin = twin;
            component = twin;
        }
        foreach (var child in source.Children) copy.Add(Gather(child));
        return copy;
    }

    static void Mend(object copy, object source)
    {
        foreach (var field in Plan(source.GetType()))
            if (field.GetValue(source) is { } value) field.SetValue(copy, Led(value, field));
    }

    static object? Led(object value, FieldInfo field)
    {
        switch (value)
        {
            case Node node:
                return node.Twin ?? node;
            case ICopied copied:
                return copied.CopyFor(static n => n.Twin ?? n);
            case Array { Length: 0 }:
                return value;
            case Array array:
                var to = (Array)array.Clone();
                if (to is object?[] items)
                    for (int i = 0; i < items.Length; i++) items[i] = Item(items[i]);
                return to;
            case Delegate call when call.Target is null || IsStateless(call.Target):
                return call;
            case Delegate:
                throw new InvalidOperationException(
                    $"{field.DeclaringType!.Name}.{field.Name} holds a method that belongs to the template: its copies would call into it. Set it in OnCreate, or use a ClickList");
            case IList list:
                var copies = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list) copies.Add(Item(item));
                return copies;
            case IDictionary dictionary:
                var entries = (IDictionary)Activator.CreateInstance(value.GetType())!;
                foreach (DictionaryEntry entry in dictionary)
                    entries.Add(entry.Key is Node k ? k.Twin ?? k : entry.Key, entry.Value is Node v ? v.Twin ?? v : entry.Value);
                return entries;
            case IEnumerable when value.GetType().Namespace == "System.Collections.Generic":
                return Activator.CreateInstance(value.GetType(), value);
            default:
                if (!field.IsInitOnly) return value;
                object own = Clone(value);
                Mend(own, value);
                return own;
        }
    }

    static object? Item(object? item) => item switch
    {
        Node node => node.Twin ?? node,
        ICopied copied => copied.CopyFor(static n => n.Twin ?? n),
        _ => item,
    };

    // The compiler attaches lambdas that capture nothing to an object without fields.
    internal static bool IsStateless(object target) =>
        target.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Length == 0;

    static readonly Func<object, object> Clone =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    /// <summary>The fields of a type that would still refer to the template after a shallow copy. They are searched once for each type.</summary>
    static FieldInfo[] Plan(Type type)
    {
        if (plans.TryGetValue(type, out var plan)) return plan;
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var fields = new List<FieldInfo>();
        for (var t = type; t is not null && t != typeof(object) && t != typeof(Node) && t != typeof(Component); t = t.BaseType)
            fields.AddRange(t.GetFields(own).Where(NeedsCare));
        return plans[type] = [.. fields];
    }

    static bool NeedsCare(FieldInfo field)
    {
        var type = field.FieldType;
        if (type.IsValueType || type.IsPointer || type == typeof(string) || type == typeof(Type)) return false;
        bool collects = typeof(IEnumerable).IsAssignableFrom(type) || typeof(Delegate).IsAssignableFrom(type);
        bool holdsNode = typeof(Node).IsAssignableFrom(type) || type.IsInterface || type == typeof(object);
        return collects || holdsNode || typeof(ICopied).IsAssignableFrom(type) || field.IsInitOnly && !typeof(IShared).IsAssignableFrom(type);
    }
}

/// <summary>For classes that hold nodes in a way of their own. They copy themselves when a template is copied.</summary>
public interface ICopied
{
    object CopyFor(Func<Node, Node> led);
}

/// <summary>Marks what all copies of a template share, even if it is in a readonly field: meshes, pictures, sounds, records of the content.</summary>
public interface IShared;
