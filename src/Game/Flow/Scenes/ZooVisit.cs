namespace Trovano;

/// <summary>Brings the whole game up, answers its first questions, and then does what somebody wants to look at.</summary>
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
