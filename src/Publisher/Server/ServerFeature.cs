namespace Publisher;

/// <summary>
/// What the game's server does for one feature. To add a feature, write a class that derives from this one: it is found by itself. It gets its
/// records when it is constructed, and has a method for each action. Besides the request, the parameters of the method are values that the game
/// sends, found by name.
/// <code>
/// sealed class Clans(GameServer server) : ServerFeature
/// {
///     readonly Kept&lt;ClanBook&gt; book = server.Keep&lt;ClanBook&gt;("clans");
///
///     [Action("createClan")]
///     object Create(ServerRequest request, string clanName) => new { ClanId = … };
/// }
/// </code>
/// To find out who sent the request, call <c>new PlayerBook(server).Of(request)</c>. It refuses strangers and other people's devices.
/// </summary>
public abstract class ServerFeature;

/// <summary>Marks the method that answers an action of this name. Whatever object it returns is the data of the reply.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ActionAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>Refuses a request, with a code above 0 and a reason that the player may read. It can be thrown or, if refusing is normal, returned.</summary>
public sealed class ServerRefusal(int code, string reason) : Exception(reason)
{
    public int Code => code;
}
