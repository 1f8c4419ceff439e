/*
 * Looks members up by reflection, from the target's own type up through its base types. Call
 * passes each component to CallOn, which remembers the methods that Find returns, while Write and
 * Read search anew each time.
 */
using System.Reflection;

namespace Engine;

/// <summary>Calls methods and sets fields by name, private ones too. Clip events, tweens of any value and saved settings need it.</summary>
public static class ByName
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    sealed record Method(MethodInvoker Invoker, bool TakesValue);

    /// <summary>
    /// Null is kept too, so a name that a type lacks is searched for only once.
    /// </summary>
    static readonly Dictionary<(Type, string), Method?> methods = [];

    /// <summary>Calls the method on every component of the object that has it.</summary>
    public static bool Call(GameObject on, string method, object? value = null)
    {
        bool found = false;
        for (int i = 0; i < on.components.Length; i++)
            if (on.components[i] is { Gone: false } component) found |= CallOn(component, method, value);
        return found;
    }

    public static bool CallOn(object target, string method, object? value = null)
    {
        var key = (target.GetType(), method);
        if (!methods.TryGetValue(key, out var known)) methods[key] = known = Find(target.GetType(), method);
        if (known is null) return false;
        try
        {
            // A method without a parameter is called all the same, and the value is dropped.
            if (known.TakesValue) known.Invoker.Invoke(target, value);
            else known.Invoker.Invoke(target);
        }
        catch (Exception error)
        {
            Log.Error($"{method} of {target.GetType().Name}", error);
        }
        // True means that the method was found, even if it threw.
        return true;
    }

    public static bool Write(object target, string field, object? value)
    {
        // Reflection does not return a base type's private members for a derived type, so each
        // base is asked in turn. A value of the wrong type throws to the caller here, unlike in
        // CallOn.
        for (var type = target.GetType(); type is not null; type = type.BaseType)
        {
            if (type.GetField(field, All) is { } found) { found.SetValue(target, value); return true; }
            if (type.GetProperty(field, All) is { CanWrite: true } property) { property.SetValue(target, value); return true; }
        }
        return false;
    }

    public static object? Read(object target, string field)
    {
        for (var type = target.GetType(); type is not null; type = type.BaseType)
        {
            if (type.GetField(field, All) is { } found) return found.GetValue(target);
            if (type.GetProperty(field, All) is { CanRead: true } property) return property.GetValue(target);
        }
        // Null can also mean that the member was found and holds null.
        return null;
    }

    static Method? Find(Type? type, string name)
    {
        // Taking one type at a time lets the most derived match win. Methods with two or more
        // parameters are passed over.
        for (; type is not null; type = type.BaseType)
            foreach (var method in type.GetMethods(All | BindingFlags.DeclaredOnly))
                if (method.Name == name && method.GetParameters().Length is <= 1 and var values) return new(MethodInvoker.Create(method), values == 1);
        return null;
    }
}
