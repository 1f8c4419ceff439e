namespace Trovano;

public sealed class PlayerCustomizer : Singleton<PlayerCustomizer>
{
    public bool randomHatIsActive;

    public void RandomHatChange() { }
}
