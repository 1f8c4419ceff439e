namespace Trovano;

/// <summary>Whether the publisher offers memberships at all, and which of their screens. Each setting is read once, when it is first needed.</summary>
public sealed class SubscribeFunctionSwitch
{
    SubscribeOnlineData? sale, screens;

    SubscribeOnlineData Screens => screens ??= Read();
    static SubscribeOnlineData Read() => OnlineParameter.Record<SubscribeOnlineData>(OnlineParameConstants.SUBSCRIBE_DATA);

    public bool IsSupportSubscribe() => FeatureDifferencesManager.Instance.IsSupportSubscribe() && (sale ??= Read()).subscribe.IsEnable();
    public bool IsOpenSubscribeNewUI() => Screens.subscribeNewUi.IsEnable() && IsSupportSubscribe();
    public bool IsOpenSwitchSubscribeUI() => Screens.switch_ui.IsEnable() && IsSupportSubscribe();
    public bool IsEnableDeeplink(string subscribeId) =>
        IsSupportSubscribe() && Array.Find(Screens.deeplink, link => link.deeplink_id == subscribeId)?.IsEnable() == true;
    public bool IsIgnoreRadio() => !IsOpenSubscribeNewUI();
    public bool IsIgoreRadioInUI() => IsOpenSubscribeNewUI();
}
