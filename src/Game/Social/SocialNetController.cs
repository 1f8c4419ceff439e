namespace Trovano;

/// <summary>What the requests about clans and friends have in common: they are sent in the player's name, and answered in one of three ways.</summary>
public abstract class SocialNetController : Component
{
    public static RequestDataBase CreateRequest(string action, object? data) => PVPNetController.CreateRequest(action, data);

    /// <summary>A request with data from alternating keys and values; null without an action.</summary>
    public static RequestDataBase? CreateRequestKV(string action, params object?[] keyValues) =>
        action == "" ? null : PVPNetController.CreateRequestKV(action, keyValues);

    /// <summary>Sends a request and passes on the whole reply, so that the caller can read its code.</summary>
    protected static void Ask(Action<ResponseDataBase>? callback, string action, params object?[] data) =>
        NetworkConnection.StartRequest(CreateRequestKV(action, data)!, callback);

    /// <summary>Sends a request and calls back with whether it has succeeded.</summary>
    protected static void Do(Action<bool>? callback, string action, params object?[] data) => Ask(reply => callback?.Invoke(reply.IsSuccess), action, data);

    /// <summary>Sends a request and calls back with the record in the reply; null if there is none that can be read.</summary>
    protected static void Read<T>(Action<T?>? callback, string action, params object?[] data) where T : class, new() =>
        NetworkConnection.StartRequest<T>(CreateRequestKV(action, data)!, callback, (_, _) => callback?.Invoke(null));

    /// <summary>Sends a request and calls back with the record in the reply. Without a readable one the callback is not called.</summary>
    protected static void ReadIfThere<T>(Action<T>? callback, string action, params object?[] data) where T : class, new() =>
        NetworkConnection.StartRequest(CreateRequestKV(action, data)!, callback, null);
}
