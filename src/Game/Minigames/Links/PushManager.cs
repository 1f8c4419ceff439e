namespace Trovano;

/// <summary>Two pages outside the game that the publisher may want to show: a partner's game, and its own short films.</summary>
public sealed class PushManager : Singleton<PushManager>
{
    /// <summary>The publisher sends this in place of an address to show no page.</summary>
    const string Off = "0";

    readonly GameWindow marrowBankUI = new("ExtensionActivitySystem/MarrowBankUI"), douYinUI = new("ExtensionActivitySystem/DouYinPushUI");

    public override void OnCreate()
    {
        _ = new AppPromptSideButton();
        HomeButtons.Add(new("ShortFilms", HomePlace.HubYou, 10, "video")
        {
            Activity = ActivityType.DouYinPush, Shown = IsAvailableDouYin, Click = OpenDouYinPushUI
        });
    }

    /// <summary>False in the edition for a store that forbids such links.</summary>
    static bool IsAvailable(string link) => link is not ("" or Off) && !OstrixLocalization.IsGoogleChannel();

    public static bool IsAvailable() => IsAvailable(OnlineParameter.GetQXLinkUrl());
    public static bool IsAvailableDouYin() => IsAvailable(OnlineParameter.GetDYLinkUrl());

    public void OpenPushUI() => marrowBankUI.Open();
    public void OpenDouYinPushUI() => douYinUI.Open();

    public Steps PopupQueue() => marrowBankUI.OpenUntilClosed();
    public Steps PopupQueueDouYin() => douYinUI.OpenUntilClosed();
}
