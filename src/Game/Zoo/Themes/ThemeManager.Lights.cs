namespace Trovano;

public sealed partial class ThemeManager
{
    readonly List<GameObject> sceneEffects = [];

    static bool DressesTheRun =>
        TutorialController.Instance.IsComplete && GM.Instance is { gameState: GameState.Game, activeWorldState: not ActiveWorldState.Special_Boss };

    /// <summary>
    /// Uses the light of the theme with the highest priority, but not under the sea, which would look like land. A
    /// festival's own map goes before all.
    /// </summary>
    public void SetupLights()
    {
        if (!DressesTheRun) return;
        if (LevelSpawner.Instance.LoadedArea != Area.ocean)
            foreach (var theme in Rising(static theme => theme.lightOverride is not null)) SwitchTo(theme, fullReplace: false);
        if (ZoneConfig is { zoneGameOjbectConfig: { lightOverride: not null } own }) SwitchTo(own, fullReplace: true);

        static void SwitchTo(WorldThemeConfig theme, bool fullReplace) =>
            WorldLightController.Instance.SwitchLightsCustom(theme.name, theme.lightOverride!.Object, fullReplace);
    }

    /// <summary>Removes the effects of the last ride first, or the snow would get thicker with every ride.</summary>
    public void SetSceneEffect(Area area)
    {
        foreach (var effect in sceneEffects) effect.Live?.Destroy();
        sceneEffects.Clear();
        if (!DressesTheRun) return;
        foreach (var theme in Rising(static theme => theme.sceneParticleSystem is not null))
            if (WorldLightController.Instance.SetSceneEffect(area, theme.sceneParticleSystem) is { } effect) sceneEffects.Add(effect);
    }

    /// <summary>The active themes that fit, each with a higher priority than the one before it.</summary>
    IEnumerable<WorldThemeConfig> Rising(Predicate<WorldThemeConfig> filter)
    {
        int heaviest = 0;
        foreach (var theme in Worn)
        {
            if (theme.priority <= heaviest || !filter(theme) || !theme.IsAvailable()) continue;
            heaviest = theme.priority;
            yield return theme;
        }
    }
}
