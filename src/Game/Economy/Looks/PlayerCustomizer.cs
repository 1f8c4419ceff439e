/*
 * Keeps the index of the current hat, which SwitchToHat sets whatever its flags say.
 */
namespace Trovano;

public sealed class PlayerCustomizer : Singleton<PlayerCustomizer>
{
    public bool randomHatIsActive;
    public int hatIndex;

    public void RandomHatChange() { }
    public void SwitchToHat(int newHatIndex, bool save, bool allowRandom) => hatIndex = newHatIndex;
}
