namespace Publisher;

/// <summary>Somebody whom players meet: one of them, as his card says, or one who is invented.</summary>
sealed record Rider(string Id, string Name, string Avatar, string Language, DateTime LastSeen, Person? Invented = null);
