namespace Trovano;

public sealed partial class UIController
{
    /// <summary>Riders who know a species well enough get a hat for it. It has the stage to itself, and the music waits.</summary>
    Steps GiveHats(List<AnimalMeta> rankedUp)
    {
        UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        AudioGlobal.SwitchToPaused(0.01f);
        Switch(true, hatRoot, hatRewardRoot, hatSelectionCamera?.Object);
        if (hatRewardRoot?.Get<HatRewardScreen>() is { } screen) yield return All(screen.HandleMultipleRankups(rankedUp));
        Switch(false, hatSelectionCamera?.Object, hatRewardRoot, hatRoot);
    }
}
