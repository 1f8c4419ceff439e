using System.Collections;
using System.Reflection;

namespace Trovano;

public sealed partial class GenericSeasonalEventRuntimeOnlineSpecialEventData
{
    /// <summary>
    /// Fills in what a record leaves out: nulls and empty texts, but not "false" or 0. Records inside it are filled by the same rules. They
    /// may be of another kind, and then take the values with the same names. Lists are never mixed.
    /// </summary>
    public static void ApplyDefaults(object baseObject, object defaultObject)
    {
        foreach (var property in baseObject.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance))
        {
            if (!property.CanRead || !property.CanWrite || defaultObject.GetType().GetProperty(property.Name) is not { CanRead: true } other) continue;
            object? told = property.GetValue(baseObject), usual = other.GetValue(defaultObject);
            if (IsAbsent(usual)) continue;
            if (IsAbsent(told)) property.SetValue(baseObject, usual);
            else if (told is not (string or IEnumerable or ValueType)) ApplyDefaults(told!, usual!);
        }
    }

    static bool IsAbsent(object? value) => value is null or "";
}
