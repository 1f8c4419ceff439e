namespace Trovano;

/// <summary>Writes an event's id into the objects of its theme, so that smashing them earns that event's tokens.</summary>
public static class ThemeTokens
{
    /// <summary>A part of every pass's id, so it finds the pass that runs now.</summary>
    const string AnyPass = "BP";

    public static void PayTo(string eventId, WorldThemeConfig? theme)
    {
        if (theme is null || eventId == "") return;
        foreach (var set in theme.AllObstacles())
            foreach (var (place, prop) in set.objects.Index())
                // A mission may count only one kind of object, and knows it by its place in the theme's file.
                if (prop is ObstacleEvent piece) (piece.eventId, piece.index) = (eventId, place + 1);
        foreach (var crate in theme.GetPickupReplacements()?.objects ?? [])
            if (crate is PickupAnniversary festive) festive.eventId = eventId;
    }

    /// <summary>Marks the stars of a pass. They stay in their pools from month to month, so each has to find out anew which pass runs.</summary>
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
