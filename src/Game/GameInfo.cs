/*
 * Keeps the game's name in one constant, fixed at compile time.
 */
namespace Trovano;

public static class GameInfo
{
    public const string Name = "Trovano";
}
