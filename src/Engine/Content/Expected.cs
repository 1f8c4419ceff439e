using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>How a type is written in a content file, for error messages.</summary>
static class Expected
{
    static readonly Type[] numbers = [typeof(int), typeof(byte), typeof(long), typeof(float), typeof(double)];

    static readonly Dictionary<Type, string> plain = new()
    {
        [typeof(string)] = "\"a text\"",
        [typeof(bool)] = "true",
        [typeof(Vector2)] = "\"1 2\"",
        [typeof(Vector3)] = "\"1 2 3\"",
        [typeof(Colour)] = "\"#e8ab7a\"",
        [typeof(DateTime)] = "\"2026-12-31\"",
        [typeof(ContentPart)] = "{ \"name\": … }",
    };

    /// <summary>A correct example for the type.</summary>
    public static string Example(Type type)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner) return Example(inner);
        if (numbers.Contains(type)) return "1";
        if (plain.TryGetValue(type, out string? example)) return example;
        if (type.IsEnum) return $"\"{Enum.GetNames(type)[0]}\"";
        if (EntryOf(type) is { } entry) return type.GenericTypeArguments.Length == 2 ? $"{{ \"name\": {Example(entry)} }}" : $"[{Example(entry)}]";
        if (ParserOf(type)?.GetCustomAttribute<ExampleAttribute>() is { } written) return $"\"{written.Text}\"";
        return $"{{ \"{RecordPlan.Of(type).FirstName}\": … }}";
    }

    /// <summary>Whether the type is a number or a list of numbers.</summary>
    public static bool HoldsNumbers(Type type) =>
        (Nullable.GetUnderlyingType(type) ?? EntryOf(type)) is { } inner ? HoldsNumbers(inner) : numbers.Contains(type);

    /// <summary>The method that reads the type from one short text. Null if the type is not written like that.</summary>
    public static MethodInfo? ParserOf(Type type) =>
        type.GetMethod("Parse", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic, [typeof(string)]);

    static Type? EntryOf(Type type) => type.GetElementType() ?? (type.IsAssignableTo(typeof(IEnumerable)) ? type.GenericTypeArguments.LastOrDefault() : null);
}
