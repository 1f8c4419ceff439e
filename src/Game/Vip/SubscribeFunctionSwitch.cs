namespace Trovano;

/// <summary>Whether the publisher offers subscriptions at all.</summary>
public sealed class SubscribeFunctionSwitch
{
    SubscribeOnlineData? record;

    /// <summary>
    /// Where IsChina holds, the record is not even read. Elsewhere it is read at the first question
    /// and the same one answers from then on.
    /// </summary>
    public bool IsSupportSubscribe() => !FeatureDifferencesManager.Instance.IsChina
        && (record ??= OnlineParameter.Record<SubscribeOnlineData>(OnlineParameConstants.SUBSCRIBE_DATA)).subscribe.IsEnable();

    public bool IsOpenSubscribeNewUI() => false;
    public bool IsIgnoreRadio() => true;
}
