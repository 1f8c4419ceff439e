namespace Trovano;

/// <summary>What the questions about clans and about friends have in common: they are asked in the player's name, and answered in one of three ways.</summary>
public abstract class SocialNetController : Component
{
    public static RequestDataBase CreateRequest(string action, object? data) => PVPNetController.CreateRequest(action, data);

    /// <summary>Keys and values in turn. None without an action.</summary>
    public static RequestDataBase? CreateRequestKV(string action, params object?[] keyValues) => action == "" ? null : PVPNetController.CreateRequestKV(action, keyValues);

    /// <summary>Whoever asks reads the code himself.</summary>
    protected static void Ask(Action<ResponseDataBase>? callback, string action, params object?[] data) => NetworkConnection.StartRequest(CreateRequestKV(action, data)!, callback);

    /// <summary>Yes or no.</summary>
    protected static void Do(Action<bool>? callback, string action, params object?[] data) => Ask(reply => callback?.Invoke(reply.IsSuccess), action, data);

    /// <summary>A record, or none if there was no answer that can be read.</summary>
    protected static void Read<T>(Action<T?>? callback, string action, params object?[] data) where T : class, new() =>
        NetworkConnection.StartRequest<T>(CreateRequestKV(action, data)!, callback, (_, _) => callback?.Invoke(null));

    /// <summary>A record; without one nobody is called, and all stays as it was.</summary>
    protected static void ReadIfThere<T>(Action<T>? callback, string action, params object?[] data) where T : class, new() =>
        NetworkConnection.StartRequest(CreateRequestKV(action, data)!, callback, null);
}
