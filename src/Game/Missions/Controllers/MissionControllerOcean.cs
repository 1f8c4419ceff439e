namespace Trovano;

/// <summary>The ocean's ship grows by metres, so it offers no missions of its own. It only works on those that it is given.</summary>
public sealed class MissionControllerOcean : MissionControllerOfWorlds
{
    protected override string KeyStart => "missionOcean";
}
