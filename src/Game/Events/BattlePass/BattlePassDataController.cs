namespace Trovano;

public sealed class BattlePassDataController
{
    public static bool IsLimit() => false;
}
