namespace Trovano;

public sealed partial class UIController
{
    /// <summary>Finds the parts of the HUD that other features use. If a screen doesn't exist its parts stay null.</summary>
    internal void FindParts(GameObject hud)
    {
        splash = hud.Find("Splash");
        zoo = Part<UIZoo>();
        shopUI = Part<ShopUI>();
        playButtonNote = zoo?.playNote;
        energyCounter = zoo?.Object.GetInChildren<EnergyCounterUI>(hidden: true);
        zooAnimalInfoPanel = Part<AnimalInfoViewer>();
        missionGame = Part<UIMissionGame>();
        missionTimerText = missionGame?.clock;
        missionZoo = Part<UIMissionZoo>();
        missionRewardScreen = Part<MissionRewardScreen>();
        oxygenBar = Part<OxygenBar>();
        radialIndicator = Part<RadialIndicator>();
        inputBlocker = Part<InputBlocker>();
        GivePartsTo(this);

        T? Part<T>() where T : Component => hud.GetInChildren<T>(hidden: true);
    }

    /// <summary>Gives a manager all parts that the screens have for it. See <see cref="PartsFor{T}"/>.</summary>
    public void GivePartsTo<T>(T manager) where T : Component
    {
        foreach (var parts in uiAnim?.Object.All<PartsFor<T>>(hidden: true) ?? []) parts.HandOver(manager);
    }
}
