namespace Trovano;

public sealed partial class UIController
{
    /// <summary>What other features reach through the HUD. A screen that is not there leaves its parts unset.</summary>
    internal void FindParts(GameObject hud)
    {
        splash = hud.Find("Splash");
        zoo = Part<UIZoo>();
        shopUI = Part<ShopUI>();
        playButtonNote = zoo?.playNote;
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

    /// <summary>Each screen says which of its parts are for that manager.</summary>
    public void GivePartsTo<T>(T manager) where T : Component
    {
        foreach (var parts in uiAnim?.Object.All<PartsFor<T>>(hidden: true) ?? []) parts.HandOver(manager);
    }
}
