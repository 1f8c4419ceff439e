namespace Trovano;

public partial class ZooAirshipBase
{
    /// <summary>For tests: shows the effects of an upgrade at the elephants' pen without changing it.</summary>
    internal Steps PreviewUpgradeEffects()
    {
        if (GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(GenusName.elephant)) is not { } pen) yield break;
        currentState = ZooAirshipState.UPGRADING;
        UIController.Instance.HideZooUI();
        yield return All(ShowAsNew(pen));
        yield return Seconds(ShowSeconds);
        CameraTargetZoo.Instance.upgradeEnclosure = null;
        yield return Seconds(RestSeconds);
        UIController.Instance.ShowZooUI();
        currentState = ZooAirshipState.INTERACTABLE;
    }
}
