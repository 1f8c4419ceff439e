using System.Globalization;
using System.Reflection;

namespace Trovano;

/// <summary>
/// One line of the console, as its declaration says: a method is a button, a value that can be set is a switch, a number, a text or a
/// choice, and any other value is only shown.
/// </summary>
sealed class Option
{
    readonly MemberInfo member;

    Option(string category, MemberInfo member)
    {
        (Category, this.member) = (category, member);
        (Kind, CanSet) = member switch
        {
            PropertyInfo value => (value.PropertyType, value.CanWrite),
            FieldInfo value => (value.FieldType, !value.IsInitOnly),
            _ => (typeof(void), false),
        };
    }

    /// <summary>The values that the game reads, and what the classes of this program offer, category by category.</summary>
    public static IReadOnlyList<Option> All { get; } =
    [
        .. Stored().Concat(Offered()).GroupBy(static option => option.Category).OrderBy(static group => group.Key, StringComparer.Ordinal).SelectMany(static group => group),
    ];

    public string Category { get; }
    public string Name => member.Name;
    public Type Kind { get; }
    public bool CanSet { get; }
    public bool IsAction => Kind == typeof(void);
    public BetweenAttribute? Range => member.GetCustomAttribute<BetweenAttribute>();

    public string Text => Convert.ToString(Value, CultureInfo.InvariantCulture) ?? "";

    public object? Value
    {
        get => member is FieldInfo stored ? stored.GetValue(Home) : ((PropertyInfo)member).GetValue(Home);
        set
        {
            if (member is FieldInfo stored) stored.SetValue(Home, value);
            else ((PropertyInfo)member).SetValue(Home, value);
        }
    }

    /// <summary>False for a text that says no value of this kind.</summary>
    public bool Take(string text)
    {
        try
        {
            Value = Kind.IsEnum ? Enum.Parse(Kind, text, ignoreCase: true) : Convert.ChangeType(text, Kind, CultureInfo.InvariantCulture);
            return true;
        }
        catch (Exception error) when (error is FormatException or ArgumentException or OverflowException) { return false; }
    }

    /// <summary>A mistake in one option must not end the game in which it is tried.</summary>
    public void Do()
    {
        try { ((MethodInfo)member).Invoke(null, null); }
        catch (TargetInvocationException error) { Log.Error($"the option {Name}", error.InnerException); }
    }

    object? Home => member.DeclaringType == typeof(CheatOptions) ? CheatOptions.Current : null;

    static IEnumerable<Option> Stored() =>
        from member in typeof(CheatOptions).GetMembers(BindingFlags.Instance | BindingFlags.Public)
        let mark = member.GetCustomAttribute<OptionAttribute>()
        where mark is not null
        select new Option(mark.Category, member);

    static IEnumerable<Option> Offered() =>
        from type in typeof(Option).Assembly.GetTypes()
        let mark = type.GetCustomAttribute<OptionAttribute>()
        where mark is not null
        from member in type.GetMembers(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)
        where member is PropertyInfo or MethodInfo { IsSpecialName: false }
        select new Option(mark.Category, member);
}
