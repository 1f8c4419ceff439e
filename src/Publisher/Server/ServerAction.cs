using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>One thing the game's server can do. A new action is a new class: the server finds it by itself.</summary>
public abstract class ServerAction
{
    /// <summary>As the game asks for it.</summary>
    public virtual string Name => "";

    /// <summary>For one that answers several questions.</summary>
    public virtual string[] Names => [Name];

    /// <summary>Answers with the data of the reply; a <see cref="ServerRefusal"/> becomes its error.</summary>
    public abstract JsonNode? Answer(ServerRequest request);
}

/// <summary>Says no, with a code above 0 and a reason that the player may read.</summary>
public sealed class ServerRefusal(int code, string reason) : Exception(reason)
{
    public int Code => code;
}
