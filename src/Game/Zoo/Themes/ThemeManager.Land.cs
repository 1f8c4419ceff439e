namespace Trovano;

// How a festival changes the land itself: the banks, trees, rocks and hills that are part of it.
public sealed partial class ThemeManager
{
    /// <summary>Called before a land is built. Only one theme colours it, or two seasons would meet at every bush.</summary>
    public void PaintLand(WorldDef world, ZoneDef[] zones)
    {
        if (PaintingTheme() is not { } theme) return;
        var backdrop = world.Get<ZoneAir>()?.backdrop;
        if (theme.horizon is { } sight) backdrop?.Object.Add(sight.Copy());
        var colours = theme.GetColours();
        if (colours.IsEmpty) return;
        foreach (var zone in zones) zone.Wear(colours.On);
        backdrop?.Wear([.. zones.Select(static zone => zone.materialPalette[(int)Paint.Far])]);
    }

    /// <summary>The theme of a festival's own map goes first, then the one with the highest priority.</summary>
    WorldThemeConfig? PaintingTheme()
    {
        if (disableWorldTheme || !TutorialController.Instance.IsComplete || GM.Instance.activeWorldState == ActiveWorldState.Special_Boss) return null;
        return ZoneConfig?.zoneGameOjbectConfig is { } own && Paints(own) ? own : Rising(Paints).LastOrDefault();

        static bool Paints(WorldThemeConfig theme) => theme.horizon is not null || !theme.GetColours().IsEmpty;
    }
}
