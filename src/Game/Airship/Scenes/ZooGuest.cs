namespace Trovano;

/// <summary>Passes the title screen, and then does what the scene asks for, each thing at its time.</summary>
sealed class ZooGuest : Component
{
    public (float After, Action Act)[] plan = [];

    /// <summary>The airship to visit after the first one.</summary>
    public ZooAirshipType ship;

    public override void OnStart() => Run(Visit());

    Steps Visit()
    {
        while (ZooAirshipManager.Instance.GetAirship() is not { currentState: ZooAirshipState.INTERACTABLE })
        {
            Scene.First<OstrixGameTouchStart>()?.OnTriggerGameStart();
            yield return NextFrame;
        }
        if (ship != ZooAirshipType.REGULAR) GM.Instance.TransitionZooToZoo(ship);
        while (ZooAirshipManager.Instance.GetAirship() is not { currentState: ZooAirshipState.INTERACTABLE } there || there.airshipType != ship)
            yield return NextFrame;
        foreach (var (after, act) in plan)
        {
            yield return Seconds(after);
            act();
        }
    }
}
