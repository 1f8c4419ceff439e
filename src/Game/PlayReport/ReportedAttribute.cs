using System.Reflection;

namespace Trovano;

/// <summary>
/// Adds a static property to the play report, under its own name and with its value at the end of the game. It has to be a number or a <see
/// cref="Tally"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
sealed class ReportedAttribute : Attribute
{
    public static IEnumerable<(string Name, object Value)> Figures() =>
        from type in typeof(ReportedAttribute).Assembly.GetTypes()
        from property in type.GetProperties(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where property.IsDefined(typeof(ReportedAttribute))
        orderby property.Name
        select (property.Name, property.GetValue(null)!);
}
