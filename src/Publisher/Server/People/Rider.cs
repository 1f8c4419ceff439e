namespace Publisher;

/// <summary>Anybody whom players can meet: another player or an invented person.</summary>
sealed record Rider(string Id, string Name, string Avatar, string Language, DateTime LastSeen, Person? Invented = null);
