namespace Trovano;

/// <summary>Two pages outside the game that the publisher may want to show: a partner's game, and its own short films.</summary>
public sealed class PushManager : Singleton<PushManager>
{
    /// <summary>In place of an address: no page at all.</summary>
    const string Off = "0";

    readonly GameWindow marrowBankUI = new("ExtensionActivitySystem/MarrowBankUI"), douYinUI = new("ExtensionActivitySystem/DouYinPushUI");

    public override void OnCreate()
    {
        _ = new AppPromptSideButton();
        HomeButtons.Add(new("ShortFilms", HomePlace.HubYou, 10, "video") { Activity = ActivityType.DouYinPush, Shown = IsAvailableDouYin, Click = OpenDouYinPushUI });
    }

    /// <summary>That store allows no ways to others.</summary>
    static bool IsAvailable(string link) => link is not ("" or Off) && !OstrixLocalization.IsGoogleChannel();

    public static bool IsAvailable() => IsAvailable(OnlineParameter.GetQXLinkUrl());
    public static bool IsAvailableDouYin() => IsAvailable(OnlineParameter.GetDYLinkUrl());

    public void OpenPushUI() => marrowBankUI.Open();
    public void OpenDouYinPushUI() => douYinUI.Open();

    public Steps PopupQueue() => marrowBankUI.OpenUntilClosed();
    public Steps PopupQueueDouYin() => douYinUI.OpenUntilClosed();
}
