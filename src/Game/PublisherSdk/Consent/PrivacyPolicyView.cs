namespace Trovano;

/// <summary>The dialog in which the player agrees to the privacy policy, or leaves the game.</summary>
public sealed class PrivacyPolicyView : Component
{
    public Toggle? agreeToggle;
    public Button? agreeButton;

    /// <summary>Called when the player has agreed.</summary>
    public Action? callback;

    static PrivacyPolicyManager Manager => PrivacyPolicyManager.Instance;

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.REFRESH_PRIVACY_STATE, this, _ => ShowState());
        ShowState();
    }

    // The button can't be pressed before the player has ticked the box.
    void ShowState()
    {
        if (agreeToggle is null) return;
        agreeToggle.SetSilently(Manager.HasAgreePrivacyPolicy);
        if (agreeButton is not null) agreeButton.Interactable = agreeToggle.On;
    }

    public void OnToggle(bool agreed)
    {
        Manager.HasAgreePrivacyPolicy = agreed;
        ShowState();
    }

    public void OnAgree()
    {
        if (agreeToggle is null) Manager.HasAgreePrivacyPolicy = true;
        Object.Destroy();
        callback?.Invoke();
        OstrixPackage.SetDoNotSell(false);
        if (!OstrixLocalization.IsChinaChannel())
            Report.Advertisers(AnalyticConstants.APP_FIRST_START);
    }

    public void OnRefuse() => OstrixDialogUI.ShowDialog("", Texts.Get("PrivacyPolicyRefuseTips"), static _ => Loop.Quit());

    public void OnPolicy() => OstrixPackage.OpenWebPage(PrivacyPolicyManager.PRIVACY_URL);
    public void OnTerms() => OstrixPackage.OpenWebPage(PrivacyPolicyManager.TERMS_SERVICE_URL);
    public void OnChildren() => OstrixPackage.OpenWebPage(PrivacyPolicyManager.CHILD_URL);
    public void OnPartners() => OstrixDravUtils.ShowPersonalInfoList();
}
