namespace Trovano;

/// <summary>Shown below the results of a ride: the missions to go on with, and what else is worth doing now.</summary>
public sealed class MissionEndGameMiddleBars : Component
{
    public UIMissionView? uIMissionView;

    public override void OnEnable() => uIMissionView.Live?.RefreshUI();
}
