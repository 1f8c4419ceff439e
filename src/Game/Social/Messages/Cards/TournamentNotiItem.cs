namespace Trovano;

/// <summary>The card that tells that the next round of the tournament begins in a quarter of an hour.</summary>
static class TournamentNotiItem
{
    public static void Show()
    {
        GameObject shown = null!;
        shown = NoticeCard.Build("TournamentNotice", Kit.Icon("Icon", "trophy", 116),
            Texts.Get("clanRoundSoon"), NoticeCard.Answer("Ok", Hue.Green, "ok", () => shown.Leave()));
    }
}
