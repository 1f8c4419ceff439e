namespace Trovano;

public partial class ZooAirshipBase
{
    /// <summary>For developers: the show of an upgrade on the elephants' pen, which stays as it is.</summary>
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
