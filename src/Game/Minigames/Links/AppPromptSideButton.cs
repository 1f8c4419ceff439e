using Names = Trovano.EventPush;

namespace Trovano;

/// <summary>The button for another game of the publisher. It is there for as long as the publisher wants it.</summary>
public sealed class AppPromptSideButton
{
    const string promptOnlineKey = "other_game";
    internal const string EventPK = "other_game";

    readonly GameWindow promptUI = new("HomeUI/AppPrompt");
    OnlineAppPromptData? onlineData;
    bool isWanted;

    public AppPromptSideButton() => HomeButtons.Add(new("OtherGame", HomePlace.HubYou, 9, "tinyWorld") { Shown = IsEnable, Click = Show });

    /// <summary>Called all the time, so the publisher's record is read only once, and only if there is an address.</summary>
    public bool IsEnable()
    {
        if (AppPromptUI.Link == "") return false;
        if (onlineData is null) isWanted = (onlineData = OnlineParameter.Record<OnlineAppPromptData>(OnlineParameConstants.APP_PROMPT)).Wants(promptOnlineKey);
        return isWanted && onlineData.IsEnable();
    }

    void Show()
    {
        promptUI.Open();
        Report.Event(Names.EVENT_ID, (Names.PUSH_DISPLAY, EventPK));
    }
}
