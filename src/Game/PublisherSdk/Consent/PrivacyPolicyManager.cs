namespace Trovano;

/// <summary>Whether the player agrees to how the game treats what it knows about them.</summary>
public sealed class PrivacyPolicyManager : OstrixSingleton<PrivacyPolicyManager>
{
    const string AgreedKey = "PrivacyPolicyManager_IsAgreePrivacyPolicy_CCPA";

    public static string PRIVACY_URL => OstrixPackage.GetPolicyLink();
    public static string TERMS_SERVICE_URL => OstrixPackage.GetTermsServiceLink();

    /// <summary>In China children read when they may play.</summary>
    public static string CHILD_URL => OstrixLocalization.IsChinaChannel() ? "page:Ages" : OstrixPackage.GetchildLink();

    public bool HasAgreePrivacyPolicy
    {
        get => Preferences.GetInt(AgreedKey) > 0;
        set
        {
            if (value == HasAgreePrivacyPolicy) return;
            Preferences.SetInt(AgreedKey, value ? 1 : 0);
            Preferences.Save();
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_PRIVACY_STATE);
        }
    }

    PrivacyPolicyView? shown;

    /// <summary>Asked once, however often somebody presses the button that leads here. None if this edition has no such dialog.</summary>
    public PrivacyPolicyView? ShowPrivacyPolicyUI() => shown = shown.Live ??
        GamePrefabsLoader.LoadUiPrefabs(OstrixLocalization.IsChinaChannel() ? "PrivacyPolicyDialog_CN" : "PrivacyPolicyDialog")?.Get<PrivacyPolicyView>();
}
