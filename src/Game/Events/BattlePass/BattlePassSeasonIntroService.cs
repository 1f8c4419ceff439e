namespace Trovano;

public sealed class BattlePassSeasonIntroService
{
    public static Steps PopupQueue() { yield break; }
}
