/*
 * Shows a page for each world of the chain and starts the ride in the one chosen. Build makes the
 * empty screen, and Initialise fills it with pages and dots before it starts the scroll. From then
 * on npsUIPlayScreenScroll reports the page in view to UpdateClosestWorld, which decides between
 * the play button and the notice for a locked world. Index i means the same world in worlds, in
 * uiEntries and in the position of a page, so these must be filled and cleared together.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The choice of the next run's world in the progression chain: a page for each world, with the missions below.</summary>
public sealed class npsUIAreaSelection : WindowScreen
{
    internal const float PageWidth = 600, PageHeight = 520;
    const float ChoiceHeight = 780, GoalsHeight = 330;

    GameObject content = null!, dots = null!, play = null!, boost = null!, locked = null!;
    npsUIPlayScreenScroll scroll = null!;
    UIMissionView missions = null!;

    /// <summary>The worlds in the order of their pages.</summary>
    public List<WorldMeta> worlds { get; } = [];
    public List<npsUIAreaSelectionEntry> uiEntries { get; } = [];

    static BoostedRunManager Boosts => BoostedRunManager.Instance;

    [Template("UI/npsUIAreaSelection")]
    static GameObject Build() => Book<npsUIAreaSelection>("chooseWorld", Hue.Blue, [Purse.Coins], static screen =>
    {
        // One page wide only for now; Initialise widens it once the number of worlds is known.
        var content = Kit.Box("Content").At(TopLeft, 0, 0, PageWidth, PageHeight);
        var viewport = Kit.TouchArea("Viewport").Fill().And<ClipBox>(static c => c.Radius = 24).With(content);
        var view = Kit.Box("Worlds").At(Top, 0, -86, PageWidth, PageHeight).With(viewport)
            .And<ScrollView>(s => (s.Viewport, s.Content, s.Horizontal, s.Vertical) = (viewport.Rect, content.Rect, true, false));
        screen.content = content;
        // The scroll reads worlds and uiEntries through this reference and calls back into the
        // screen, so it is set as soon as the scroll is added.
        screen.scroll = view.Add<npsUIPlayScreenScroll>(s => s.UIAreaSelection = screen);
        var pages = Kit.Column("Missions", 0, Bottom).Wide(Bottom, 26, 270, 14, 14);
        var list = Kit.Box("MissionList").Fill().With(pages).And<UIMissionView>(v =>
        {
            (v.pageLayout, v.viewLocation) = (pages, UIMissionView.MissionViewLocations.playScreenView);
            (v.enabledPages, v.npsUIPlayScreenScrollReference) =
                (UIMissionView.EnabledPages.GENERIC_PROGRESS | UIMissionView.EnabledPages.EVENT_BOSS, screen.scroll);
        });
        screen.missions = list.Get<UIMissionView>()!;
        // Play and Locked lie in the same place on purpose: UpdateClosestWorld shows one and hides
        // the other.
        return
        [
            Pages.Spread(0, left: [0],
                Kit.Box("Choice").Sized(0, ChoiceHeight).With(
                    view, Kit.Row("Dots", 12, Centre).At(Top, 0, -620, 200, 24).Is(out screen.dots),
                    Kit.Button("PlayWorld", Hue.Green, "", "play", style: Theme.Big).Term("play").Main().OnlyOnceSeen().At(Top, 0, -662, 330, 104)
                        .OnClick(screen, static s => s.Play()).Is(out screen.play),
                    Kit.Button("Boost", Hue.Violet, "", "ticket").At(Top, 180, -673, 130, 82).OnClick(screen, static s => s.Boost()).Is(out screen.boost),
                    Kit.Text("Locked", "", Theme.Head.At(28), wraps: true).Term("chainLocked").At(Top, 0, -672, 480, 80).Is(out screen.locked)),
                Kit.Box("Goals").Sized(0, GoalsHeight).With(list)).Fill().Set<Spread>(static s => s.Page = Pages.Width),
        ];
    }, isWide: true);

    public override void Close() => UIController.Instance.npsHideAreaSelection();

    public void Initialise()
    {
        // Clears what an earlier opening left behind, or pages and dots would be added twice.
        Cleanup();
        // A world has many nodes but gets one page, at the place where the chain first names it.
        // An area without world data gets none.
        foreach (var area in npsManager.Instance.nodes.Select(static node => node.area).Distinct())
            if (WorldManager.Instance.GetWorldMetaByArea(area) is { } world) worlds.Add(world);
        // Three worlds give 3 * 600 = 1800, with pages at 0, 600 and 1200.
        content.Sized(PageWidth * worlds.Count, PageHeight);
        for (int i = 0; i < worlds.Count; i++)
        {
            uiEntries.Add(content.Add(npsUIAreaSelectionEntry.Build(worlds[i]).At(Left, i * PageWidth)).Get<npsUIAreaSelectionEntry>()!);
            dots.Add(Kit.Panel("Dot", Look.Badge, npsManager.Instance.IsAreaUnlocked(worlds[i].area) ? Hue.Gold : Hue.Grey).Sized(20, 20));
        }
        missions.RefreshUI();
        // Needs the pages and worlds from above, since it looks up the selected world among them
        // and may make its page pop.
        scroll.Begin();
        // Comes after Begin, which hides this same hint when it finds a new page in view. The hint
        // needs exactly two unlocked worlds; with a third it no longer appears.
        if (HasAWorldToFind) TutorialTextBox.Show(TutorialTextBox.TutorialKeys.AreaScroll);
    }

    /// <summary>True if the player has unlocked his second world and has not ridden there yet.</summary>
    static bool HasAWorldToFind => npsManager.Instance.unlockedAreas is [_, var second] && LevelSpawner.Instance.bestDistances[(int)second].Value == 0;

    public void Cleanup()
    {
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.AreaScroll);
        // Pages that are already gone are passed over.
        foreach (var entry in uiEntries) entry.Live?.Object.DestroyNow();
        dots.Refill([]);
        uiEntries.Clear();
        // The empty list also keeps the scroll at rest, because its OnAfterUpdate returns while
        // there are no worlds.
        worlds.Clear();
    }

    /// <summary>
    /// Called by the scroll when another page comes into view, and by Boost to redraw the tickets
    /// and the colour.
    /// </summary>
    public void UpdateClosestWorld(WorldMeta world)
    {
        bool open = npsManager.Instance.IsAreaUnlocked(world.area);
        (play.On, locked.On, boost.On) = (open, !open, open && Boosts.IsUnlocked());
        // Moves the play button aside to make room for the boost.
        play.Rect.AnchoredPosition = play.Rect.AnchoredPosition with { X = boost.On ? -66 : 0 };
        // The button may have just been switched off, so its text is looked for among hidden
        // objects too.
        boost.GetInChildren<Text>(hidden: true)!.Value = $"{Boosts.TicketCount}";
        boost.Get<Panel>()?.Hue = Boosts.IsBoostActive ? Hue.Gold : Hue.Violet;
    }

    void Boost()
    {
        // Turns an active boost off, and an inactive one on only if CanEnableBoost allows it.
        Boosts.SetBoostState(!Boosts.IsBoostActive && Boosts.CanEnableBoost);
        if (WorldManager.Instance.GetSelectedWorld() is { } world) UpdateClosestWorld(world);
    }

    void Play() => Run(Leave());

    /// <summary>
    /// The ride goes to the selected world, which need not be the page in view while the list is
    /// still settling. So the list first moves there, and only then does the game leave the zoo.
    /// </summary>
    Steps Leave()
    {
        if (WorldManager.Instance.GetSelectedWorld() is { } world) yield return All(scroll.MoveToSelectedWorld(world));
        GM.Instance.npsTransitionZooToGame();
    }
}
