namespace Trovano;

/// <summary>
/// Races against the recorded rides of others. It also knows the player's account with the game's server, by which clans and friends
/// find him. Its parts are components beside it.
/// </summary>
public sealed partial class PVPManager : Singleton<PVPManager>
{
    public const string IAP_PVP_5TIMES = "iap_pvp_5times", IAP_PVP_INFINITE = "iap_pvp_infinite";

    public PVPDataController data = null!;
    public PVPUIController ui = null!;
    public PVPNetController net = null!;
    public PVPBuffController buff = null!;

    public PVPRecordController? record;
    public PVPPlaybackController? playback;

    /// <summary>Empty until the server has answered.</summary>
    public PVPSeasonData seasonData = new();

    /// <summary>Empty until the player has logged in.</summary>
    public PVPUserData userData = new();

    /// <summary>Worn by every track while one races, and no other.</summary>
    public WorldThemeConfig? pvpTheme { get; private set; }

    public PVPSceneData? activeSceneData => data.activeSceneData;

    /// <summary>Where the rider starts; the rivals have the other three.</summary>
    public int track => DebugLockTrack >= 0 ? DebugLockTrack : data.track;

    [Template("Ostrix/Prefabs/Manager/PVP/PVPManager")]
    static GameObject Build()
    {
        var parts = new GameObject("PVPManager");
        var eye = parts.Add(new GameObject("pictureCamera") { On = false });
        var camera = eye.Add<Camera>();
        return parts.And<PVPManager>(m =>
        {
            (m.data, m.ui, m.net, m.buff) = (parts.Add<PVPDataController>(), parts.Add<PVPUIController>(), parts.Add<PVPNetController>(), parts.Add<PVPBuffController>());
            (m.record, m.playback) = (parts.Add<PVPRecordController>(r => r.pictureCamera = camera), parts.Add(new GameObject("ghosts")).Add<PVPPlaybackController>());
            AddClans(m, parts);
        });
    }

    public override void OnStart()
    {
        pvpTheme = Resources.Load<WorldThemeConfig>($"Ostrix/Prefabs/Theme/{RaceThings.Theme}WorldThemeConfig");
        GetSeasonConfig(null);
        RequrestTourNamentData();
    }

    /// <summary>The player has an account with the game's server, and is logged in.</summary>
    public bool IsEnable() => userData.gameUserId != "";

    static bool HasPet => EvolutionManager.Instance.CurrentAnimalId != "";

    /// <summary>Once he has raced he may always.</summary>
    public bool IsPvPAvailable() => data.IsTutorialComplete || OstrixSDKManager.HasNetwork() && ZooManager.Instance.Tamed(GenusName.elephant) > 0 && HasPet;

    /// <summary>Two of three species are enough. The zoo's screen asks all the time, so it must cost no memory.</summary>
    public bool IsClanAvailable()
    {
        return data.IsTutorialComplete && OstrixSDKManager.HasNetwork() && HasPet && Has(GenusName.ostrich) + Has(GenusName.giraffe) + Has(GenusName.elephant) >= 2;

        static int Has(GenusName species) => ZooManager.Instance.Tamed(species) > 0 ? 1 : 0;
    }

    public int PlayCount() => data.PlayCount;

    /// <summary>Metres to the side of the track's middle.</summary>
    public int GetStartTrackOffset() => track switch { 1 => -2, 2 => 6, 3 => -6, _ => 2 };

    public static bool HasRaceBuff(PVPBuff buff) => IsRacing && Instance.buff.GetBuffTimeLeft(buff) > 0;

    /// <summary>By a bubble, or on the way out of a gate: nothing stops the steed then.</summary>
    public static bool IsShielded => HasRaceBuff(PVPBuff.Invincible) || HasRaceBuff(PVPBuff.TransferGate);
}
