namespace Trovano;

/// <summary>The first picture: the logo, then a bar while the game is loaded behind it.</summary>
public sealed class Splash : Component
{
    [Template("Scenes/Splash")]
    static GameObject Build() => new GameObject("Splash").And<Splash>();

    public override void OnCreate() => GamePrefabsLoader.LoadNativeSDKManagerPrefabs();

    public override void OnStart() => Scene.Load("GameScene");
}
