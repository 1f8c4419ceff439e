using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>A request of the game: what it sends every time, the data of the action, and the time at which it came.</summary>
public sealed record ServerRequest(string DeviceId, string GameUserId, string Language, JsonObject Data, DateTime Now);
