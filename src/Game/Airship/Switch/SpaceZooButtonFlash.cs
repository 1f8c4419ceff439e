namespace Trovano;

/// <summary>Energy is to be used: a full tank calls the player to the stars, and an empty one calls him home.</summary>
public sealed class SpaceZooButtonFlash : Component
{
    public bool isSpaceButton;

    /// <summary>One frame later: the button's own flash wakes with it.</summary>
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
