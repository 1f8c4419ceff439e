using System.Reflection;

namespace Trovano;

/// <summary>A static property that the report of a play tells, under its name, as it is when the game ends. A number, or a <see cref="Tally"/>.</summary>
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
