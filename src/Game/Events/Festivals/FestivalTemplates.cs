/*
 * Builds the festivals' game objects, one template method for each path, all through the same
 * generic helper. Only the object's name and the festival class differ between them.
 */
namespace Trovano;

/// <summary>The templates of festivals. What makes them differ from each other stands in their records.</summary>
static class FestivalTemplates
{
    [Template("Events/GenericSeasonalEvent/SpecialEventController")]
    static GameObject Common() => Build<SpecialEventFestival>("SpecialEventController");

    [Template("Events/GenericSeasonalEvent/SpecialEventControllerCNY")]
    static GameObject NewYear() => Build<SpecialEvent_CNY2019>("SpecialEventControllerCNY");

    [Template("Events/GenericSeasonalEvent/SpecialEventControllerChristmas")]
    static GameObject Christmas() => Build<SpecialEvent_Christmas2>("SpecialEventControllerChristmas");

    [Template("Events/GenericSeasonalEvent/SpecialEventControllerPuzzle")]
    static GameObject Pictures() => Build<SpecialEventPuzzle>("SpecialEventControllerPuzzle");

    [Template("Events/GenericSeasonalEvent/SpecialEventControllerWorldThemeAllZones")]
    static GameObject AllZones() => Build<SpecialEventSummer_2024>("SpecialEventControllerWorldThemeAllZones");

    /// <summary>
    /// Adds the exchange and mission controllers before the festival, so both are already on the
    /// object when the festival component joins them. All festivals take their window from the same
    /// UI template, which has to exist because the lookup is not checked for null.
    /// </summary>
    static GameObject Build<T>(string name) where T : SpecialEventFestival, new() =>
        new GameObject(name).And<SpecialEventExchangeGiftCtr>().And<SpecialEvent_MissionCtr>().And<T>(static festival =>
            (festival.eventButton, festival.speicalEventUIPrefab) =
                (HomePlace.Live, Resources.Template("Events/GenericSeasonalEvent/UI/Root")!.Get<SpecialEventRootUI>()));
}
