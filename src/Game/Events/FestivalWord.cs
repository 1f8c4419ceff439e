namespace Trovano;

/// <summary>"Halloween2027" is "halloween" in all tables: those are the same each year.</summary>
static class FestivalWord
{
    public static string Of(string eventId) => eventId.TrimEnd([.. "0123456789"]).ToLowerInvariant();
}
