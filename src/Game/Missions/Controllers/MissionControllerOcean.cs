namespace Trovano;

/// <summary>The ship of the sea grows by metres, so it chooses no missions; it works on those that it is given.</summary>
public sealed class MissionControllerOcean : MissionControllerOfWorlds
{
    protected override string KeyStart => "missionOcean";
}
