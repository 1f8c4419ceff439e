namespace Trovano;

/// <summary>Puts two animals into the zoo, as the savannah does, lets the player arrive there, and taps through what the crew says.</summary>
sealed class FirstArrival : Component
{
    public bool taps;

    /// <summary>The species whose pens are already built.</summary>
    public GenusName[] built = [];

    float untilNextTap = 1;

    public override void OnStart()
    {
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } airship) airship.UnlockedAreaIdx.Value = 1;
        foreach (string id in (string[])["buffalo0", "zebra0"])
            ZooManager.Instance.AddIndividualAnimal(AnimalManager.Instance.GetAnimalVariant(id), "mOtto", constructEnclosure: true);
        foreach (var genus in built) AnimalManager.Instance.GetAnimalMeta(genus)!.enclosureBuilt.Value = true;
        Run(Arrive());
    }

    static Steps Arrive()
    {
        while (UIController.Instance.uiAnim!.State().Name != HudStates.ZooOpen)
        {
            Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
            yield return Engine.Waits.NextFrame;
        }
        yield return Engine.Waits.Seconds(1);
        yield return Engine.Waits.All(CutsceneManager.Instance.RunShipTutorialCutscene());
    }

    public override void OnUpdate()
    {
        if (!taps || (untilNextTap -= Time.RealStep) > 0) return;
        CutsceneManager.Instance.ScreenTapped();
        untilNextTap = 0.1f;
    }
}
