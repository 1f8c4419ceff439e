namespace Trovano;

// What is done to all pens of the ship, one after another.
public partial class ZooAirshipBase
{
    const float SecondsBetweenPens = 0.8f;

    /// <summary>Does nothing while the game is starting, because the start asks for the animals itself.</summary>
    public virtual void SpawnEnclosureAnimals(bool forceSpawn)
    {
        if (forceSpawn || StartScreenManager.Instance.status == StartStatus.COMPLETE) Run(SpawnAllEnclosures());
    }

    /// <summary>Runs behind the wipe, so that the player finds an animal in every pen when he comes home.</summary>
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

    /// <summary>Switches off the pens that cannot be seen, as soon as all their animals are there.</summary>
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
