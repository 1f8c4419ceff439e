/*
 * Holds one shared flag, which is false until code sets it.
 */
namespace Trovano;

public sealed class GamePauseManager : Singleton<GamePauseManager>
{
    public bool mIsInTech;
}
