/*
 * Runs the tab in which lassos are tried on, equipped and won. Show sorts the row and selects the
 * equipped lasso; after that the row reports each newly centred place to SelectaLasso, which puts
 * that lasso into the rider's hand and refreshes texts and button. currentCenterLasso is an index
 * into the manager's lassoDatas, so it has to be set anew whenever that list is sorted. Selecting
 * changes only curLasso, while curLassoId, the lasso that Hide gives back, changes through
 * EquipOnclick.
 */
namespace Trovano;

/// <summary>The tab with all lassos in a row. The rider swings the one in the middle over his head.</summary>
public sealed class LassoSelectionScreenUI : CharacterEquipmentUIBase
{
    static readonly Vector3 eyeFromRider = new(0.45f, 1.87f, -12.2f);

    public Text lassoNameText = null!, collectedCount = null!, skillDecText = null!, tryTipText = null!;
    public WardrobeRow row = null!;
    public LassoSelectionButtonUI lassoSelectionButtonUI = null!;
    public LassoFocusUI focus = null!;
    public int currentCenterLasso;

    static LassoManager Lassos => LassoManager.Instance;

    /// <summary>
    /// Centre reads the list without a check, so the tab needs at least one lasso.
    /// </summary>
    public override bool IsOpen => Lassos.GetLassoCount() > 0;

    LassoData Centre => Lassos.lassoDatas[currentCenterLasso];

    internal static GameObject Build()
    {
        var sheet = Kit.Box("LassoSelectionScreen").Fill().Hidden();
        var tab = sheet.Add<LassoSelectionScreenUI>(static t => (t.uiType, t.iconSprite) = (UIType.Lasso, "lasso"));
        sheet.With(
            WardrobeSheet.Name().Is(out tab.lassoNameText), WardrobeSheet.Count().Is(out tab.collectedCount),
            WardrobeSheet.Row().Is(out tab.row), WardrobeSheet.Words("Skills").And<NonBreakingSpaceTextComponent>().Is(out tab.skillDecText),
            WardrobeSheet.Note("Tries").Is(out tab.tryTipText),
            LassoSelectionButtonUI.Build(tab).Is(out tab.lassoSelectionButtonUI));
        // Can be set only now, after the calls above have filled tab.row.
        tab.row.Centred = place => tab.SelectaLasso(place, isOpenNext: true);
        return sheet;
    }

    public override void OnStart() => OstrixEventManager.Instance.Register(OstrixEventKey.EVENT_REFRESH_LASSOUI, this, UpdateView);

    /// <summary>
    /// A hidden tab may skip the event, since Show reads everything anew when it opens. An open one
    /// goes through Show as well, which sorts the row and returns to the equipped lasso.
    /// </summary>
    void UpdateView(EventData? data)
    {
        if (Object.On) Show();
    }

    public override void Show()
    {
        base.Show();
        LookAtTheRider(eyeFromRider);
        Move("isTwirling");
        SortLassoModelUI();
        // Must follow the sorting, because the index belongs to the sorted list. FindIndex gives
        // -1 when no lasso is equipped, and Max turns that into the first one.
        SelectaLasso(Math.Max(0, Lassos.lassoDatas.FindIndex(static lasso => lasso.IsEquipped())), isOpenNext: false);
        row.Stand(currentCenterLasso);
    }

    /// <summary>If the player has only tried a lasso on, the rider gets his own one back.</summary>
    public override void Hide()
    {
        base.Hide();
        focus.Object.On = false;
        PlayerCustomizer.Instance.SwitchToLasso(Lassos.curLassoId.Value);
        // Comes after the switch, so that it is the player's own lasso that is put away.
        Lassos.curLasso.Live?.PutAway();
    }

    /// <summary>Sorts the row. The player's own lassos come first, also those that he has won since the last time.</summary>
    void SortLassoModelUI()
    {
        Lassos.Sort();
        // New cells are made only when the number of lassos has changed. Otherwise the same cells
        // are reordered, each by the place of its id in the sorted list.
        if (row.Cells.Count != Lassos.GetLassoCount())
            row.Fill(Lassos.lassoDatas.Select(static lasso => WardrobeCell.Of(lasso.id, lasso.rarity, () => LassoLook.Picture(lasso.id))));
        else row.Sort(static (a, b) => Place(a).CompareTo(Place(b)));

        static int Place(WardrobeCell cell) => Lassos.lassoDatas.FindIndex(lasso => lasso.id == cell.Id);
    }

    /// <summary>
    /// isOpenNext decides only about the sound: it is true when the row reports a new centre, and
    /// false when the code itself selects.
    /// </summary>
    public void SelectaLasso(int closest, bool isOpenNext)
    {
        currentCenterLasso = closest;
        if (isOpenNext) AudioGlobal.UISwitchHat();
        PlayerCustomizer.Instance.SwitchToLasso(Centre.id);
        // curLasso is read after the switch, which has replaced it with the new model.
        Lassos.curLasso.Live?.Show();
        RefreshView();
    }

    void RefreshView()
    {
        // A lasso with tries left counts here like an unlocked one.
        foreach (var cell in row.Cells)
            if (Lassos.GetLassoData(cell.Id) is { } lasso) cell.Refresh(lasso.IsUnlockLasso() || lasso.IsHasTryTimes(), lasso.IsEquipped());
        var shown = Centre;
        collectedCount.Write($"{Lassos.GetUnlockedLassoCount()}/{Lassos.GetLassoCount()}");
        (lassoNameText.Value, lassoNameText.Colour) = (shown.Name, shown.lassoColor);
        skillDecText.Value = shown.GetLasssSkillsDec();
        // Only a locked lasso that is earned by playing shows its progress: with playedTimes 2 and
        // freeGetTryTimes 5 the text gets "2/5".
        bool isTried = !shown.IsUnlockLasso() && shown.freeGetTryTimes > 0;
        tryTipText.Value = isTried ? Texts.Format("LassoTextGet", $"{shown.lassoLocalData.playedTimes.Value}/{shown.freeGetTryTimes}") : "";
        lassoSelectionButtonUI.RefreshView(shown);
    }

    public override void EquipOnclick()
    {
        // Keeps the lasso that is being tried on, which SelectaLasso has made the one in the
        // middle.
        PlayerCustomizer.Instance.EquipLasso();
        Celebrate();
        RefreshView();
    }

    public override void GetTryTimesOnclick() => Lassos.getTryTimesUI.Open<LassoGetTryTimesUI>()?.RefreshView(Centre);

    public void GetFreeLassoOnlick()
    {
        // Ends the guide. From then on SetLassoTutorialState ignores every call, so later presses
        // can't set it back.
        Lassos.lassoTutorialController.SetLassoTutorialState(LassoTutorialState.LassoTutorialcomplete);
        focus.Object.On = false;
        Lassos.Give(Lassos.Free!);
    }

    /// <summary>Leads a player on his first visit to the lasso that he gets for free.</summary>
    public void BeginTutorial()
    {
        // Nothing begins if the guide is complete, no lasso is free, or the player has the free
        // one already.
        if (Lassos.lassoTutorialController.IsComplete || Lassos.Free is not { } present || present.IsUnlockLasso()) return;
        Lassos.lassoTutorialController.SetLassoTutorialState(LassoTutorialState.HomeButton);
        row.Stand(Lassos.lassoDatas.IndexOf(present));
        // Takes its place from the row, so the row has to be moved first.
        SelectaLasso(row.Centre, isOpenNext: false);
        focus.Object.On = true;
    }
}
