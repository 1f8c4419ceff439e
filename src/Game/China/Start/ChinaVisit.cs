namespace Trovano;

/// <summary>For scenes: passes the start page as a player does who has been there before, and then runs an action.</summary>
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
