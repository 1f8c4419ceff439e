using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>What the game sends with every request, and the server's own clock and shelves.</summary>
public sealed record ServerRequest(string DeviceId, string GameUserId, string Language, JsonObject Data, DateTime Now, GameServer Server, string Action);
