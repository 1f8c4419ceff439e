namespace Trovano;

/// <summary>Passes the start page as who has passed its doors before, and then does what somebody wants to look at.</summary>
sealed class ChinaVisit : Component
{
    public Action then = static () => { };

    public override void OnStart() => Run(Visit());

    Steps Visit()
    {
        yield return Until(static () => Scene.First<ChinaStartMenuConroller>() is not null);
        Scene.First<ChinaStartMenuConroller>()!.EnterGame();
        yield return Until(static () => UIController.Instance.uiAnim!.State().Is(HudStates.ZooOpen));
        then();
    }
}
