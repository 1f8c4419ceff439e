using System.Globalization;

namespace Trovano;

#pragma warning disable RS0030 // All reports end here.

/// <summary>
/// Tells the developers what players do. Call it once at the place where it happens, as the last thing in a method: `Report.Event("wheel", ("turns",
/// 3))`
/// </summary>
static class Report
{
    const string Uncounted = "default";

    /// <summary>Without properties only the number of events is counted.</summary>
    public static void Event(string id, params ReadOnlySpan<(string Name, object? Value)> properties)
    {
        var written = new Dictionary<string, string>();
        foreach (var (name, value) in properties) written[name] = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
        if (written.Count == 0) written[Uncounted] = "1";
        CustomAnalytic.CustomEvent(id, written);
    }

    /// <summary>Reports one of the few numbers that the developers look at first.</summary>
    public static void Basic(string what, object value) => Event(ThinkingDataBaseEventsConstants.EVENT_BASE_EVENT, (what, value));

    /// <summary>Tells advertisers that one of their players has come this far.</summary>
    public static void Advertisers(string id, string label = Uncounted) => CustomAnalytic.CustomEventUA(id, label, "1");

    /// <summary>Reports how far a new player has come in the lesson. Players with guided progress are also counted separately.</summary>
    public static void Step(string step, string guidedStep = "")
    {
        Event(ThinkingDataTutorialConstants.TUTORIAL_COMPLETION, (ThinkingDataTutorialConstants.STEP, step));
        if (guidedStep != "") GuidedStep(guidedStep);
    }

    public static void GuidedStep(string step)
    {
        if (npsManager.Instance.IsActive) Event(ThinkingDataTutorialNewConstants.TUTORIAL_COMPLETION, (ThinkingDataTutorialNewConstants.STEP, step));
    }

    /// <summary>Reports an income under its own event, and under the one that all incomes share.</summary>
    public static void CoinsEarned(string income, string source, string amount)
    {
        Event(income, (Uncounted, amount));
        CoinsEarned(source, amount);
    }

    /// <summary>Reports an income only under the event that all incomes share.</summary>
    public static void CoinsEarned(string source, object amount) => Event(VirtualCurrencyEventConstants.SWRVE_EVENT_VIRTUAL_CURRENCY_GET,
        (SwrvePreloadKey.VIRTUAL_CURRENCY_GET_COUNT, amount), (SwrvePreloadKey.VIRTUAL_CURRENCY_GET_SOURCE, source));

    public static void CoinsSpent(int price, string source, params ReadOnlySpan<(string Name, object? Value)> more) =>
        Event(VirtualCurrencyEventConstants.SWRVE_EVENT_VIRTUAL_CURRENCY_COST,
            [(SwrvePreloadKey.VIRTUAL_CURRENCY_COST_COUNT, price), (SwrvePreloadKey.VIRTUAL_CURRENCY_COST_SOURCE, source), .. more]);

    /// <summary>Reports that the player wanted something and had too little of a currency. The result is what he did then.</summary>
    public static void LackOf(string currency, string result) =>
        Event(WillToPayEventConstants.SWRVE_EVENT_LACK_OF_CURRENCY,
            (SwrvePreloadKey.LACK_OF_CURRENCY_NAME, currency), (SwrvePreloadKey.LACK_OF_CURRENCY_RESUILT, result));

    /// <summary>Reports that a mission was received, completed or given away.</summary>
    public static void Mission(string what, Mission mission) =>
        Event(what, (SwrvePreloadKey.AREA_TYPE, mission.areaReq), (SwrvePreloadKey.MISSION_ID, "MissionId_" + mission.id));

    /// <summary>Reports what a player did with a hat, and which hat it was.</summary>
    public static void Hat(string what, string? hat) => Event(what, (Uncounted, hat ?? "1"));
}
