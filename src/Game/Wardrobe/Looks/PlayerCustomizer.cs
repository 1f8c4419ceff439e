/*
 * Keeps the saved looks of the player's rider and dresses him in them. OnStart takes hold of the
 * rider's model, and UpdateModel shows him anew from hatIndex, skinIndex, clothesIndex and isMale,
 * whose setters write to cloud values. A hat passes through two indices: SwitchToHat puts it in
 * equipHatIndex, and EquipHat moves it to hatIndex after handing the previous one to OwnHat. If
 * hatIndex names a locked hat, UpdateModel goes back to the one that OwnHat remembers.
 */
namespace Trovano;

/// <summary>The looks of the player's own rider.</summary>
public sealed partial class PlayerCustomizer : PlayerCustomizerBase
{
    static readonly PerGame<PlayerCustomizer?> instance = new(static () => null);

    public int currentRandomHatID, equipHatIndex;

    public static PlayerCustomizer Instance
    {
        get
        {
            // The known object is used only while it lives; otherwise the scene is searched again.
            // If there is none, an error is logged and the result is null.
            if (instance.Value.Live is { } known) return known;
            instance.Value = SceneSearch.First<PlayerCustomizer>();
            if (instance.Value is null) Log.Error($"An instance of {typeof(PlayerCustomizer).FullName} is needed in the scene, but there is none.");
            return instance.Value!;
        }
    }

    /// <summary>
    /// Doesn't search the scene, so it stays false until Instance has found the object once.
    /// </summary>
    public static bool InstanceExists => instance.Value.Alive;

    [Template("Scene/PlayerCustomizer")]
    static GameObject Build() => new GameObject("PlayerCustomizer").And<PlayerCustomizer>(static c =>
        (c.numberOfSkinColours, c.numberOfClothes) = (RiderLook.ComplexionCount, RiderLook.ClothesCount));

    /// <summary>
    /// Made at first use and not with the object, because KnownHat needs the list of the
    /// HatManager.
    /// </summary>
    CloudInt Hat => field ??= KnownHat();
    CloudInt Skin => field ??= new("skinIndex", PersistenceType.Latest);
    CloudInt Clothes => field ??= new("clothesIndex", PersistenceType.Latest);
    CloudBool Male => field ??= new("isMale", PersistenceType.Latest);
    OwnBefore OwnHat => field ??= new("hatIndex");

    public int hatIndex { get => Hat.Value; private set => Hat.Value = value; }
    public int skinIndex { get => Skin.Value; set => Skin.Value = value; }
    public int clothesIndex { get => Clothes.Value; set => Clothes.Value = value; }
    public bool isMale { get => Male.Value; set => Male.Value = value; }

    /// <summary>The list of hats may have been longer when the game was saved.</summary>
    static CloudInt KnownHat()
    {
        var saved = new CloudInt("hatIndex", PersistenceType.Latest);
        // With 10 hats a saved 14 becomes 9. The inner Max is for an empty list, where an upper
        // bound of -1 would make Clamp throw.
        saved.Value = Math.Clamp(saved.Value, 0, Math.Max(0, HatManager.Instance.hatList.Length - 1));
        return saved;
    }

    /// <summary>
    /// An index outside the list gives null and so counts as false.
    /// </summary>
    public bool randomHatIsActive => HatManager.Instance.hatList.ElementAtOrDefault(hatIndex)?.category == HatCategory.randomHatButton;

    public override void OnStart()
    {
        // Without a rider or his model rotationNode stays unset, and OnUpdate then leaves the
        // turntable alone.
        if (Player.Instance.Live is not { model: { } body } rider) return;
        Wear(body);
        rotationNode = rider.offset;
        UpdateModel();
        rotationSpeed = rotationSpeedMin;
    }

    public override void OnDestroy() => instance.Value = null;

    public void UpdateModel()
    {
        // Replaces the index itself and not only what is shown, so the locked hat is no longer the
        // saved one. Max turns a negative result of the search into the first hat.
        if (!HatManager.Instance.IsHatUnlocked(hatIndex)) hatIndex = Math.Max(0, HatManager.Instance.GetHatIndexByName(OwnHat.Value));
        Show(hatIndex, allowRandom: true);
    }

    /// <summary>Puts the player's own hat on again if the one on his head was only lent.</summary>
    public void TakeOffWhatWasLent()
    {
        if (!HatManager.Instance.IsHatUnlocked(hatIndex)) UpdateModel();
    }

    public void ActivateHat(HatDef? hatDefPrefab, bool allowRandom)
    {
        var hats = HatManager.Instance;
        // An earlier call may have turned the anchor off, so it is turned on each time.
        hatAnchor.Live?.On = true;
        // A missing hat and the entry for a random hat are treated alike, as neither can be worn.
        // With allowRandom the hat of currentRandomHatID is taken; without it the anchor is
        // hidden.
        if (hatDefPrefab is not { Alive: true, category: not HatCategory.randomHatButton })
        {
            if (allowRandom) hatDefPrefab = hats.hatList.ElementAtOrDefault(currentRandomHatID);
            else hatAnchor.Live?.On = false;
        }
        // The bare head counts as unlocked, whatever IsHatUnlocked says.
        if (hatDefPrefab is { } shown)
            ActivateHat(shown, isMale, skinIndex, clothesIndex, hats.IsHatUnlocked(shown) || hats.GetHatIndexByDef(shown) == hats.BareHead);
    }

    void Show(int index, bool allowRandom)
    {
        // ActivateHat may end without putting on a hat, so the old one has to go beforehand.
        DestroyCurrentHat();
        ActivateHat(HatManager.Instance.hatList.ElementAtOrDefault(index), allowRandom);
    }

    /// <summary>Tries a hat on. If there are lassos the rider keeps it only after EquipHat was called.</summary>
    public void SwitchToHat(int newHatIndex, bool save, bool allowRandom)
    {
        // Must be set before EquipHat, which copies it to hatIndex.
        equipHatIndex = newHatIndex;
        if (!LassoManager.Instance.IsEnable()) EquipHat();
        Show(newHatIndex, allowRandom);
        if (save) Cloud.Provider.Storage.Save();
    }

    public void EquipHat()
    {
        var hats = HatManager.Instance;
        // Here hatIndex still names the hat worn until now. It is passed on by name, together with
        // whether it is unlocked, before the next line overwrites the index.
        OwnHat.Keep(hats.hatList[hatIndex].Object.Name, isHis: hats.hatsUnlocked[hatIndex].Value);
        hatIndex = equipHatIndex;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Puts a hat on again after another one was only shown on the rider's head. That one doesn't count as the player's choice.</summary>
    public void PutBack(int hat)
    {
        // Goes around EquipHat, so the hat that was only shown isn't handed to OwnHat.
        hatIndex = hat;
        UpdateModel();
        Cloud.Provider.Storage.Save();
    }

    public void RandomHatChange()
    {
        // Only currentRandomHatID changes; hatIndex, the saved choice, stays as it is.
        currentRandomHatID = HatManager.Instance.GetRandomUnlockedHatScaledByRarity();
        Show(currentRandomHatID, allowRandom: true);
    }
}
