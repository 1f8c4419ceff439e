namespace Trovano;

/// <summary>Starts the whole game, passes its title screen, and then does what the scene wants to show.</summary>
public sealed class ZooVisit : Component
{
    public Action then = static () => { };

    public override void OnStart() => Run(Visit());

    Steps Visit()
    {
        yield return Until(static () => Scene.First<OstrixGameTouchStart>() is not null);
        Scene.First<OstrixGameTouchStart>()!.OnTriggerGameStart();
        yield return Until(static () => UIController.Instance.uiAnim!.State().Is(HudStates.ZooOpen));
        then();
    }
}
