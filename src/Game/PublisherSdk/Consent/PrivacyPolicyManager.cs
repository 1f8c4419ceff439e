namespace Trovano;

/// <summary>Whether the player agrees to the game's privacy policy.</summary>
public sealed class PrivacyPolicyManager : OstrixSingleton<PrivacyPolicyManager>
{
    const string AgreedKey = "PrivacyPolicyManager_IsAgreePrivacyPolicy_CCPA";

    public static string PRIVACY_URL => OstrixPackage.GetPolicyLink();
    public static string TERMS_SERVICE_URL => OstrixPackage.GetTermsServiceLink();
    public static string TERMS_USER_URL => OstrixPackage.GetTermsUserLink();

    /// <summary>In China this page tells children when they may play.</summary>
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

    /// <summary>Shows the dialog, but never twice at a time. Null if this edition has no such dialog.</summary>
    public PrivacyPolicyView? ShowPrivacyPolicyUI() => shown = shown.Live ??
        GamePrefabsLoader.LoadUiPrefabs(OstrixLocalization.IsChinaChannel() ? "PrivacyPolicyDialog_CN" : "PrivacyPolicyDialog")?.Get<PrivacyPolicyView>();

    /// <summary>Asks a player who has not agreed yet, and waits for his answer. In China the start menu does that.</summary>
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
