using System.Collections;
using System.Reflection;

namespace Trovano;

public sealed partial class GenericSeasonalEventRuntimeOnlineSpecialEventData
{
    /// <summary>
    /// Fills what a record leaves out. An empty text says nothing, a no and a 0 do. Records inside are filled by the same rules, even if
    /// they are of another kind: they take what is called the same. Lists stay whole.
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
