namespace Trovano;

/// <summary>The game's clock counts whole seconds, so these are whole numbers.</summary>
static class SecondsIn
{
    public const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;
}
