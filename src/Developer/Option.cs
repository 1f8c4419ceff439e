using System.Globalization;
using System.Reflection;

namespace Trovano;

/// <summary>
/// One line of the console. Its kind follows from how it is declared: a method is a button, a value that can be set is a switch, a number, a
/// text or a choice, and any other value is only shown.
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

    /// <summary>All options, sorted by category: the values in the game's CheatOptions, and those that the classes of this program declare.</summary>
    public static IReadOnlyList<Option> All { get; } =
    [
        .. Stored().Concat(Offered()).GroupBy(static option => option.Category)
            .OrderBy(static group => group.Key, StringComparer.Ordinal).SelectMany(static group => group),
    ];

    public string Category { get; }
    public string Name => member.Name;
    public Type Kind { get; }
    public bool CanSet { get; }
    public bool IsAction => Kind == typeof(void);
    public bool IsNumber => Kind == typeof(int) || Kind == typeof(float);

    /// <summary>The names from which the value can be chosen. Empty for a number or a text.</summary>
    public string[] Choices =>
        Kind.IsEnum ? Enum.GetNames(Kind) : Kind == typeof(GenusName) ? [.. GenusName.All.Select(static genus => genus.Name)]
        : member.GetCustomAttribute<AmongAttribute>() is { } among ? [.. Listed(among.Names)] : [];

    IEnumerable<string> Listed(string names) =>
        (IEnumerable<string>)member.DeclaringType!.GetProperty(names, BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)!.GetValue(null)!;

    BetweenAttribute? Range => member.GetCustomAttribute<BetweenAttribute>();

    public string Text => Convert.ToString(Value, CultureInfo.InvariantCulture) ?? "";

    public object? Value
    {
        get => member is FieldInfo stored ? stored.GetValue(Home) : ((PropertyInfo)member).GetValue(Home);
        private set
        {
            if (member is FieldInfo stored) stored.SetValue(Home, value);
            else ((PropertyInfo)member).SetValue(Home, value);
        }
    }

    /// <summary>Sets the value from a text. Returns what is wrong with the text, or null if it was accepted. A number is kept in its range.</summary>
    public string? Take(string text)
    {
        try { Value = Parse(text); }
        catch (Exception error) when (error is FormatException or OverflowException) { return error.Message; }
        catch (TargetInvocationException error) { return Fail(error); }
        return null;
    }

    object Parse(string text)
    {
        if (Kind == typeof(GenusName)) return GenusName.Parse(text);
        if (Kind.IsEnum)
            return Enum.TryParse(Kind, text, ignoreCase: true, out object? choice) ? choice!
                : throw new FormatException($"no {Kind.Name} \"{text}\"{Nearest.Question(text, Choices)}");
        if (Choices is { Length: > 0 } choices && !choices.Contains(text)) throw new FormatException($"no {Name} \"{text}\"{Nearest.Question(text, choices)}");
        if (Range is { } range && double.TryParse(text, CultureInfo.InvariantCulture, out double number))
            text = range.Nearest(number).ToString(CultureInfo.InvariantCulture);
        object value = Convert.ChangeType(text, Kind, CultureInfo.InvariantCulture);
        return value is float.NaN or float.PositiveInfinity or float.NegativeInfinity ? throw new FormatException($"no number \"{text}\"") : value;
    }

    /// <summary>Goes to the next choice or number, or to the one before. Returns what went wrong, or null.</summary>
    public string? Step(int way)
    {
        if (Choices is { Length: > 0 } all) return Take(all[(Array.IndexOf(all, Text) + way + all.Length) % all.Length]);
        const double fine = 0.05;
        double number = Convert.ToDouble(Value, CultureInfo.InvariantCulture) + way * (Kind == typeof(int) ? 1 : fine);
        return Take(Math.Round(number, 2).ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Calls the method. An error in it must not end the game, so it is returned as text. Null if all went well.</summary>
    public string? Do()
    {
        try { ((MethodInfo)member).Invoke(null, null); }
        catch (TargetInvocationException error) { return Fail(error); }
        return null;
    }

    string Fail(TargetInvocationException error)
    {
        Log.Error($"the option {Name}", error.InnerException);
        return error.InnerException!.Message;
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
