/*
 * Builds a link page for a partner's game and reports its life: display on start, click when the
 * button opens the address, and close. Following the link does not close the page.
 */
using Names = Trovano.EventPush;

namespace Trovano;

/// <summary>Leads to a partner's game.</summary>
sealed class LinkToMarrowbankManager : LinkScreen
{
    [Template("Ostrix/Prefabs/UI/ExtensionActivitySystem/MarrowBankUI")]
    static GameObject Build() => Panel<LinkToMarrowbankManager>("linkPartner", "balloon", "linkOtherGame");

    public override void OnStart() => Report.Event(Names.EVENT_ID, (Names.PUSH_DISPLAY, Names.QX_PUSH));

    protected override void Follow()
    {
        Application.OpenLink(OnlineParameter.GetQXLinkUrl());
        Report.Event(Names.EVENT_ID, (Names.PUSH_CLICK, Names.QX_PUSH));
    }

    public override void Close()
    {
        // Without this, a second call during closing would report the close twice.
        if (IsClosing) return;
        base.Close();
        Report.Event(Names.EVENT_ID, (Names.PUSH_CLOSE, Names.QX_PUSH));
    }
}
