namespace Trovano;

/// <summary>The text on the play button depends on the airship: rides from the space and ocean ships are limited.</summary>
public sealed partial class UIController
{
    /// <summary>The small text below the word on the play button.</summary>
    public Text? playButtonNote;

    /// <summary>The note tells the same number, also while that runs.</summary>
    EnergyCounterUI? energyCounter;

    readonly List<UIVisibleOnCondition> uiVisibleConditionComponents = [];

    public void OnZooTransition()
    {
        // The ring stands in the world, where the ride ended.
        radialIndicator.Live?.Object.Position = offScreen;
        RunUIVisibleCondition();
        UpdatePlayButton();
        missionGame.Live?.OnZooTransition();
        missionZoo.Live?.OnZooTransition();
    }

    public void OnGameTransition()
    {
        missionGame.Live?.OnGameTransition();
        missionZoo.Live?.OnGameTransition();
    }

    public void OnLanguageChanged() => UpdatePlayButton();
    public void OnEnergyChanged() => UpdatePlayButton();

    public void UpdatePlayButton()
    {
        if (!playButtonNote.Alive || !EnergyManager.IsNeeded) return;
        string note = ZooAirshipManager.Instance.lastAirshipLoaded switch
        {
            ZooAirshipType.SPACE =>
                Texts.Format("energyRemaining", energyCounter is { Alive: true, Object.Shown: true } counter ? counter.Told : EnergyManager.Instance.Energy),
            ZooAirshipType.OCEAN => EnergyManager.Instance.OceanGameChargesLeftString,
            _ => WorldManager.Instance.GetSelectedWorld() is { } world ? ZooAirshipUpgradeManager.Instance.GetAreaDesc(world.area) : "",
        };
        playButtonNote.Value = note;
        playButtonNote.Object.On = note != "";
    }

    public void RegisterUIVisibleConditionComponent(UIVisibleOnCondition component)
    {
        if (!uiVisibleConditionComponents.Contains(component)) uiVisibleConditionComponents.Add(component);
    }

    public void RunUIVisibleCondition()
    {
        uiVisibleConditionComponents.RemoveAll(static component => !component.Alive);
        for (int i = uiVisibleConditionComponents.Count - 1; i >= 0; i--) uiVisibleConditionComponents[i].RunCondition();
    }

    /// <summary>The new level may have opened a world and selected it.</summary>
    public void OnZooUpgrade()
    {
        RunUIVisibleCondition();
        UpdatePlayButton();
    }
}
