/*
 * Builds the root of a festival's pages and, before the base class initialises them, swaps in the
 * menu and info prefabs that the registry holds for the event. Where it holds none, the prefab set
 * earlier stays.
 */
namespace Trovano;

/// <summary>The pages of a festival, in the arrangement that its record asks for.</summary>
public sealed class GenericSeasonalEventSpecialEventRootUI : SpecialEventRootUI
{
    [Template("Events/GenericSeasonalEvent/UI/Root")]
    static GameObject Build() => Kit.Box("Festival").Fill().And<GenericSeasonalEventSpecialEventRootUI>(static root =>
        root.gameUIPrefab = Resources.Template("Events/GenericSeasonalEvent/UI/GameUI")!.Get<SpecialEventPageUI>());

    public override void Initialise(SpecialEventBase owner)
    {
        var registry = GenericSeasonalEventRegistrySystem.Instance;
        menuUIPrefab = registry.GetMenuUIPrefabOverride(owner.eventId) ?? menuUIPrefab;
        infoUIPrefab = registry.GetInfoUIPrefabOverride(owner.eventId) ?? infoUIPrefab;
        base.Initialise(owner);
    }
}
