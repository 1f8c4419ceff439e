namespace Trovano;

// What all pens of the ship do together, one after another along their chain.
public partial class ZooAirshipBase
{
    const float SecondsBetweenPens = 0.8f;

    /// <summary>Before the game has started up, the start itself asks for the animals.</summary>
    public virtual void SpawnEnclosureAnimals(bool forceSpawn)
    {
        if (forceSpawn || StartScreenManager.Instance.status == StartStatus.COMPLETE) Run(SpawnAllEnclosures());
    }

    /// <summary>Behind the wipe, so that the player comes home to his animals.</summary>
    void HaveSomebodyInEveryPen()
    {
        for (var pen = _firstEnclosure; pen.Alive; pen = pen.nextEnclosure) pen.ExpectSomebodyAtHome();
        for (var pen = _firstEnclosure; pen.Alive; pen = pen.nextEnclosure) pen.HaveSomebodyAtHome();
    }

    Steps SpawnAllEnclosures()
    {
        for (var pen = _firstEnclosure; pen.Alive; pen = pen.nextEnclosure)
        {
            if (pen.Object.Shown) pen.Run(pen.SpawnInitialAnimals());
            yield return RealSeconds(SecondsBetweenPens);
        }
    }

    public void UpdateEnclosureBounds()
    {
        for (var pen = _firstEnclosure; pen.Alive; pen = pen.nextEnclosure) pen.SetActiveBounds();
    }

    public virtual void UpdateUpgradeUI()
    {
        for (var pen = _firstEnclosure; pen.Alive; pen = pen.nextEnclosure) pen.UpdateUpgradeUI();
    }

    public virtual void ClearUpgradeUI()
    {
        for (var pen = _firstEnclosure; pen.Alive; pen = pen.nextEnclosure) pen.ClearUpgradeUI();
    }

    /// <summary>A pen that nobody sees rests, once all its animals have come.</summary>
    void CullEnclosures()
    {
        for (var pen = _firstEnclosure; pen.Alive; pen = pen.nextEnclosure)
        {
            bool on = pen.selfCulling == ZooAirshipCullingMode.NONE || cullingMode == ZooAirshipCullingMode.NONE
                || !pen.allAnimalsSpawned || UIController.Instance.IsOnScreen(pen.Object, pen.activeBounds);
            if (on == pen.Object.Shown) continue;
            if (!on) pen.OnCulled();
            pen.Object.On = on;
        }
    }
}
