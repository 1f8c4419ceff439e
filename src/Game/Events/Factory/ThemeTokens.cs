namespace Trovano;

/// <summary>Writes an event's id into its dress: whoever smashes a piece of it then earns that event's tokens.</summary>
public static class ThemeTokens
{
    /// <summary>Finds whichever pass is on.</summary>
    const string AnyPass = "BP";

    public static void PayTo(string eventId, WorldThemeConfig? theme)
    {
        if (theme is null || eventId == "") return;
        foreach (var set in theme.AllObstacles())
            foreach (var (place, prop) in set.objects.Index())
                // Whoever counts the pieces apart knows them by their place in the theme's file.
                if (prop is ObstacleEvent piece) (piece.eventId, piece.index) = (eventId, place + 1);
        foreach (var crate in theme.GetPickupReplacements()?.objects ?? [])
            if (crate is PickupAnniversary festive) festive.eventId = eventId;
    }

    /// <summary>The stars of a pass. Each finds out anew which pass it belongs to, as they stay in their pools from month to month.</summary>
    public static void MarkStars(WorldThemeConfig? theme, string passId)
    {
        PayTo(passId, theme);
        foreach (var set in theme?.AllObstacles() ?? [])
            foreach (var star in set.objects.OfType<ObstacleEvent>())
            {
                star.eventId = AnyPass;
                star.Object.GetOrAdd<BattleCowCoinProp>();
            }
    }
}
