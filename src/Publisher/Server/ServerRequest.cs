using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>What the game sends with every request, and the hour at which it came.</summary>
public sealed record ServerRequest(string DeviceId, string GameUserId, string Language, JsonObject Data, DateTime Now);
