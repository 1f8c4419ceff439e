/*
 * Keeps the list of worlds, the screen's buttons and the selected world in step. In each update
 * CheckAndSetClosestWorld looks for a change of page, and the base class asks
 * GetClosestNormalizedPosition where to come to rest. Turn, a mission or the play button move the
 * list through MoveToSelectedWorld instead, and the moving flag suspends the usual update
 * meanwhile.
 */
namespace Trovano;

/// <summary>Scrolls through the pages of the worlds. The one in view is chosen for the next run if it is unlocked.</summary>
public sealed class npsUIPlayScreenScroll : BrumoScrollRectSnap, IRestsOnPages
{
    /// <summary>How strongly a quick flick turns to the next page.</summary>
    const float Lean = -6000;

    public npsUIAreaSelection UIAreaSelection = null!;

    /// <summary>
    /// No page has this number, so the first one found counts as a change.
    /// </summary>
    int activeWorldNumber = -1;
    float lastVelocity;
    bool moving;

    List<WorldMeta> Worlds => UIAreaSelection.worlds;

    public void Begin()
    {
        // Without a selected world among the pages, the list begins at the first.
        ScrollRect.HorizontalPosition = PositionOf(Math.Max(0, Worlds.FindIndex(static world => world == WorldManager.Instance.GetSelectedWorld())));
        CheckAndSetClosestWorld();
    }

    public override void OnAfterUpdate()
    {
        if (Worlds.Count == 0 || moving) return;
        CheckAndSetClosestWorld();
        base.OnAfterUpdate();
    }

    void CheckAndSetClosestWorld()
    {
        int page = NearestPage();
        // Without this the page would start its pop again in each update.
        if (page == activeWorldNumber) return;
        activeWorldNumber = page;
        if (UIAreaSelection.uiEntries.ElementAtOrDefault(page) is { } entry) entry.Run(entry.VisualPop());
        UIAreaSelection.UpdateClosestWorld(Worlds[page]);
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.AreaScroll);
        CheckAndSetSelectedWorld(Worlds[page]);
    }

    public override float GetClosestNormalizedPosition()
    {
        // Keeps the last real speed after the list has stopped, so the direction of a flick still
        // counts.
        if (MathF.Abs(ScrollRect.Velocity.X) > 0.001f) lastVelocity = ScrollRect.Velocity.X;
        // A speed of -3000 gives a lean of 0.5, and 3000 gives -0.5.
        int page = NearestPage(lastVelocity / Lean);
        CheckAndSetSelectedWorld(Worlds[page]);
        return PositionOf(page);
    }

    /// <summary>
    /// A locked world can be looked at but doesn't replace the selection.
    /// </summary>
    static void CheckAndSetSelectedWorld(WorldMeta world)
    {
        if (world != WorldManager.Instance.GetSelectedWorld() && npsManager.Instance.IsAreaUnlocked(world.area))
            WorldManager.Instance.SetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded, world);
    }

    /// <summary>Scrolls to the world of a mission.</summary>
    public void UIResponse_SelectWorld(int missionNumber)
    {
        if (MissionManager.Instance.GetActiveMissionController()?.trackedMissions
            .FindLast(slot => slot.slotIdx == missionNumber)?.missionInstance is not { } mission
            || WorldManager.Instance.GetWorldMetaByArea(mission.areaReq) is not { } world) return;
        // The mission's world may still be locked; the list then scrolls there without selecting
        // it.
        CheckAndSetSelectedWorld(world);
        Run(MoveToSelectedWorld(world));
    }

    public void Turn(int by)
    {
        // Ignored during a move, and past either end, where there is no world.
        if (!moving && Worlds.ElementAtOrDefault(NearestPage() + by) is { } world) Run(MoveToSelectedWorld(world));
    }

    public void ComeTo(GameObject one) { }

    public Steps MoveToSelectedWorld(WorldMeta world)
    {
        const float secondsAcross = 0.6f;
        // A world without a page leads to the first one.
        float target = PositionOf(Math.Max(0, Worlds.IndexOf(world)));
        (moving, lastVelocity) = (true, 0);
        ScrollRect.StopMovement();
        // The time grows with the root of the distance: the full width takes 0.6 seconds, a
        // quarter of it 0.3.
        yield return All(Auto.MoveTo(ScrollRect, target, MathF.Sqrt(MathF.Abs(target - ScrollRect.HorizontalPosition)) * secondsAcross,
            Ease.CubeOut, unscaled: true, horizontal: true));
        // From here on updates run again, and the next one reports the page that was reached.
        moving = false;
    }
}
