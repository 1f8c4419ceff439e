using System.Reflection;
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Calls the method that answers an action of the game's server. Its parameters are read from the request's data by their names. If a value is
/// missing or has the wrong type, the request is refused before the method is called.
/// </summary>
static class ActionCall
{
    /// <summary>The longest text and the longest list that a request may contain.</summary>
    const int LongestText = 200, LongestList = 100;

    static readonly Type[] carried = [typeof(ServerRequest), typeof(int), typeof(double), typeof(string), typeof(int[])];

    public static Func<ServerRequest, object?> Of(MethodInfo method, object? feature)
    {
        var wanted = method.GetParameters();
        if (Array.Find(wanted, static value => !carried.Contains(value.ParameterType)) is { } stranger)
            throw new NotSupportedException(
                $"{method.DeclaringType?.Name}.{method.Name}: no request carries a {stranger.ParameterType.Name} like \"{stranger.Name}\"");
        return request =>
        {
            object[] given = [.. wanted.Select(value => value.ParameterType == typeof(ServerRequest) ? request : Take(request.Data, value))];
            return method.Invoke(feature, BindingFlags.DoNotWrapExceptions, null, given, null);
        };
    }

    /// <summary>Reads a parameter. If it has a default value it may be missing, but it may not have the wrong type.</summary>
    static object Take(JsonObject data, ParameterInfo wanted) =>
        wanted.HasDefaultValue && !data.ContainsKey(wanted.Name!) ? wanted.DefaultValue!
        : Read(data[wanted.Name!], wanted.ParameterType)
        ?? throw new ServerRefusal(GameServer.Failed, $"\"{wanted.Name}\" is missing, or no {wanted.ParameterType.Name}");

    static object? Read(JsonNode? value, Type kind) => value switch
    {
        JsonValue number when kind == typeof(int) && number.TryGetValue(out int read) => read,
        JsonValue number when kind == typeof(double) && number.TryGetValue(out double read) => read,
        JsonValue text when kind == typeof(string) && text.TryGetValue(out string? read) && read.Length <= LongestText => read,
        JsonArray list when kind == typeof(int[]) && list.Count <= LongestList
            && list.Select(static each => Read(each, typeof(int))).ToArray() is var all && !all.Contains(null) => all.Cast<int>().ToArray(),
        _ => null,
    };
}
