/*
 * Builds the spawner from a template and gives it its coin, whose disc spins inside an outer
 * object, so that the spawner can place and move the coin without touching the spin.
 */
namespace Trovano;

static class AirshipCoins
{
    const float SpinSeconds = 1.6f, Size = 2.2f;

    [Template("Scene/AirshipCoinSpawner")]
    static GameObject Build() => new GameObject("AirshipCoinSpawner").And<AirshipCoinSpawner>(static s => s.coinPrefab = Coin());

    /// <summary>A coin that turns on the spot.</summary>
    static GameObject Coin()
    {
        var coin = new GameObject("coin");
        var disc = coin.Add(Scenery.Build("Airship", "sky", "coin"));
        (disc.LocalPosition, disc.LocalScale) = (new(0, Size * 0.8f, 0), new(Size));
        disc.Add<AutoMover>(static m => m.Spin(Vector3.UnitY, SpinSeconds));
        return coin;
    }
}
