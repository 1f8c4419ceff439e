namespace Publisher;

/// <summary>
/// What the game's server does for one feature. A new feature is a new class, found by itself: it takes its records in its
/// constructor, once, and answers each action with a method. What that takes besides the request are values that the game sends, by name.
/// <code>
/// sealed class Clans(GameServer server) : ServerFeature
/// {
///     readonly Kept&lt;ClanBook&gt; book = server.Keep&lt;ClanBook&gt;("clans");
///     [Action("createClan")] object Create(ServerRequest request, string clanName) => new { ClanId = … };
/// }
/// </code>
/// Who asks is <c>new PlayerBook(server).Of(request)</c>, which refuses strangers and other people's devices.
/// </summary>
public abstract class ServerFeature;

/// <summary>The name by which the game asks for this method. What it returns, any record, is the data of the reply.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ActionAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>Says no, with a code above 0 and a reason that the player may read. Thrown, or returned by who says no on most days.</summary>
public sealed class ServerRefusal(int code, string reason) : Exception(reason)
{
    public int Code => code;
}
