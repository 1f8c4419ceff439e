namespace Trovano;

#pragma warning disable RS0030 // Features that know nothing of reports post them on the event bus.

public sealed partial class CustomAnalytic
{
    (string Key, OstrixEventManager.EventItemCallBack Call)[] Handlers =>
    [
        (OstrixEventKey.CUSTOM_SOCIAL_DETAILED_ANALYTIC, OnReviceAnalytic),
        (OstrixEventKey.CUSTOM_MISSION_ANALYTIC, OnReviceAnalytic),
        (OstrixEventKey.CUSTOM_GET_GAMECOINS_ANALYTIC, OnReviceAnalytic),
        (OstrixEventKey.CUSTOM_STARTRUN_ANALYTIC, OnReviceAnalytic),
        (OstrixEventKey.CUSTOM_CNY_ANALYTIC, OnReviceAnalytic),
        (OstrixEventKey.CUSTOM_LEVEL_BUY_IAP_ANALYTIC, OnReviceAnalytic),
        (OstrixEventKey.CUSTOM_GAMEDIALOG_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_FAVOUR_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_IAP_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_SOCIAL_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_USER_HABIT_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_HOME_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_GUIDE_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_RESULT_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_TRADER_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_GIFT_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_CHINA_HOME_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_RESOURCE_ANALYTIC, OnReviceCustomAnalytic),
        (OstrixEventKey.CUSTOM_HAT_ANALYTIC, OnReviceCustomValueAnalytic),
        (OstrixEventKey.CUSTOM_TRADER_ANIMAL_ANALYTIC, OnReviceTraderAnalytic),
        // The airship's level and rides in the zoo are posted for others; no service counts them.
    ];

    /// <summary>Nothing has to be unregistered: the bus forgets components that are destroyed.</summary>
    public override void OnCreate()
    {
        foreach (var (key, call) in Handlers) OstrixEventManager.Instance.Register(key, this, call);
    }

    static void OnReviceAnalytic(EventData? data)
    {
        if (data is OstrixAny<CustomAnalyticInformation> wrapped) data = wrapped.Value;
        if (data is CustomAnalyticInformation record) CustomEvent(record.EventID, record.EventLable, record.EventValue);
    }

    /// <summary>Reports an event with one text. A second text is its label.</summary>
    static void OnReviceCustomAnalytic(EventData? data)
    {
        if (data is OstrixAny<string> id) CustomEvent(id.Value, id.Value2 is OstrixAny<string> label ? label.Value : DefaultLabel, DefaultValue);
    }

    /// <summary>Reports an event with one text. A second text is its value.</summary>
    static void OnReviceCustomValueAnalytic(EventData? data)
    {
        if (data is not OstrixAny<string> id) return;
        string value = id.Value2 is null ? DefaultValue : EventDataUtils.GetValue(id.Value2, "");
        CustomEvent(id.Value, DefaultLabel, value ?? "");
    }

    /// <summary>Like the one above, but the second text is required.</summary>
    static void OnReviceTraderAnalytic(EventData? data)
    {
        if (data is not OstrixAny<string> id) return;
        string? value = EventDataUtils.GetValue(id.Value2, "");
        CustomEvent(id.Value, DefaultLabel, string.IsNullOrEmpty(value) ? "Data Error !" : value);
    }
}
