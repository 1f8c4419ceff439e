/*
 * Registers the event and the root of its pages as templates that are found by path. The event's
 * template loads the root, and the root loads the menu and game pages, so the path strings must
 * match those of the registered templates; a missing one fails as soon as it is used.
 */
namespace Trovano;

/// <summary>The template of the event, and the parent of its pages.</summary>
static class SeasonTemplates
{
    [Template("Events/NewUser/SeasonEvent")]
    static GameObject Event() => new GameObject("SeasonEvent").And<NewUserSaleSpecialEvent_SeasonEvent>(static seasons =>
        (seasons.eventButton, seasons.eventButtonOrder, seasons.speicalEventUIPrefab) =
            (HomePlace.HubWhile, 2, Resources.Template("Events/NewUser/UI/Root")!.Get<SpecialEventRootUI>()));

    [Template("Events/NewUser/UI/Root")]
    static GameObject Pages() => Kit.Box("Seasons").Fill().And<SpecialEventRootUI>(static root =>
        (root.menuUIPrefab, root.gameUIPrefab) =
            (Resources.Template("Events/NewUser/UI/Menu")!.Get<SpecialEventPageUI>(),
                Resources.Template("Events/GenericSeasonalEvent/UI/GameUI")!.Get<SpecialEventPageUI>()));
}
