/*
 * Builds a link page for the short films. Its button opens the address from the online parameters
 * and then reports the click; the page stays open.
 */
using Names = Trovano.EventPush;

namespace Trovano;

/// <summary>Leads to the publisher's short films.</summary>
sealed class LinkToDouYinManager : LinkScreen
{
    [Template("Ostrix/Prefabs/UI/ExtensionActivitySystem/DouYinPushUI")]
    static GameObject Build() => Panel<LinkToDouYinManager>("homeShortFilms", "video", "linkShortFilms");

    protected override void Follow()
    {
        Application.OpenLink(OnlineParameter.GetDYLinkUrl());
        Report.Event(Names.EVENT_ID, (Names.PUSH_CLICK, Names.PUSH_VALUE_TIKTOK));
    }
}
