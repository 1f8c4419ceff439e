/*
 * Takes a gift code from the player, has the publisher check it and shows the outcome. The button
 * and the Enter key both lead to ClaimRedeemCodeReward, which passes the code to
 * RedeemCodeManager.Ask. The answer arrives later in VerifyActivationCodeCallback, which either
 * has the manager give the goods and closes the window, or shows a toast with the reason for the
 * refusal.
 */
using static Engine.Anchor;
using static Trovano.OstrixPackage.ActivationCodeRewards;

namespace Trovano;

/// <summary>The window in which the player types a gift code.</summary>
public sealed class RedeemCode : WindowScreen
{
    /// <summary>
    /// All in seconds. Because lastClickTime starts at -2, a press at time 0 already counts.
    /// </summary>
    const float BetweenPresses = 2, ToastSeconds = 1.5f, LongestWait = 30;

    public TextField redeemCode = null!;

    /// <summary>When the button was last pressed with effect.</summary>
    public float lastClickTime = -BetweenPresses;

    [Template("Ostrix/Prefabs/UI/RedeemCode")]
    static GameObject Build() => Panel<RedeemCode>("redeemTitle", Hue.Teal, 580, 560, static screen =>
    [
        Kit.Icon("Gift", "gift", 150).At(Top, 0, -66),
        Kit.Text("About", "", Theme.Body, wraps: true).Term("redeemAbout").At(Top, 0, -222, 480, 64),
        Kit.Field("Code").At(Top, 0, -304, 460, 76).Is(out screen.redeemCode),
        Kit.Button("Claim", Hue.Green, "", style: Theme.Big).Term("redeemClaim").Main().At(Bottom, 0, 42, 340, 108)
            .OnClick(screen, static s => s.ClaimRedeemCodeReward()),
    ]);

    public override void OnCreate()
    {
        redeemCode.Changed.Add(this, static (s, text) => s.OnValueChange(text));
        redeemCode.Finished.Add(this, static (s, _) => s.OnFinished());
    }

    public override void OnStart() => UIEvents.Select(redeemCode.Object);

    /// <summary>
    /// Set silently, so that the replaced text doesn't come back here as another change.
    /// </summary>
    public void OnValueChange(string text) => redeemCode.SetSilently(TabooManager.Instance.Replace(text) ?? "");

    /// <summary>Called whenever the player stops typing. Only Enter sends the code: he may also have touched the button that closes the window.</summary>
    void OnFinished()
    {
        if (Input.KeyDown(Key.Enter)) ClaimRedeemCodeReward();
    }

    public void ClaimRedeemCodeReward()
    {
        // After a question at 10.0, presses are ignored until 12.0. An empty code or a missing
        // network doesn't start this wait, so the player can try again at once.
        if (Time.Real - lastClickTime < BetweenPresses) return;
        string code = redeemCode.Value.Trim();
        if (code == "")
        {
            Tell("CDkey_enter");
            return;
        }
        if (!OstrixSDKManager.HasNetwork())
        {
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
            return;
        }
        // This also covers the wait for the answer to an earlier code.
        OstrixLoading.ShowLoading(LongestWait);
        // The code travels with the callback, because the field may hold another text by the time
        // the answer comes.
        RedeemCodeManager.Instance.Ask(code, answer => VerifyActivationCodeCallback(code, answer));
        lastClickTime = (float)Time.Real;
    }

    void VerifyActivationCodeCallback(string code, OstrixPackage.ActivationCodeRewards answer)
    {
        OstrixLoading.HideLoading();
        // The order matters: a code given but not yet reported still gets Success, so IsGiven is
        // asked first. Success without goods ends as invalid.
        string? refusal = answer.Code switch
        {
            ResponseCode.Success when RedeemCodeManager.Instance.IsGiven(code) => "CDkey_use_already",
            ResponseCode.Success when answer.Rewards is { Count: > 0 } => null,
            ResponseCode.Used or ResponseCode.Reuse => "CDkey_use_already",
            ResponseCode.ActivityNotStart => "CDkey_fail_retry",
            ResponseCode.ActivityIsClose => "CDkey_use_lost",
            _ => "CDkey_invalid",
        };
        // Give runs only if nothing was refused, and returns false if it changed nothing. One
        // known id among the goods is then enough for "already used".
        if (refusal is null && !RedeemCodeManager.Instance.Give(code, answer.Rewards!))
            refusal = answer.Rewards!.Keys.Any(RedeemCodeManager.IsKnown) ? "CDkey_use_already" : "CDkey_invalid";
        if (refusal is not null)
        {
            Tell(refusal);
            return;
        }
        // The player may have closed the window during the wait; the gift is given all the same.
        if (this.Alive) Close();
        UIController.Instance.HideMenu();
        Report.Advertisers(AnalyticConstants.REDEEM_CODE_SUCCESS);
    }

    static void Tell(string term) => UIToast.ShowToast(Texts.Get(term), ToastSeconds);
}
