/*
 * Turns an event's settings into a controller that is ready to be copied. The type of the settings
 * picks a processor, which names the template's path and the controller's type; the matching
 * controller on the template is switched on, the others off, and the values are written into it.
 * SpecialEventFactory later recognises the controller in its copy by its being enabled, so this
 * choice must be made before the copying.
 */
namespace Trovano;

/// <summary>Finds the controller that an event's settings ask for, and gives it their values.</summary>
public sealed class SpecialEventBaseSettingsFactory
{
    const string Home = "Events/GenericSeasonalEvent/";

    /// <summary>
    /// The first processor that can handle the settings wins. A new kind of settings needs an entry
    /// here, or it ends in a warning and null.
    /// </summary>
    readonly ISpecialEventBaseSettingsProcessor[] settingsProcessors =
    [
        new SpecialEventSettingsProcessor<SpecialEvent_Christmas2, SpecialEventChristmas2Settings>(
            Home + "SpecialEventControllerChristmas", static settings => new SpecialEventChristmas2RuntimeSettings(settings)),
        new SpecialEventSettingsProcessor<SpecialEventSummer_2024, SpecialEventWorldThemeAllAreasSettings>(
            Home + "SpecialEventControllerWorldThemeAllZones", static _ => new SpecialEventWorldThemeAllAreasRuntimeSettings()),
    ];

    /// <summary>Null, with a warning, if there is no such controller.</summary>
    public SpecialEventBase? LoadPrefabAndApplySettings(IGenericSeasonalEventSpecialEventBaseSettings? settings)
    {
        // Having no settings is not reported, unlike the failures below.
        if (settings is null) return null;
        // ProcessorFor has already written the warning.
        if (ProcessorFor(settings) is not { } processor) return null;
        string path = processor.GetPrefabPath();
        if (path == "") return Missing($"The processor of {NameOf(settings)} names no template");
        if (Resources.Template(path) is not { } template) return Missing($"There is no template \"{path}\"");
        // This switches controllers on the template itself, not on a copy.
        if (GetSpecializedComponent(template, settings) is not { } controller)
            return Missing("Failed to find or enable specialized component for settings type " + NameOf(settings));
        return ApplySettingsWithProcessor(controller, settings);
    }

    /// <summary>A template may hold several controllers. Only the one for these settings stays on.</summary>
    public SpecialEventBase? GetSpecializedComponent(GameObject template, IGenericSeasonalEventSpecialEventBaseSettings settings)
    {
        if (ProcessorFor(settings) is not { } processor) return null;
        var type = processor.GetComponentType();
        SpecialEventBase? chosen = null;
        foreach (var controller in template.All<SpecialEventBase>(hidden: true))
        {
            // The search also goes through child objects, whose controllers are left as they are.
            if (controller.Object != template) continue;
            // The type has to be exactly the same, so a subclass does not count. Of two equal
            // controllers only the first stays on, and if none fits, all of them end up off.
            controller.Enabled = chosen is null && controller.GetType() == type;
            if (controller.Enabled) chosen = controller;
        }
        return chosen ?? Missing($"There is no {type.Name} on the template");
    }

    /// <summary>
    /// Without a processor the controller comes back unchanged.
    /// </summary>
    public SpecialEventBase ApplySettingsWithProcessor(SpecialEventBase controller, IGenericSeasonalEventSpecialEventBaseSettings settings) =>
        ProcessorFor(settings)?.ApplySettings(controller, settings) ?? controller;

    ISpecialEventBaseSettingsProcessor? ProcessorFor(IGenericSeasonalEventSpecialEventBaseSettings settings)
    {
        var processor = Array.Find(settingsProcessors, processor => processor.CanHandle(settings));
        if (processor is null) Missing("No processor found for settings type " + NameOf(settings));
        return processor;
    }

    /// <summary>
    /// UnknownSettings carries the name that was asked for, which says more in a warning than its
    /// own type name.
    /// </summary>
    static string NameOf(IGenericSeasonalEventSpecialEventBaseSettings settings) =>
        settings is UnknownSettings { Name: var name } ? name : settings.GetType().Name;

    /// <summary>
    /// Returns null as a controller so that callers can warn and leave in one expression.
    /// </summary>
    static SpecialEventBase? Missing(string what)
    {
        Log.Warning($"@{nameof(SpecialEventBaseSettingsFactory)}: {what}");
        return null;
    }
}
