/*
 * Shows a search field above a list of clans that can be joined. Recommend fills the list with the
 * clans it is given, and Search replaces them with at most one clan from the server; both use
 * Fill, which rebuilds the rows from ClanItem. Filter runs at each change of the text and lets one
 * of two round buttons work: search when something is written, retry when the field is empty.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page for a player without a clan: some clans that have room for him, and a search by name.</summary>
public sealed class RandomClanPanel : Component
{
    const float FieldTop = 72, FieldHeight = 70;

    GameObject rows = null!, searchButton = null!, againButton = null!;
    Text why = null!, caption = null!;
    TextField search = null!;

    static ClanSystemNetController Net => PVPManager.Instance.clanNetController;

    internal static GameObject Build(ClanPanelUI panel)
    {
        var root = Kit.Box("Find").Fill();
        var finding = root.Add<RandomClanPanel>();
        return root.With(
            Kit.Field("Search").Term("clanSearchHint").Wide(Top, -FieldTop, FieldHeight, 30, 30 + 2 * FieldHeight + 24).Is(out finding.search),
            Kit.RoundButton("Go", Hue.Blue, "magnifier", FieldHeight).At(TopRight, -30 - FieldHeight - 12, -FieldTop)
                .OnClick(finding, static f => f.Search()).Is(out finding.searchButton),
            Kit.RoundButton("Again", Hue.Pale, "retry", FieldHeight).At(TopRight, -30, -FieldTop)
                .OnClick(panel, static p => p.RefreshMainPageClanInfo()).Is(out finding.againButton),
            Kit.Panel("Sheet", Look.Sheet).Fill(28, FieldTop + FieldHeight + 14, 28, 128).With(
                Kit.Text("Why", "", Theme.Head.At(29)).BestFit().Wide(Top, -12, 38, 16, 16).Is(out finding.why),
                Kit.Text("Caption", "", Theme.Body.At(23).In(Theme.QuietInk)).BestFit().Wide(Top, -50, 32, 16, 16).Is(out finding.caption),
                Kit.List("List", 8, Pages.NarrowestRow).Fill(12, 88, 12, 8).Is(out finding.rows)));
    }

    public override void OnStart()
    {
        (search.OnlyShownLetters, search.MaxLength) = (true, 20);
        search.Changed.Add(this, static (finding, written) => finding.Filter(written));
        search.Finished.Add(this, static (finding, _) => finding.Search());
        Filter("");
    }

    void Filter(string written)
    {
        // The cleaned text goes back silently, because a change that is announced would call this
        // method again.
        search.SetSilently(WrittenText.Clean(written));
        bool isWritten = search.Value.Length > 0;
        (searchButton.Get<Button>()!.Interactable, againButton.Get<Button>()!.Interactable) = (isWritten, !isWritten);
    }

    internal void Recommend(PlayerClanInfoList clans)
    {
        search.SetSilently("");
        Filter("");
        // Also replaces the notice that Asked may have left here after an earlier request.
        why.Value = Texts.Get("clanWhy");
        // Take stops at the end of the list, so a count larger than the list is harmless, and 0
        // gives no rows.
        Fill("clan_recommend_result", clans.list.Take(clans.count));
    }

    /// <summary>Searches for a clan. The server sends the one whose name fits best.</summary>
    void Search()
    {
        // A text of spaces is empty after Trim, and no request is sent.
        if (search.Value.Trim() is not { Length: > 0 } wanted) return;
        // Empties the list at once, so that the earlier clans don't look like results while the
        // reply is on its way.
        Fill("clan_search_result", []);
        Net.GetSearchClanResult(wanted, found =>
        {
            // The reply can come after the page is gone, and then there are no texts or rows to
            // fill.
            if (!Object.Alive) return;
            // Keeps one clan at most, and not even that one if it has no name. The array is then
            // empty, and the caption says that nothing was found.
            ClanItemData[] clans = [.. found.list.Take(Math.Min(found.count, 1)).Where(static clan => clan.clanName != "")];
            Fill(clans.Length > 0 ? "clan_search_result" : "clanSearchNothing", clans);
        });
    }

    void Fill(string term, IEnumerable<ClanItemData> clans)
    {
        caption.Value = Texts.Get(term);
        rows.Rows.Refill(clans.Select(clan => ClanItem.Build(clan, this)));
    }

    /// <summary>Tells the player that he need not wait here: the answer comes to him wherever he is.</summary>
    internal void Asked() => why.Value = Texts.Get("clanAsked");
}
