namespace Trovano;

/// <summary>Whether the player agrees to how the game treats what it knows about them.</summary>
public sealed class PrivacyPolicyManager : OstrixSingleton<PrivacyPolicyManager>
{
    const string AgreedKey = "PrivacyPolicyManager_IsAgreePrivacyPolicy_CCPA";

    public static string PRIVACY_URL => OstrixPackage.GetPolicyLink();
    public static string TERMS_SERVICE_URL => OstrixPackage.GetTermsServiceLink();
    public static string TERMS_USER_URL => OstrixPackage.GetTermsUserLink();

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

    /// <summary>Asks those who have not agreed yet. In China the start menu does that.</summary>
    public Steps WaitForPolicyDialog()
    {
        if (!OstrixLocalization.IsChinaChannel() && !Application.SystemLanguage.StartsWith("zh") && !HasAgreePrivacyPolicy && ShowPrivacyPolicyUI() is { } view)
        {
            bool agreed = false;
            view.callback = () => agreed = true;
            yield return Until(() => agreed);
        }
        Object.Destroy();
    }
}
