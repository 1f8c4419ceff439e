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
        foreach (var pen in PenChain) pen.ExpectSomebodyAtHome();
        foreach (var pen in PenChain) pen.HaveSomebodyAtHome();
    }

    Steps SpawnAllEnclosures()
    {
        foreach (var pen in PenChain)
        {
            if (pen.Object.Shown) pen.Run(pen.SpawnInitialAnimals());
            yield return RealSeconds(SecondsBetweenPens);
        }
    }

    public void UpdateEnclosureBounds()
    {
        foreach (var pen in PenChain) pen.SetActiveBounds();
    }

    public virtual void UpdateUpgradeUI()
    {
        foreach (var pen in PenChain) pen.UpdateUpgradeUI();
    }

    public virtual void ClearUpgradeUI()
    {
        foreach (var pen in PenChain) pen.ClearUpgradeUI();
    }

    /// <summary>A pen that nobody sees rests, once all its animals have come.</summary>
    void CullEnclosures()
    {
        foreach (var pen in PenChain)
        {
            bool on = pen.selfCulling == ZooAirshipCullingMode.NONE || cullingMode == ZooAirshipCullingMode.NONE
                || !pen.allAnimalsSpawned || UIController.Instance.IsOnScreen(pen.Object, pen.activeBounds);
            if (on == pen.Object.Shown) continue;
            if (!on) pen.OnCulled();
            pen.Object.On = on;
        }
    }
}
