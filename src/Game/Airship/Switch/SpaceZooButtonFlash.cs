namespace Trovano;

/// <summary>Flashes a button that leads to another airship: to space when the energy is full, and home when it is used up.</summary>
public sealed class SpaceZooButtonFlash : Component
{
    public bool isSpaceButton;

    /// <summary>One frame later, because the button's own flash starts in this frame.</summary>
    public override void OnEnable() => Run(Look());

    Steps Look()
    {
        yield return NextFrame;
        var energy = EnergyManager.Instance;
        bool isInSpace = ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE;
        bool calls = EnergyManager.IsNeeded && (isSpaceButton ? energy.Energy >= energy.energyMaximum : energy.Energy <= 0 && isInSpace);
        if (calls) Helper2D.FlashOnEnable(Get<Button>());
        else Helper2D.StopFlash(Get<Button>());
    }
}
