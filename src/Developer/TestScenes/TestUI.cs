/*
 * Copies two prefabs into the scene in batches of five and shows how many of each were added. Its
 * public fields must be set before the first call, as each batch rewrites both texts.
 */
namespace Trovano;

/// <summary>Adds more and more animals to a meadow, to find out how many the machine can draw.</summary>
public sealed class TestUI : Component
{
    const int AtOnce = 5;

    public GameObject bullPrefab = null!, bendyPrefab = null!;
    public Text bullCountText = null!, bendyCountText = null!;

    public int bullCount { get; private set; }
    public int bendyCount { get; private set; }

    public void AddBulls()
    {
        Place(bullPrefab);
        bullCount += AtOnce;
        UpdateText();
    }

    public void AddBendy()
    {
        Place(bendyPrefab);
        bendyCount += AtOnce;
        UpdateText();
    }

    /// <summary>
    /// Scatters the copies at random, with x from -10 to 10 and z from -10 to 50, since 20 is added
    /// to a range of 30 either way.
    /// </summary>
    void Place(GameObject prefab)
    {
        for (int i = 0; i < AtOnce; i++)
            prefab.Copy(parent: Object).LocalPosition = new(World.Dice.Range(-10f, 10), 0, 20 + World.Dice.Range(-30f, 30));
    }

    void UpdateText()
    {
        bullCountText.Value = $"BULLS: {bullCount}";
        bendyCountText.Value = $"BENDY: {bendyCount}";
    }
}
