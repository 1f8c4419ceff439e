using System.Reflection;

namespace Trovano;

/// <summary>
/// The numbers and switches that a component was created with. A run changes many of them, often in the middle of a charge or a landing
/// that never ends. An animal that comes out of the pool gets all of them back.
/// </summary>
sealed class TemplateValues : IShared
{
    static readonly Func<Type, FieldInfo[]> fields = Memo.Of(static (Type type) => Fields(type).ToArray());

    static readonly PerGame<Dictionary<Type, TemplateValues>> latest = new(static () => []);

    readonly FieldInfo[] changing;
    readonly object?[] values;

    TemplateValues(Component made)
    {
        changing = fields(made.GetType());
        values = Array.ConvertAll(changing, field => field.GetValue(made));
    }

    /// <summary>A pool is filled with equal animals, one after the other. They share one object.</summary>
    public static TemplateValues Of(Component made)
    {
        var own = new TemplateValues(made);
        if (latest.Value.TryGetValue(made.GetType(), out var known) && known.values.SequenceEqual(own.values)) return known;
        return latest.Value[made.GetType()] = own;
    }

    public void Restore(Component used)
    {
        for (int i = 0; i < changing.Length; i++) changing[i].SetValue(used, values[i]);
    }

    static IEnumerable<FieldInfo> Fields(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (; type != typeof(Component); type = type.BaseType!)
            foreach (var field in type.GetFields(own))
                if (field.FieldType.IsValueType && !field.IsInitOnly) yield return field;
    }
}
