namespace Trovano;

/// <summary>Turns the pages of the worlds. The one in sight is chosen for the next run, if it is open.</summary>
public sealed class npsUIPlayScreenScroll : Component, IBeginDrag, IEndDrag
{
    /// <summary>A flick leans towards the next page by its speed.</summary>
    const float Lean = -6000;

    public float inertiaCutoff = 400, lerpSpeed = 9;
    public npsUIAreaSelection UIAreaSelection = null!;

    int pageCount, activeWorldNumber = -1, currentPageIndex = -1;
    float lastVelocity;
    bool dragging, moving;

    ScrollView View => field ??= Get<ScrollView>()!;
    List<WorldMeta> Worlds => UIAreaSelection.worlds;

    public void OnBeginDrag(PointerEvent e) => dragging = true;
    public void OnEndDrag(PointerEvent e) => dragging = false;

    public void Begin()
    {
        pageCount = Worlds.Count - 1;
        int chosen = Math.Max(0, Worlds.FindIndex(static world => world == WorldManager.Instance.GetSelectedWorld()));
        View.HorizontalPosition = PositionOf(chosen);
        CheckAndSetClosestWorld();
    }

    /// <summary>A single page lies at the beginning.</summary>
    float PositionOf(int page) => pageCount > 0 ? page / (float)pageCount : 0;

    int PageAt(float place) => Math.Clamp((int)MathF.Round(place), 0, Math.Max(pageCount, 0));

    public override void OnAfterUpdate()
    {
        if (Worlds.Count == 0 || moving) return;
        CheckAndSetClosestWorld();
        if (dragging || View.Velocity.Length() > inertiaCutoff) return;
        float goal = GetClosestNormalizedPosition();
        View.HorizontalPosition += (goal - View.HorizontalPosition) * Math.Clamp(lerpSpeed * Time.RealStep, 0, 1);
    }

    void CheckAndSetClosestWorld()
    {
        int page = PageAt(View.HorizontalPosition * pageCount);
        if (page != currentPageIndex && UIAreaSelection.uiEntries.ElementAtOrDefault(page) is { } entry) entry.Run(entry.VisualPop());
        currentPageIndex = page;
        if (page == activeWorldNumber) return;
        activeWorldNumber = page;
        UIAreaSelection.UpdateClosestWorld(Worlds[page]);
        TutorialController.Instance.tutorialTextBox.Live?.HideTextBox(TutorialTextBox.TutorialKeys.AreaScroll);
        CheckAndSetSelectedWorld(Worlds[page]);
    }

    float GetClosestNormalizedPosition()
    {
        if (MathF.Abs(View.Velocity.X) > 0.001f) lastVelocity = View.Velocity.X;
        int page = PageAt(View.HorizontalPosition * pageCount + lastVelocity / Lean);
        CheckAndSetSelectedWorld(Worlds[page]);
        return PositionOf(page);
    }

    static void CheckAndSetSelectedWorld(WorldMeta world)
    {
        if (world != WorldManager.Instance.GetSelectedWorld() && npsManager.Instance.IsAreaUnlocked(world.area))
            WorldManager.Instance.SetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded, world);
    }

    /// <summary>To the world that a mission needs.</summary>
    public void UIResponse_SelectWorld(int missionNumber)
    {
        if (MissionManager.Instance.GetActiveMissionController()?.trackedMissions.FindLast(slot => slot.slotIdx == missionNumber)?.missionInstance is not { } mission
            || WorldManager.Instance.GetWorldMetaByArea(mission.areaReq) is not { } world) return;
        CheckAndSetSelectedWorld(world);
        Run(MoveToSelectedWorld(world));
    }

    public Steps MoveToSelectedWorld(WorldMeta world)
    {
        const float secondsAcross = 0.6f;
        float target = PositionOf(Math.Max(0, Worlds.IndexOf(world)));
        (moving, lastVelocity) = (true, 0);
        View.StopMovement();
        yield return All(Auto.MoveTo(View, target, MathF.Sqrt(MathF.Abs(target - View.HorizontalPosition)) * secondsAcross, Ease.CubeOut, unscaled: true, horizontal: true));
        moving = false;
    }
}
