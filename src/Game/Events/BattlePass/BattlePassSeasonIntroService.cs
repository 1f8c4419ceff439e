namespace Trovano;

/// <summary>Shows a new pass, once.</summary>
public static class BattlePassSeasonIntroService
{
    public static Steps PopupQueue() { yield break; }
}
