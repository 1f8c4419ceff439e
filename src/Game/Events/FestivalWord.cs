namespace Trovano;

/// <summary>A festival's name without its year, as all tables use it: "Halloween2027" becomes "halloween".</summary>
static class FestivalWord
{
    public static string Of(string eventId) => eventId.TrimEnd([.. "0123456789"]).ToLowerInvariant();
}
